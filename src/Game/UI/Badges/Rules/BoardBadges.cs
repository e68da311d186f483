using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.UI.Badges.RuleWords;

namespace Tarnwick.Game.UI.Badges;

/// <summary>The growth boards, whose chapters can be swept once a day, and the chapters of the monster essence.</summary>
static class BoardBadges
{
    const int LevelWithSweep = 300, StageOfOrbs = 1400, FullEssence = 10, FirstSteepChapter = 15;

    /// <summary>What the chapters of the essence cost at first.</summary>
    static readonly int[] EssenceCosts = GameTable.Open("essence-chapters.csv").Read(static row => row.Int("essenceExpCount"));

    public static IEnumerable<RedDotCondition> All =>
    [
        Board("Tree", Player.treeChapterSweep, Player.treeGrowthLev, static () => Player.treeStoneLimit.Value != Settings.i_tree_soul_limit),
        Board("Purification", Player.puriChapterSweep, Player.puriGrowthLev, static () => Player.puriSoulLimit.Value != Settings.i_puri_soul_limit),
        Board("FightingSoul", Player.fightChapterSweep, Player.fightLevel, static () => Player.fightSoulLimit.Value < Settings.i_fight_soul_limit),
        Board("Slate", Player.slateChapterSweep, Player.slateGrowthLev, static () => Player.slateStoneLimit.Value != Settings.i_slate_soul_limit),
        Board("Orbs/Sweep", Player.orbChapterSweep, Player.orbGrowthLev, static () => Stage >= StageOfOrbs && Player.orbSoulLimit.Value != Settings.i_orb_soul_limit),
        new("Menu/GrowthBoards/Orbs/Stones", static () => Lit(Player.orbStoneLimit.Value == 0 && Stage >= StageOfOrbs), OnSweepChanged),
        new("Menu/GrowthBoards/Orbs/Shop", static () => Forced(Player.buyCntOrbFreePack.Value == 0 && Stage >= StageOfOrbs), OnGoodsChanged),
    ];

    public static IEnumerable<RedDotCondition> Essence =>
        Each(0, EssenceCosts.Length - 1, static chapter => new($"Menu/Essence/{chapter}", () => Lit(CanRise(chapter)), OnEssenceChanged));

    static RedDotCondition Board(string name, DB_PrefInt sweep, DB_PrefInt level, Func<bool> isLeft) => new($"Menu/GrowthBoards/{name}",
        () => Lit(sweep.Value == 1 && level.Value >= LevelWithSweep && isLeft()), OnSweepChanged);

    static bool CanRise(int chapter)
    {
        long level = Player.essenceLevel[chapter + 1].Value, cost = EssenceCosts[chapter];
        long growth = level * (chapter < FirstSteepChapter ? level - 1 : level + 1);
        return level < FullEssence && Player.vardolinItemCount[chapter + 1].Value >= cost * growth * (chapter + 1) + cost;
    }
}
