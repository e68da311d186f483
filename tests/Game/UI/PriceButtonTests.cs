namespace Tarnwick.Game.UI;

public sealed class PriceButtonTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly List<string> _toasts = [];
    int _bought;

    public PriceButtonTests() => UI_Controller.Ins.ToastShown += _toasts.Add;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_hold_buys_until_too_little_is_left_and_new_goods_wake_the_button()
    {
        var button = Put(new PriceButton(Buy, Style.Mint) { Width = 200 });
        Assert.False(button.Interactable);
        Player.diamond.Value = 35;
        _game.Run(.1);
        Assert.True(button.Interactable);
        _game.Hold(button, 3);
        Assert.Equal((3, 5, false), (_bought, Player.diamond.Value, button.Interactable));
        Assert.Empty(_toasts);
    }

    [Fact]
    public void It_tells_of_too_little_where_it_has_words_for_it()
    {
        var button = Put(new PriceButton(Buy, Style.Honey, repeats: false) { Width = 200, TooLittle = "Kit/Full" });
        _game.Hold(button, 1);
        Assert.Equal((0, 1), (_bought, _toasts.Count));
        Player.diamond.Value = 35;
        _game.Run(.1);
        _game.Hold(button, 1);
        Assert.Equal((1, 1), (_bought, _toasts.Count));
    }

    [Fact]
    public void Nothing_is_sold_that_is_full_locked_or_not_allowed()
    {
        Player.diamond.Value = 100;
        var button = Put(new PriceButton(Buy, Style.Mint) { Width = 200, TooLittle = "Kit/Full" });
        foreach (var close in new Action[] { button.ShowFull, button.ShowLocked, () => button.Show(GoodsType.Diamond, 10, isAllowed: false) })
        {
            close();
            Player.diamond.Value++;
            _game.Hold(button, .5);
        }
        Assert.Equal((0, 0), (_bought, _toasts.Count));
    }

    [Theory]
    [InlineData(3_374_000_000, 3_371_000_000, "33.8B / 33.7B")]
    [InlineData(3_371_000_000, 3_374_000_000, "33.7B / 33.7B")]
    [InlineData(3_376_000_000, 3_377_000_000, "33.7B / 33.7B")]
    [InlineData(110_000_000, 0, "1.1B / 0")]
    [InlineData(15_000_000, 14_999_999, "1,500A / 1,499.9A")]
    [InlineData(1_000, 999, "1,000 / 999")]
    public void A_price_reads_like_more_than_she_has_only_while_it_is(long price, long owned, string text)
    {
        Player.money.Value = owned;
        Assert.Equal(text, GoodsLabel.OfOwned(new(GoodsType.Gold, price)));
    }

    PriceButton Put(PriceButton button)
    {
        _game.Game.Load(new Node { Fills = true, Content = [button] });
        button.Show(GoodsType.Diamond, 10);
        _game.Run(.1);
        return button;
    }

    void Buy()
    {
        _bought++;
        GoodsKind.Of(GoodsType.Diamond).Take(10);
    }
}
