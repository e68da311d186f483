using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Fate;

/// <summary>What fate costs and opens, and which copies of heroines it can take.</summary>
public static class FateGrowth
{
    const int FullLevel = 120, LevelsOfStar = 10, FullAwakening = 10;

    /// <summary>Light that each star takes.</summary>
    static readonly int[] StarCosts = GameTable.Open("fate-stars.csv").Read(static row => row.Int("fateMaterial3"));

    /// <summary>Levels that open the places of the skills.</summary>
    public static readonly int[] SkillLevels = [10, 50, 100];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static int Level => Player.fateLevel.Value;

    /// <summary>Experience that the next level needs.</summary>
    public static int Need => (int)(MathF.Pow((Level + 1) / 10f, 2) * (50 * Level + 550) + 10) + 1;

    /// <summary>Whether the fate has come far enough for this place of a skill.</summary>
    public static bool IsOpen(int skillPlace) => Level >= SkillLevels[skillPlace];

    /// <summary>All skeins together bring the next level.</summary>
    public static bool CanFill()
    {
        long skeins = Player.fateMaterial0.Value + 100L * Player.fateMaterial1.Value + 1000L * Player.fateMaterial2.Value;
        return Level < FullLevel && skeins > 0 && Player.fateNowExp.Value < Need && Player.fateNowExp.Value + skeins >= Need;
    }

    public static bool CanTakeStar() => Level < FullLevel && Level % LevelsOfStar == LevelsOfStar - 1
        && Player.fateNowExp.Value >= Need && Player.fateMaterial3.Value >= StarCosts[Level / LevelsOfStar];

    public static bool HasSurplus()
    {
        var (awakenings, copies) = (Player.characterAwakeningArr, Player.characterCount);
        foreach (var heroine in CharacterInfoManager.instance.characters)
            if (awakenings[heroine.index].Value >= FullAwakening && copies[heroine.index].Value >= Surplus(heroine.characterRank)) return true;
        return false;
    }

    public static int Surplus(CharacterRank rank) => rank switch
    {
        CharacterRank.UR => 1,
        CharacterRank.SR => 50,
        _ => 100,
    };
}
