namespace Tarnwick.Game.Battle;

/// <summary>What the run of the treasure island has earned.</summary>
public static class TreasureForestUI
{
    public static decimal earnGold
    {
        get => RunEarnings.Ins.Gold;
        set => RunEarnings.Ins.Gold = value;
    }
}
