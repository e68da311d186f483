/*
 * Presents one gate as a card that is either for sale or ticked off. Show reads the gate's state
 * and switches surface, button and tick together, so it has to run before the card is first seen
 * and after each change.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>Something that is opened once.</summary>
sealed class PetGateCard : Panel
{
    static readonly Surface Opened = new(Style.Mint.Lit(.82f), Style.Mint.Lit(.62f), 18, Style.Mint.Lit(.3f), 3), Closed = Style.Card with { Radius = 18 };

    readonly PetGate _gate;
    readonly PriceButton _open;
    readonly Node _tick = new IconView(Icon.Taken, 44);

    public PetGateCard(PetGate gate, Icon picture) : base(Closed)
    {
        _gate = gate;
        Grow = 1;
        _open = new PriceButton(Open, Style.Mint, repeats: false) { Name = "open", Width = 176, Height = 50 };
        Add(new Column
        {
            Fills = true,
            Pad = new(10),
            Gap = 5,
            Items = Align.Center,
            Content = [new IconView(picture, 84), new Label(Style.BodyText, Align.Center) { Term = gate.Title, Wraps = true }, new Node { Grow = 1 }, _open, _tick],
        });
    }

    public void Show()
    {
        Surface = _gate.IsOpen ? Opened : Closed;
        (_open.Active, _tick.Active) = (!_gate.IsOpen, _gate.IsOpen);
        // An open gate hides the button, so its price is left as it was.
        if (!_gate.IsOpen) _open.Show(_gate.Goods, _gate.Price);
    }

    void Open()
    {
        // The sound is tied to success. The card keeps its closed look until Show runs again.
        if (_gate.Open()) SoundManager.instance.Play("Sounds/SFX/Buff 3");
    }
}
