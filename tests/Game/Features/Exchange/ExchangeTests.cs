using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exchange;

public sealed class ExchangeTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    /// <summary>Each good up to its limit; what it gives and costs is what its card says.</summary>
    [Fact]
    public void Every_good_can_be_exchanged_up_to_its_limit()
    {
        (ZtGameSetting.Ins.i_world_raid_on_off, Today.Ins.worldraidTwoWeek) = (1, 1);
        Today.Ins.EndsIn(ResetPeriod.TwoWeeks, 60);
        foreach (var good in ExchangeGood.All)
        {
            GoodsKind.Of(good.Shop.Coins()).Add(1_000_000 - GoodsKind.Of(good.Shop.Coins()).Amount);
            int amount = good.Limit ?? 10;
            decimal before = GoodsKind.Of(good.Type).Amount;
            Assert.True(good.Exchange(amount), $"{good.Shop} {good.Number}");
            Assert.Equal(good.Worth(amount).Count, (double)(GoodsKind.Of(good.Type).Amount - before), 1e-6 * good.Worth(amount).Count);
            Assert.Equal(1_000_000 - (decimal)good.PriceOf(amount).Count, GoodsKind.Of(good.Shop.Coins()).Amount);
            Assert.Equal(good.Limit is null, good.Exchange(1));
        }
    }

    [Theory]
    [InlineData(ExchangeShop.Rotation, 2, 1000, 499, 1, true)]
    [InlineData(ExchangeShop.Rotation, 2, 1000, 499, 10, false)]
    [InlineData(ExchangeShop.Rotation, 6, 9, 0, 1, false)]
    [InlineData(ExchangeShop.Rotation, 7, 0, 0, 0, false)]
    [InlineData(ExchangeShop.MiniGame, 6, 249, 0, 10, false)]
    public void Too_little_and_too_much_change_nothing(ExchangeShop shop, int number, int coins, int bought, int amount, bool isDone)
    {
        Player.rotationEventGoods.Value = Player.halfGameMoney.Value = coins;
        Player.rota3BuyCount.Value = bought;
        Assert.Equal(isDone, ExchangeGood.Of(shop, number).Exchange(amount));
        Assert.Equal(isDone, Player.rotationEventGoods.Value != coins);
    }

    [Fact]
    public void The_window_counts_down_and_gold_takes_all_coins()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        Player.rotationEventGoods.Value = 137;
        ExchangePopup.Open(ExchangeShop.Rotation, 2);
        _game.Run(.5);
        _game.Click(_game.Find<AmountCard>("amount 2"));
        Assert.Equal((37, 100), (Player.rotationEventGoods.Value, Player.characterSummonTicket.Value));

        PopupManager.instance.HidePopupAll();
        _game.Run(.5);
        ExchangePopup.Open(ExchangeShop.Rotation, 7);
        _game.Run(.5);
        _game.Click(_game.Find<AmountCard>("amount 2"));
        Assert.Equal(0, Player.rotationEventGoods.Value);

        Today.Ins.rotationEvtWeek = 5;
        Player.rotationEventGoods.Value = 10;
        Assert.False(ExchangeGood.Of(ExchangeShop.Rotation, 2).Exchange(1));
    }
}
