namespace Tarnwick.Game.Battle;

/// <summary>What the run of the land of trials has earned.</summary>
public static class LandOfTrialsUI
{
    public static long earnHeroCoin
    {
        get => RunEarnings.Ins.HeroCoin;
        set => RunEarnings.Ins.HeroCoin = value;
    }
}
