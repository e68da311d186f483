using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The player's rod grows with what it lands. Each level gives one percent of critical chance.</summary>
public static class Rod
{
    const int LevelsOfTier = 4, Tiers = 5;

    static readonly int[] Needs = GameTable.Open("fishing-rods.csv").Read(static row => row.Int("experience"));

    /// <summary>From 0; the player reads one more.</summary>
    public static int Level => Player.fishingLev.Value;

    public static int Experience => Player.fishingExp.Value;

    /// <summary>Experience that the next level takes more than; 0 at the last one.</summary>
    public static int Need => Level < Needs.Length ? Needs[Level] : 0;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static string PictureAt(int level) => $"fishingRod_{TierOf(level)}";

    public static int TierOf(int level) => Math.Clamp(level / LevelsOfTier, 0, Tiers - 1);

    /// <summary>Whether it brought a new level. There is never more than one at a time; what is left counts for the next.</summary>
    internal static bool Learn(int experience)
    {
        int need = Need;
        if (need == 0) return false;
        int now = Experience + experience;
        bool grows = now > need;
        Player.fishingExp.Value = grows ? now - need : now;
        if (grows) Player.fishingLev.Value++;
        return grows;
    }
}
