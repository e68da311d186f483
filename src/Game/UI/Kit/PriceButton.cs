using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>
/// A button that costs goods. It watches by itself whether the player has enough: while she hasn't, it rests, and a hold
/// ends. Instead of a price it can show that there is nothing more to buy, or a lock.
/// </summary>
public sealed class PriceButton : DeedButton
{
    readonly Action _buy;
    readonly Label _full = Words.Term("Kit/Full", Style.SoftText, Align.Center).Pinned(.5f, .5f);
    readonly IconView _lock = new IconView(Icon.Lock, 30).Pinned(.5f, .5f);
    readonly HashSet<GoodsType> _followed = [];
    GoodsKind? _goods;
    decimal _price;
    bool _isAllowed;

    /// <param name="repeats">Whether it goes on buying while it is held.</param>
    public PriceButton(Action buy, SKColor color, string term = "", ButtonForm form = ButtonForm.Plain, bool repeats = true, Icon? icon = null)
        : base(term, color, null, form, icon)
    {
        _buy = buy;
        Writes = GoodsLabel.WritePrice;
        Offer = color;
        if (repeats) SetActions(null, null, Press);
        else Clicked += Press;
        Add(_full);
        Add(_lock);
        ShowFull();
    }

    /// <summary>A term that answers a press while there is too little. Without one such presses go unanswered.</summary>
    public string TooLittle { get; init; } = "";

    /// <summary>Its colour while there is enough.</summary>
    public SKColor Offer
    {
        get;
        set
        {
            field = value;
            Judge();
        }
    }

    bool CanBuy => _isAllowed && _goods?.Amount >= _price;

    /// <param name="isAllowed">Whether it may be bought at all, with whatever goods.</param>
    public void Show(GoodsType goods, decimal price, bool isAllowed = true)
    {
        // who hurries on while tickets run out doesn't mean her diamonds
        Subject = _goods = GoodsKind.Of(goods);
        (_price, _isAllowed) = (price, isAllowed);
        Choose(Lines);
        Judge();
        if (_followed.Add(goods)) this.Follows([_goods.Changes], Judge);
    }

    public void ShowFull() => ShowRest(_full);

    public void ShowLocked() => ShowRest(_lock);

    void Press()
    {
        if (CanBuy)
        {
            _buy();
            return;
        }
        PointerUp();
        UI_Controller.Ins.ShowToastForScene(TooLittle);
    }

    void Judge()
    {
        if (_goods is null) return;
        Goods = new(_goods.Type, (double)_price);
        Color = CanBuy ? Offer : Style.Idle;
        Interactable = CanBuy || _isAllowed && TooLittle != "";
        if (!CanBuy) PointerUp();
    }

    void ShowRest(Node why)
    {
        _goods = null;
        Choose(why);
        Surface = Style.Well;
        IdleSurface = Style.Well;
        Interactable = false;
        PointerUp();
    }

    void Choose(Node shown)
    {
        foreach (var part in (ReadOnlySpan<Node>)[Lines, _full, _lock]) part.Active = part == shown;
    }
}
