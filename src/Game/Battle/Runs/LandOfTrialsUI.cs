namespace Tarnwick.Game.Battle;

/// <summary>The land of trials' run. So far it only knows what the run has earned.</summary>
public sealed partial class LandOfTrialsUI
{
    public static long earnHeroCoin
    {
        get => RunEarnings.Ins.HeroCoin;
        set => RunEarnings.Ins.HeroCoin = value;
    }
}
