using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

public sealed class UpgradeTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static GoldUpgrade Row(BasicUpgradeTypes type) => GoldUpgrade.All[(int)type];

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(BasicUpgradeTypes.DamageLevel, 0, 1, "100")]
    [InlineData(BasicUpgradeTypes.DamageLevel, 1, 1, "101.6")]
    [InlineData(BasicUpgradeTypes.CriticalPercentLevel, 1, 1, "525")]
    [InlineData(BasicUpgradeTypes.AttackSpeedLevel, 1, 1, "13000")]
    [InlineData(BasicUpgradeTypes.DamageLevel2, 1, 1, "1300")]
    [InlineData(BasicUpgradeTypes.DamageLevel2, 1000, 1, "300000401000")]
    [InlineData(BasicUpgradeTypes.DamageLevel3, 100, 1, "101500000040000")]
    public void Prices_rise_as_agreed(BasicUpgradeTypes type, int level, int batch, string price)
    {
        Row(type).Level.Value = level;
        Assert.Equal(decimal.Parse(price), Row(type).GetCost(batch));
    }

    [Fact]
    public void A_batch_is_bought_whole_or_not_at_all_and_stops_at_the_top()
    {
        var damage = Row(BasicUpgradeTypes.DamageLevel);
        Player.money.Value = damage.GetPriceToPay(10) - 1;
        Assert.False(damage.Buy(10));
        Assert.Equal(0, damage.Level.Value);

        Player.money.Value += 1;
        Assert.True(damage.Buy(10));
        Assert.Equal((10, 0m), (damage.Level.Value, Player.money.Value));

        damage.Level.Value = 1995;
        Player.money.Value = decimal.MaxValue;
        Assert.True(damage.Buy(100));
        Assert.False(damage.Buy(1));
        Assert.Equal(2000, damage.Level.Value);
    }

    [Fact]
    public void Points_go_as_far_as_the_stat_can_take_them_and_come_back()
    {
        Player.playerLevel.Value = 21;
        var experience = StatPoint.All[3];
        experience.Level.Value = 95;
        Assert.Equal(5, experience.Spend(int.MaxValue));
        Assert.Equal(15, PlayerLevel.FreePoints);

        PlayerLevel.ResetStatPoints();
        Assert.Equal((0, 20), (experience.Level.Value, PlayerLevel.FreePoints));
    }

    [Theory]
    [InlineData(1, 329.7)]
    [InlineData(9, 2881.9)]
    [InlineData(10, 19958.8)]
    [InlineData(1000, 30723235447.6)]
    public void A_level_needs_this_much_experience(int level, double experience)
    {
        Player.playerLevel.Value = level;
        Assert.Equal(experience, (double)PlayerLevel.GetExpMax(), .06);
    }

    [Fact]
    public void More_damage_is_sold_once_the_row_before_is_full_and_a_pet_allows_the_last()
    {
        var (first, second, third) = (Row(BasicUpgradeTypes.DamageLevel), Row(BasicUpgradeTypes.DamageLevel2), Row(BasicUpgradeTypes.DamageLevel3));
        first.Level.Value = 1999;
        Player.money.Value = decimal.MaxValue;
        Assert.False(second.Buy(1));
        Assert.True(first.Buy(1));
        Assert.True(second.Buy(1));

        second.Level.Value = second.MaxLevel;
        Assert.Equal((false, null, true), (third.Buy(1), third.OpensAfter, third.AwaitsPet));
        Player.petGoldDmg3Open.Value = 1;
        Assert.True(third.Buy(1));
    }

    [Fact]
    public void Holding_a_row_buys_until_the_gold_runs_out()
    {
        Player.money.Value = 1000;
        var page = _game.Scene.Root.Add(new GoldUpgradePanel());
        _game.Run(.1);
        var row = page.Find<UpgradeRow>("DamageLevel");
        var price = row.Find<PriceButton>();
        _game.Hold(price, 4);
        Assert.Equal(9, Player.goldDmg.Value);
        Assert.False(price.Interactable);
        Assert.Equal("Lv. 9/2,000", row.Find<Label>("level").Text);
    }
}
