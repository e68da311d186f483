/*
 * Sets fixed wares and rewards side by side, with nothing behind them to buy or claim. The left
 * column pairs reward tiles in differing claim states, plain, low and golden; the right side is a
 * four-column stall under a stage of guests. The callbacks given to the stall and the tiles are
 * empty, so pressing them changes nothing here.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A stall where goods are had for points, and rewards on cards of their own.</summary>
sealed class ExchangePage : Row
{
    static readonly int[] Guests = [88, 62, 104];

    /// <summary>
    /// The wares cover stock by day, by week, by two weeks and without a named period, and the last
    /// has no stock at all.
    /// </summary>
    static readonly Ware[] Wares =
    [
        Costs(new(GoodsType.Dice, 10_000), 2_000, new(38, 50)),
        Costs(new(GoodsType.EquipMaterial, 1_000), 5_000, new(0, 3)),
        Costs(new(GoodsType.WeaponTicket, 1), 100, new(300, 300, StockPeriod.Day)),
        Costs(new(GoodsType.SoulKey, 1), 30, new(4, 20, StockPeriod.Week)),
        Costs(new(GoodsType.GoldKey, 1), 30, new(20, 20, StockPeriod.TwoWeeks)),
        Costs(new(GoodsType.Gold, 1e12), 1),
    ];

    public ExchangePage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Stretch;
        Add(new Column { Width = 310, Gap = Style.Gap, Content = [.. Tiles()] });
        Add(Stall().Growing());
    }

    static ExchangeStall Stall()
    {
        var stage = new CurtainStage(Style.Violet, new Panel(Style.Card) { Height = 100 }) { Heroines = Guests };
        var stall = new ExchangeStall(Style.Violet, static _ => { }, "Gallery/TooLittle", stage, columns: 4);
        stall.Show(Wares);
        return stall;
    }

    /// <summary>
    /// Each step yields a finished pair, so the column gets four rows of two. Only counting tiles
    /// are given words, such as "4 / 7".
    /// </summary>
    static IEnumerable<Node> Tiles()
    {
        yield return Pair(Tile(new("diamond", 300), ClaimState.Taken), Tile(new("characterTicket", 1), ClaimState.Ready));
        yield return Pair(Tile(new("weaponTicket", 10), ClaimState.Closed, isGolden: true), Tile(new("diamond", 300), ClaimState.Counting, "4 / 7"));
        yield return Pair(Tile(new("diamond", 1000), ClaimState.Taken, isLow: true), Tile(new("diamond", 2000), ClaimState.Ready, isLow: true));
        yield return Pair(Tile(new("diamond", 5000), ClaimState.Counting, "6 / 7", isLow: true), Tile(new("urOldSummonTicket", 1), ClaimState.Closed, isLow: true, isGolden: true));
    }

    static Row Pair(params Node[] tiles) => new() { Gap = Style.Gap, Content = tiles };

    static RewardTile Tile(ItemEarnDataContainer reward, ClaimState state, string words = "", bool isLow = false, bool isGolden = false)
    {
        var tile = new RewardTile(static () => { }, isLow, isGolden);
        tile.Show(reward, state, words);
        return tile;
    }

    /// <summary>
    /// Every price is in PickEvtPoint, so a ware names only its number of points; leaving out the
    /// stock passes null on to Ware.Of.
    /// </summary>
    static Ware Costs(GoodsAmount brings, int points, Stock? stock = null) => Ware.Of(brings, new(GoodsType.PickEvtPoint, points), stock);
}
