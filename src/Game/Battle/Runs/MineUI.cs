namespace Tarnwick.Game.Battle;

/// <summary>What the run of the mine has earned.</summary>
public static class MineUI
{
    public static long earnEnchantStone
    {
        get => RunEarnings.Ins.EnchantStone;
        set => RunEarnings.Ins.EnchantStone = value;
    }
}
