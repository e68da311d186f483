using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>
/// Buys once when pressed and goes on buying while it is held. It shows its price, greyed when the player can't pay,
/// or that there is nothing more to buy, or a lock.
/// </summary>
public sealed class PriceButton : Node
{
    static readonly Surface Affordable = Style.Button(Style.Mint), TooDear = Style.Button(Style.Idle);

    readonly HoldableButton _button;
    readonly IconView _goods;
    readonly Label _price;
    readonly Panel _well;
    readonly Label _full;
    readonly IconView _lock;

    public PriceButton(string goods, Action buy)
    {
        Width = 168;
        Height = 50;
        _goods = new IconView(goods, 28);
        _price = new Label(Style.BodyLight, Align.Center) { Name = "price", Plain = true };
        _button = Add(new HoldableButton(Affordable, buy)
        {
            Name = "buy",
            Fills = true,
            IdleSurface = TooDear,
            Content = [new Row { Pin = new(.5f, .5f), Gap = Style.Tight, Content = [_goods, _price] }],
        });
        _full = Words.Term("Kit/Full", Style.SoftText, Align.Center).Pinned(.5f, .5f);
        _lock = new IconView(Icon.Lock, 30).Pinned(.5f, .5f);
        _well = Add(new Panel(Style.Well) { Fills = true, Active = false, Content = [_full, _lock] });
    }

    public HoldableButton Button => _button;

    /// <summary>A price that can be paid or not. Pressing one that can't is still answered: the player is told why.</summary>
    public void ShowPrice(string price, bool payable)
    {
        Choose(_button);
        _price.Text = price;
        _button.Surface = payable ? Affordable : TooDear;
    }

    public void ShowFull() => ChooseWell(locked: false);

    public void ShowLocked() => ChooseWell(locked: true);

    void ChooseWell(bool locked)
    {
        Choose(_well);
        _lock.Active = locked;
        _full.Active = !locked;
    }

    void Choose(Node shown)
    {
        _button.Active = shown == _button;
        _well.Active = shown == _well;
    }
}
