using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Fate: material for a level or a star, empty places for its skills, and copies of heroines that nobody needs any more.</summary>
static class FateBadges
{
    const int FullLevel = 120, LevelsOfStar = 10, FullAwakening = 10;

    /// <summary>Light that each star takes.</summary>
    static readonly int[] StarCosts = GameTable.Open("fate-stars.csv").Read(static row => row.Int("fateMaterial3"));

    /// <summary>Levels that open the places of the skills.</summary>
    static readonly int[] SkillLevels = [10, 50, 100];

    public static IEnumerable<RedDotCondition> All =>
    [
        new("Menu/Fate/Growth/UseAll", static () => Lit(CanFill()), OnFateChanged),
        new("Menu/Fate/Growth/Star", static () => Lit(CanTakeStar()), OnFateChanged),
        .. Each(0, SkillLevels.Length - 1, static place => new($"Menu/Fate/Growth/Skills/{place}",
            () => Lit(Saved.fateSkill[place].Value == -1 && Level >= SkillLevels[place]), OnFateChanged)),
        new("Menu/Fate/Disassembly",
            static () => Forced(GameManager.instance.CheckUR5Awaken() && HasSurplus()), OnFateChanged, OnCharacterChanged),
    ];

    static int Level => Saved.fateLevel.Value;

    /// <summary>Experience that the next level needs.</summary>
    static int Need => (int)(MathF.Pow((Level + 1) / 10f, 2) * (50 * Level + 550) + 10) + 1;

    /// <summary>All skeins together bring the next level.</summary>
    static bool CanFill()
    {
        long skeins = Saved.fateMaterial0.Value + 100L * Saved.fateMaterial1.Value + 1000L * Saved.fateMaterial2.Value;
        return Level < FullLevel && skeins > 0 && Saved.fateNowExp.Value < Need && Saved.fateNowExp.Value + skeins >= Need;
    }

    static bool CanTakeStar() => Level < FullLevel && Level % LevelsOfStar == LevelsOfStar - 1
        && Saved.fateNowExp.Value >= Need && Saved.fateMaterial3.Value >= StarCosts[Level / LevelsOfStar];

    static bool HasSurplus()
    {
        var (awakenings, copies) = (Saved.characterAwakeningArr, Saved.characterCount);
        foreach (var heroine in CharacterInfoManager.instance.characters)
            if (awakenings[heroine.index].Value >= FullAwakening && copies[heroine.index].Value >= Surplus(heroine.characterRank)) return true;
        return false;
    }

    static int Surplus(CharacterRank rank) => rank switch
    {
        CharacterRank.UR => 1,
        CharacterRank.SR => 50,
        _ => 100,
    };
}
