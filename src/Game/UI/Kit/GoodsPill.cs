using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.UI;

/// <summary>
/// How much the player has of something, in a title bar or above the fight; it swells a little when more arrives. Resting on
/// it or a click tells what it is.
/// </summary>
public sealed class GoodsPill : Button
{
    const int MostPieces = 10;

    readonly Func<decimal> _amount;
    readonly GoodsType? _kind;
    readonly IconView _picture;
    readonly Label _label = new(Style.BodyLight, Align.End) { Name = "amount", Plain = true, Grow = 1 };
    decimal _shown = -1;

    /// <param name="more">Where more of it can be had.</param>
    public GoodsPill(GoodsType kind, Action? clicked = null, Action? more = null, float height = 44)
        : this(GoodsKind.Of(kind).Icon, () => GoodsKind.Of(kind).Amount, GoodsKind.Of(kind).Changes, clicked ?? (() => ItemInfoPopup.SetItemInfo_Int(kind)), more, height)
    {
        _kind = kind;
        Tip = () => new GoodsTip(kind);
    }

    /// <param name="changes">Tells that the amount is another one.</param>
    public GoodsPill(string picture, Func<decimal> amount, Watched changes, Action? clicked = null, Action? more = null, float height = 44)
        : base(Style.Pill, clicked)
    {
        _amount = amount;
        Height = height;
        _picture = new IconView(picture, height - 10);
        Add(new Row
        {
            Fills = true,
            Pad = new(6, 4, more is null ? 16 : 10, 4),
            Gap = Style.Tight,
            Content = [_picture, _label, more is null ? null : More(more)],
        });
        this.Follows([changes, DataChanged.OnLanguageChanged], ShowAmount);
    }

    static Button More(Action more) => new(Style.Button(Style.Mint, 15) with { Lip = 0 }, more)
    {
        Name = "more",
        Width = 30,
        Height = 30,
        Content = [new PlusMark { Fills = true }],
    };

    /// <summary>Sends what was just paid to its counter, if the same window has one.</summary>
    public static void Collect(Node from, ItemEarnDataContainer paid)
    {
        if (GoodsAmount.Of(paid) is not { } goods) return;
        var window = from;
        while (window is not (null or PopupObjectParent)) window = window.Parent;
        var counter = window?.Everything().OfType<GoodsPill>().FirstOrDefault(pill => pill._kind == goods.Kind && pill.IsLive);
        if (counter != null) GoodsMoveEffect.instance?.PlayEffect(GoodsKind.Of(goods.Kind).Icon, from, counter, (int)Math.Min(goods.Count, MostPieces));
    }

    void ShowAmount()
    {
        decimal amount = _amount();
        if (amount > _shown && _shown >= 0) Swell();
        _shown = amount;
        _label.Text = Words.Owned(amount);
    }

    void Swell()
    {
        if (_picture.ScaleX != 1) return;
        _picture.ScaleTo(1.18f, .08f).Then(() => _picture.ScaleTo(1, .14f));
    }
}
