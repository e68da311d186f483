namespace Tarnwick.Game.Battle;

// Kept without a caller: older notes know these names.
public sealed partial class SkillManager
{
    public const int skillPresetCount = 3;
}
