/*
 * Checks goods from both sides: GoodsKind, which holds what the player owns of one type, and
 * GoodsAmount, a count of one type that is given, taken or read from a reward. Amounts are checked
 * through the kind and, for diamonds and mileage, in the player's data, where running totals are
 * kept as well.
 */
namespace Tarnwick.Game.Core;

public class GoodsKindTests : CoreTest
{
    [Fact]
    public void A_kind_adds_to_its_own_value_and_takes_only_what_is_there()
    {
        foreach (var type in Enum.GetValues<GoodsType>())
        {
            var kind = GoodsKind.Of(type);
            Assert.Equal(type, kind.Type);
            if (!kind.CanBeOwned) continue;
            decimal before = kind.Amount, all = GoodsOfAll();
            kind.Add(7);
            // The sum over all kinds must rise by the same 7; two kinds sharing one value would
            // raise it by 14.
            Assert.Equal((before + 7, all + 7), (kind.Amount, GoodsOfAll()));
            Assert.False(kind.Take(before + 8));
            Assert.False(kind.Take(-1));
            // This leaves exactly 0 only if both refused takes above changed nothing.
            Assert.True(kind.Take(before + 7));
            Assert.Equal(0, kind.Amount);
        }

        static decimal GoodsOfAll() => Enum.GetValues<GoodsType>().Sum(static type => GoodsKind.Of(type).Amount);
    }

    /// <summary>
    /// These are the largest decimal, long and int, written as text because an attribute can't hold
    /// a decimal.
    /// </summary>
    [Theory]
    [InlineData(GoodsType.Gold, "79228162514264337593543950335")]
    [InlineData(GoodsType.HeroCoin, "9223372036854775807")]
    [InlineData(GoodsType.Diamond, "2147483647")]
    public void Too_much_stays_at_the_end_of_its_kind(GoodsType type, string most)
    {
        var goods = new GoodsAmount(type, 1e300);
        goods.Give();
        // The second gift meets a kind that is already full, and must neither wrap nor throw.
        goods.Give();
        Assert.Equal(decimal.Parse(most, System.Globalization.CultureInfo.InvariantCulture), GoodsKind.Of(type).Amount);
    }

    [Fact]
    public void Diamonds_and_mileage_count_what_ever_came_and_went()
    {
        new GoodsAmount(GoodsType.Diamond, 500).Give();
        Assert.True(new GoodsAmount(GoodsType.Diamond, 200).Take());
        new GoodsAmount(GoodsType.Mileage, 30).Give();
        // What is owned is 500 - 200 = 300, while the totals of gains and spendings only grow.
        Assert.Equal((300, 500, 200), (Data.diamond.Value, Data.accountAllGetDiamond.Value, Data.accountAllSpendDiamond.Value));
        Assert.Equal((30, 30), (Data.vip.Value, Data.vipAcc.Value));
    }

    /// <summary>
    /// Most keys pass their count on unchanged, but moneyMail counts in units of 100 million, so 3
    /// become 300,000,000.
    /// </summary>
    [Theory]
    [InlineData("money", 3, GoodsType.Gold, 3)]
    [InlineData("moneyMail", 3, GoodsType.Gold, 300_000_000)]
    [InlineData("otherWorldGoods", 50, GoodsType.OtherworldCoin, 50)]
    [InlineData("fishfood0", 1, GoodsType.Food2, 1)]
    [InlineData("rotationGoods2", 9, GoodsType.RotationGoods, 9)]
    public void A_reward_gives_its_goods(string key, double count, GoodsType type, double amount) =>
        Assert.Equal(new GoodsAmount(type, amount), GoodsAmount.Of(new(key, count)));

    [Fact]
    public void What_is_no_goods_has_no_kind_and_what_cannot_be_owned_is_never_enough()
    {
        Assert.Null(GoodsAmount.Of(new("characterUR", 1, 37)));
        // Even an amount of 0 isn't owned when its kind can't be.
        Assert.False(new GoodsAmount(GoodsType.URCharacter, 0).IsOwned);
        Assert.Throws<InvalidOperationException>(static () => new GoodsAmount(GoodsType.URCharacter, 1).Give());
    }
}
