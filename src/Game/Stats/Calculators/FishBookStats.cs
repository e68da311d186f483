namespace Tarnwick.Game.Stats;

/// <summary>What the fish book gives to the player's strength.</summary>
public sealed class FishBookStats
{
    public static FishBookStats Ins => RunningGame.Current.Get<FishBookStats>();

    /// <summary>Line by line of fish-stat-lines.csv.</summary>
    public float[] fishStat { get; } = new float[21];

    /// <summary>Sums the book up; whoever raises the level of a fish calls this.</summary>
    public void fishStatSet()
    {
        Array.Clear(fishStat);
        foreach (var fish in FishBonus.All) fishStat[fish.Line] += fish.At(DB_PlayerGameData.Ins.FishLevels(fish.Water)[fish.Index].Value);
    }
}
