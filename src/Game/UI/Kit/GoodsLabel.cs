namespace Tarnwick.Game.UI;

/// <summary>One kind of goods and how many of it. The larger its picture, the larger its number.</summary>
public sealed class GoodsLabel : Row
{
    readonly IconView _picture;
    readonly Label _count;

    /// <param name="style">Of the number; dark for paper if none is given.</param>
    public GoodsLabel(GoodsAmount? amount, float size = 36, TextStyle? style = null)
    {
        Gap = size * .18f;
        _picture = Add(new IconView("", size));
        _count = Add(new Label(style ?? (size < 44 ? Style.BodyText : Style.HeadingText)) { Name = "count", Plain = true });
        Amount = amount;
    }

    /// <summary>How the number is written.</summary>
    public Func<GoodsAmount, string> Writes { get; init; } = Write;

    /// <summary>Nothing leaves no gap.</summary>
    public GoodsAmount? Amount
    {
        get;
        set
        {
            field = value;
            Active = value != null;
            if (value is not { } amount) return;
            var kind = GoodsKind.Of(amount.Kind);
            _picture.Picture = kind.Icon;
            _count.Active = kind.IsCounted;
            _count.Text = Writes(amount);
        }
    }

    public static string Write(GoodsAmount amount) => Words.Amount(amount.Count);

    public static string WritePrice(GoodsAmount price) => Words.Price(Numbers.ToDecimal(price.Count), price.IsOwned);

    /// <summary>What it costs, and how much the player has.</summary>
    public static string OfOwned(GoodsAmount amount) => $"{WritePrice(amount)} / {Words.Owned(GoodsKind.Of(amount.Kind).Amount)}";

    protected override void OnShown() => Amount = Amount;
}
