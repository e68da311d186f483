namespace Tarnwick.Game.Battle;

// Kept without a caller: older notes know these names.
public sealed partial class StageInitializer
{
    /// <summary>The stage of the last entry.</summary>
    public static int targetStageIndex => Ins._stage;

    public static void ClickTimeScale_5() => time = 5;
    public static void ClickTimeScale_1() => time = 1;
}
