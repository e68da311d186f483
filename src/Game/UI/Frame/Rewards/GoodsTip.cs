namespace Tarnwick.Game.UI;

/// <summary>What a kind of goods is, beside the mouse.</summary>
public sealed class GoodsTip : Panel
{
    public GoodsTip(GoodsType type) : base(Style.Bubble)
    {
        var kind = GoodsKind.Of(type);
        Width = 420;
        Pad = new(18, 14);
        Add(new Column
        {
            Gap = 4,
            Content = [Words.Term(kind.Name, Style.HeadingText), new Label(Style.BodyText) { Term = kind.Info, Wraps = true }],
        });
    }

    /// <summary>What is no goods only tells its name.</summary>
    public static Panel Of(ItemEarnDataContainer reward) => GoodsAmount.Of(reward) is { } goods
        ? new GoodsTip(goods.Kind)
        : new Panel(Style.Bubble) { Pad = new(18, 10), Content = [Words.Term(RewardLook.Of(reward).Name, Style.BodyText)] };
}
