using Tarnwick.Game.Features.Essence;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The growth boards, whose chapters can be swept once a day, and the chapters of the monster essence.</summary>
static class BoardBadges
{
    const int LevelWithSweep = 300, StageOfOrbs = 1400;

    public static IEnumerable<RedDotCondition> All =>
    [
        Board("Tree", Saved.treeChapterSweep, Saved.treeGrowthLev, static () => Saved.treeStoneLimit.Value != Setting.i_tree_soul_limit),
        Board("Purification", Saved.puriChapterSweep, Saved.puriGrowthLev, static () => Saved.puriSoulLimit.Value != Setting.i_puri_soul_limit),
        Board("FightingSoul", Saved.fightChapterSweep, Saved.fightLevel, static () => Saved.fightSoulLimit.Value < Setting.i_fight_soul_limit),
        Board("Slate", Saved.slateChapterSweep, Saved.slateGrowthLev, static () => Saved.slateStoneLimit.Value != Setting.i_slate_soul_limit),
        Board("Orbs/Sweep", Saved.orbChapterSweep, Saved.orbGrowthLev, static () => Stage >= StageOfOrbs && Saved.orbSoulLimit.Value != Setting.i_orb_soul_limit),
        new("Menu/GrowthBoards/Orbs/Stones", static () => Lit(Saved.orbStoneLimit.Value == 0 && Stage >= StageOfOrbs), OnSweepChanged),
        new("Menu/GrowthBoards/Orbs/Shop", static () => Forced(Saved.buyCntOrbFreePack.Value == 0 && Stage >= StageOfOrbs), OnGoodsChanged),
    ];

    public static IEnumerable<RedDotCondition> Essence =>
        Each(0, EssenceGrowth.Chapters - 1, static chapter => new($"Menu/Essence/{chapter}", () => Lit(EssenceGrowth.CanRise(chapter)), OnEssenceChanged));

    static RedDotCondition Board(string name, DB_PrefInt sweep, DB_PrefInt level, Func<bool> isLeft) => new($"Menu/GrowthBoards/{name}",
        () => Lit(sweep.Value == 1 && level.Value >= LevelWithSweep && isLeft()), OnSweepChanged);
}
