/*
 * Describes the five growths as data: each record names its goods and worlds and supplies small
 * functions that WorldGrowth calls with the player's saved data, the settings or a level. The
 * functions run at each read, so a changed level or setting counts at once. LevelUp takes the
 * price of the present level in Material, then asks the tests in Offers with the level just
 * reached. Static fields are filled from top to bottom, so Key must stand above the records that
 * use it, and Boards and All below what they list.
 */
namespace Tarnwick.Game.Core;

// The five of them. Their worlds follow each other from the seventh on.
public partial class WorldGrowth
{
    /// <summary>
    /// Shared by Tree, Purification and Slate; FightingSoul and Orbs name a reward of their own.
    /// </summary>
    static readonly GoodsAmount Key = new(GoodsType.MineKey, 1);

    /// <summary>
    /// Values and Rules fill their records by position, and neighbours share a type, so a swapped
    /// pair would still compile. It is full at the level that opens place 8, while CanLevelUp is
    /// bounded by HighestLevel instead. At level 100 the price is 99 * .3209 + 1 = 32.77, rounded
    /// to 33. Reaching level 400 meets the tests of both 72 and 73.
    /// </summary>
    public static readonly GrowthBoard Tree = new()
    {
        Name = "Tree",
        Material = GoodsType.TreeStone,
        Purse = GoodsType.EnchantStone,
        World = 7,
        SweepWorld = 8,
        FullSweep = Key,
        FreshValue = 10,
        RollsEarly = false,
        PriceFrom = static level => (int)MathF.Round((level - 1) * .3209f + 1),
        Values = static player => new(player.treeGrowthLev, player.treeStoneLimit, player.treeChapterSweep),
        PlaceValues = static player => new(player.treeSlotStats, player.treeSlotLocks, player.treeSeedValue, player.treeSeedCount, player.treeReCnt),
        Rules = static s => new(s.f_tree_7chap_percent, s.f_tree_8chap_percent, s.i_tree_soul_limit, s.i_tree_avg_kill, s.i_tree_sweep_lev, s.i_tree_slot_lev[8]),
        PlaceOpensAt = static (s, place) => s.i_tree_slot_lev[place],
        Odds = static s => [s.f_tree_rate_n, s.f_tree_rate_c, s.f_tree_rate_uc, s.f_tree_rate_r, s.f_tree_rate_sr, s.f_tree_rate_ur],
        Offers = [new(72, static level => level >= 100), new(73, static level => level >= 400), new(74, static level => level >= 800)],
    };

    /// <summary>
    /// The price is cut, not rounded: level 100 gives 99 * .68989 + 1 = 69.3, so 69. Offer 53 tests
    /// for equality, so only the level-up that reaches 200 asks for it. Settings for places and
    /// odds are spelled pury, the others puri.
    /// </summary>
    public static readonly GrowthBoard Purification = new()
    {
        Name = "Purification",
        Material = GoodsType.PuriSoul,
        Purse = GoodsType.EnchantStone,
        World = 9,
        SweepWorld = 10,
        FullSweep = Key,
        FreshValue = 10,
        RollsEarly = false,
        PriceFrom = static level => (int)((level - 1) * .68989f + 1),
        Values = static player => new(player.puriGrowthLev, player.puriSoulLimit, player.puriChapterSweep),
        PlaceValues = static player => new(player.puriSlotStats, player.puriSlotLocks, player.puriSeedValue, player.puriSeedCount, player.puriReCnt),
        Rules = static s => new(s.f_puri_9chap_percent, s.f_puri_10chap_percent, s.i_puri_soul_limit, s.i_puri_avg_kill, s.i_puri_sweep_lev, s.i_pury_slot_lev[8]),
        PlaceOpensAt = static (s, place) => s.i_pury_slot_lev[place],
        Odds = static s => [s.f_pury_rate_n, s.f_pury_rate_c, s.f_pury_rate_uc, s.f_pury_rate_r, s.f_pury_rate_sr, s.f_pury_rate_ur],
        Offers = [new(53, static level => level == 200)],
    };

    /// <summary>
    /// Places and odds are fixed here instead of coming from the settings: place 0 opens at level
    /// 100, place 1 at 200. The six odds add up to 1 and keep the order of the other boards, from n
    /// to ur. Full is HighestLevel, where levelling ends too.
    /// </summary>
    public static readonly GrowthBoard FightingSoul = new()
    {
        Name = "FightingSoul",
        Material = GoodsType.FightMoney,
        Purse = GoodsType.HeroCoin,
        World = 11,
        SweepWorld = 12,
        FullSweep = new(GoodsType.LandOfTrialsKey, 1),
        FreshValue = .5f,
        RollsEarly = true,
        PriceFrom = SteepPrice,
        Values = static player => new(player.fightLevel, player.fightSoulLimit, player.fightChapterSweep),
        PlaceValues = static player => new(player.fightSlotStats, player.fightSlotLocks, player.fightSeedValue, player.fightSeedCount, player.fightReCnt),
        Rules = static s => new(s.f_fight_11chap_percent, s.f_fight_12chap_percent, s.i_fight_soul_limit, s.i_fight_avg_kill, s.i_fight_sweep_lev, HighestLevel),
        PlaceOpensAt = static (_, place) => 100 * (place + 1),
        Odds = static _ => [.406f, .285f, .186f, .099f, .023f, .001f],
        Offers = [new(54, static level => level == 200)],
    };

    /// <summary>
    /// VeteranStage parts the two offers, so one level-up can't start both: at level 150 and stage
    /// 1500 only 77 is due, and from stage 1900 on only 78 can be. The test of 78 may name Slate
    /// itself because it runs at a level-up, when the field is already set.
    /// </summary>
    public static readonly GrowthBoard Slate = new()
    {
        Name = "Slate",
        Material = GoodsType.SlateStone,
        Purse = GoodsType.EnchantStone,
        World = 13,
        SweepWorld = 14,
        FullSweep = Key,
        FreshValue = 10,
        RollsEarly = true,
        PriceFrom = SteepPrice,
        Values = static player => new(player.slateGrowthLev, player.slateStoneLimit, player.slateChapterSweep),
        PlaceValues = static player => new(player.slateSlotStats, player.slateSlotLocks, player.slateSeedValue, player.slateSeedCount, player.slateReCnt),
        Rules = static s => new(s.f_slate_13chap_percent, s.f_slate_14chap_percent, s.i_slate_soul_limit, s.i_slate_avg_kill, s.i_slate_sweep_lev, s.i_slate_slot_lev[9]),
        PlaceOpensAt = static (s, place) => s.i_slate_slot_lev[place],
        Odds = static s => [s.f_slate_rate_n, s.f_slate_rate_c, s.f_slate_rate_uc, s.f_slate_rate_r, s.f_slate_rate_sr, s.f_slate_rate_ur],
        Offers =
        [
            new(77, static level => level >= 100 && Player.stageClearIndex.Value < VeteranStage),
            new(78, static _ => Player.stageClearIndex.Value >= VeteranStage && Player.hotDealPackageBuyCount[47].Value == 0 && Slate!.KnowsSweep),
        ],
    };

    /// <summary>Its places are orbs, which are made and not rolled.</summary>
    public static readonly WorldGrowth Orbs = new()
    {
        Name = "Orbs",
        Material = GoodsType.OrbSoul,
        World = 15,
        SweepWorld = 15,
        FullSweep = new(GoodsType.EquipDust, 300),
        PriceFrom = SteepPrice,
        Values = static player => new(player.orbGrowthLev, player.orbSoulLimit, player.orbChapterSweep),
        Rules = static s => new(s.f_orb_15chap_percent, s.f_orb_16chap_percent, s.i_orb_soul_limit, s.i_orb_avg_kill, s.i_orb_sweep_lev, HighestLevel),
        Offers =
        [
            new(93, static _ => Player.stageClearIndex.Value >= VeteranStage),
            new(94, static level => level >= 100),
            new(95, static level => level >= 200),
        ],
    };

    /// <summary>
    /// Orbs is left out, being a plain WorldGrowth without place values, opening levels or odds.
    /// </summary>
    public static readonly GrowthBoard[] Boards = [Tree, Purification, FightingSoul, Slate];

    /// <summary>
    /// Takes in whatever Boards lists, in the order of their worlds, with Orbs last.
    /// </summary>
    public static readonly WorldGrowth[] All = [.. Boards, Orbs];

    /// <summary>
    /// Counted as FirstStage counts, this is where world 20 begins: (20 - 1) * 100.
    /// </summary>
    const int VeteranStage = 1900;

    /// <summary>
    /// Level 1 costs 1; level 100 costs 99 * .8629 + 1 = 86.4, rounded to 86.
    /// </summary>
    static int SteepPrice(int level) => (int)MathF.Round((level - 1) * .8629f + 1);
}
