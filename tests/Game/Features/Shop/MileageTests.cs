/*
 * Tests the mileage shop, where goods are paid for with the points in Player.vip. The tests set
 * the balance, buy, and compare points, goods and counters; they cover prices, the weekly limit,
 * the cap on materials and the summoned heroine.
 */
namespace Tarnwick.Game.Features.Shop;

public sealed class MileageTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public void Dispose() => _game.Dispose();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>
    /// Throws unless exactly one good brings this kind.
    /// </summary>
    static MileageGood Of(GoodsType kind) => MileageGood.All.Single(good => good.Brings.Kind == kind);

    [Fact]
    public void Every_good_brings_what_it_says_for_its_price()
    {
        foreach (var good in MileageGood.All)
        {
            Player.vip.Value = 100_000;
            decimal had = GoodsKind.Of(good.Brings.Kind).Amount;
            Assert.True(good.Buy());
            Assert.Equal((good.Brings.Kind, (decimal)good.Brings.Count, 100_000 - (int)good.Price.Count), (good.Brings.Kind, GoodsKind.Of(good.Brings.Kind).Amount - had, Player.vip.Value));
        }
    }

    [Fact]
    public void Keys_are_sold_thirty_a_week()
    {
        (Player.vip.Value, Player.soulTowerKey.Value) = (3_100, 0);
        var keys = Of(GoodsType.SoulKey);
        // 21 keys at 100 points each turn 3,100 into 1,000.
        Assert.True(keys.Buy(10) && keys.Buy(10) && keys.Buy());
        // The points would pay for ten more, but 30 - 21 leaves nine, so the whole order is
        // refused and not cut down.
        Assert.False(keys.Buy(10));
        Assert.Equal((1_000, 21, 21, 9), (Player.vip.Value, Player.soulTowerKey.Value, Player.mileageBuyCntAcc[3].Value, keys.Left));
    }

    [Fact]
    public void Materials_are_sold_while_they_can_still_be_used()
    {
        Player.vip.Value = 1_000;
        // The last amount at which stones are still sold; one more closes the sale.
        Player.treeStone.Value = 160_969;
        var stones = Of(GoodsType.TreeStone);
        Assert.True(stones.AskWhetherSold());
        Player.treeStone.Value++;
        Assert.False(stones.AskWhetherSold());
    }

    [Fact]
    public void Luck_sends_a_heroine_of_the_highest_rank_for_exactly_her_price()
    {
        Player.vip.Value = 3_000;
        Assert.True(MileageHeroine.Buy());
        // The first purchase took all 3,000 points, so the second fails and must leave the counter
        // at 1.
        Assert.False(MileageHeroine.Buy());
        Assert.Equal((0, 1), (Player.vip.Value, Player.mileageBuyCntAcc[1].Value));
        Assert.Equal(1, CharacterInfoManager.instance.characters.Count(static she => she.characterRank == CharacterRank.UR && Player.characterCount[she.index].Value == 1));
    }
}
