namespace Tarnwick.Game.Battle;

/// <summary>The mine's run. So far it only knows what the run has earned.</summary>
public sealed partial class MineUI
{
    public static long earnEnchantStone
    {
        get => RunEarnings.Ins.EnchantStone;
        set => RunEarnings.Ins.EnchantStone = value;
    }
}
