using static Tarnwick.Engine.PlainLook;

namespace Tarnwick.Engine;

public class TreeTests
{
    static readonly TreeLook Look = new(Well, Card, Buy, Window, SKColors.Green, SKColors.Gray);

    readonly PlayedScene _player = new();

    /// <summary>A root, two that need it, and a last one that needs both.</summary>
    [Theory]
    [InlineData("", 9, "can, far, far, far", 0)]
    [InlineData("", 0, "dear, far, far, far", 0)]
    [InlineData("0", 9, "bought, can, can, far", 2)]
    [InlineData("01", 9, "bought, bought, can, far", 3)]
    [InlineData("012", 0, "bought, bought, bought, dear", 4)]
    public void An_item_opens_once_all_that_it_needs_is_bought(string bought, int money, string looks, int activeLines)
    {
        var root = Item(0);
        var (left, right) = (Item(1, root), Item(2, root));
        var last = Item(3, left, right);
        var tree = _player.Put(new TreeLineManager { Width = 400, Height = 100, Content = [root, left, right, last] });
        _player.Run(.1);
        Assert.Equal(looks, string.Join(", ", tree.Kids.Cast<Button>().Select(static item => NameOf(item.Surface))));
        Assert.Equal([(125, 25), (225, 25), (325, 125), (325, 225)], tree.Lines.Select(static line => (line.From.X, line.To.X)).Order());
        Assert.Equal(activeLines, tree.Lines.Count(static line => line.Color == SKColors.Green));

        TreeLineItem Item(int number, params TreeLineItem[] needs) => new(Look, needs)
        {
            X = number * 100, Width = 50, Height = 50, GetIsBought = () => bought.Contains($"{number}"), GetCanBuy = () => money > 0,
        };
    }

    static string NameOf(Surface surface) => surface == Look.Bought ? "bought" : surface == Look.CanBuy ? "can" : surface == Look.PrevUnlocked ? "dear" : "far";
}
