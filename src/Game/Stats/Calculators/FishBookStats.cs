using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>What the fish book gives to the player's strength.</summary>
public sealed class FishBookStats
{
    public static FishBookStats Ins => RunningGame.Current.Get<FishBookStats>();

    static readonly Fish[] Book = GameTable.Open("fish.csv").Read(static row =>
        new Fish(row.Int("place"), row.Int("index"), row.Int("statLine"), row.Float("statStart"), row.Float("statPlus")));

    readonly record struct Fish(int Place, int Index, int Line, float Start, float Plus);

    /// <summary>Line by line of fish-stat-lines.csv.</summary>
    public float[] fishStat { get; } = new float[21];

    /// <summary>Sums the book up; whoever raises the level of a fish calls this.</summary>
    public void fishStatSet()
    {
        var player = DB_PlayerGameData.Ins;
        DB_PrefInt[][] levels = [player.fishLev_All, player.fishLev_Eden, player.fishLev_Selene, player.fishLev_Perry, player.fishLev_Moonlight];
        Array.Clear(fishStat);
        foreach (var fish in Book)
        {
            int level = levels[fish.Place][fish.Index].Value;
            if (level > 0) fishStat[fish.Line] += fish.Start + fish.Plus * (level - 1);
        }
    }
}
