namespace Tarnwick.Game.Battle;

/// <summary>The treasure island's run. So far it only knows what the run has earned.</summary>
public sealed partial class TreasureForestUI
{
    public static decimal earnGold
    {
        get => RunEarnings.Ins.Gold;
        set => RunEarnings.Ins.Gold = value;
    }
}
