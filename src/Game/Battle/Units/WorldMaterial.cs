namespace Tarnwick.Game.Battle;

/// <summary>The material that two neighbouring worlds feed to one growth system.</summary>
/// <param name="Chances">Percent a kill, in the first and in the second of the two worlds.</param>
/// <param name="Today">What dropped today, up to the daily limit.</param>
/// <param name="Level">The growth system's; from <paramref name="FullLevel"/> on nothing drops.</param>
sealed record WorldMaterial(
    GoodsType Kind, Func<ZtGameSetting, float>[] Chances, DB_PrefInt Today,
    Func<ZtGameSetting, int> DailyLimit, DB_PrefInt Level, Func<ZtGameSetting, int> FullLevel)
{
    const int FirstWorld = 7, FullGrowth = 1000;

    public bool CanDrop(ZtGameSetting settings) =>
        Today.Value < DailyLimit(settings) && Level.Value < FullLevel(settings);

    /// <summary>None outside the worlds 7 to 16.</summary>
    public static WorldMaterial? Of(WorldMaterial[] materials, int world) =>
        world >= FirstWorld && world < FirstWorld + materials.Length * 2 ? materials[(world - FirstWorld) / 2] : null;

    public float ChanceIn(int world, ZtGameSetting settings) => Chances[(world - FirstWorld) % 2](settings);

    public static WorldMaterial[] All(DB_PlayerGameData player) =>
    [
        new(GoodsType.TreeStone, [static s => s.f_tree_7chap_percent, static s => s.f_tree_8chap_percent],
            player.treeStoneLimit, static s => s.i_tree_soul_limit, player.treeGrowthLev, static s => s.i_tree_slot_lev_8),
        new(GoodsType.PuriSoul, [static s => s.f_puri_9chap_percent, static s => s.f_puri_10chap_percent],
            player.puriSoulLimit, static s => s.i_puri_soul_limit, player.puriGrowthLev, static s => s.i_pury_slot_lev_8),
        new(GoodsType.FightMoney, [static s => s.f_fight_11chap_percent, static s => s.f_fight_12chap_percent],
            player.fightSoulLimit, static s => s.i_fight_soul_limit, player.fightLevel, static _ => FullGrowth),
        new(GoodsType.SlateStone, [static s => s.f_slate_13chap_percent, static s => s.f_slate_14chap_percent],
            player.slateStoneLimit, static s => s.i_slate_soul_limit, player.slateGrowthLev, static _ => FullGrowth),
        new(GoodsType.OrbSoul, [static s => s.f_orb_15chap_percent, static s => s.f_orb_16chap_percent],
            player.orbSoulLimit, static s => s.i_orb_soul_limit, player.orbGrowthLev, static _ => FullGrowth),
    ];
}
