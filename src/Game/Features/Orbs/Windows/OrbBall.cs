using Tarnwick.Art.Altar;
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>A slot's orb in the sky, and how good it is.</summary>
sealed class OrbBall : Button
{
    const float Across = 48, Spill = 30;

    readonly OrbSlot _slot;
    readonly Painting _orb;
    readonly Label _quality = new(Style.BodyLight, Align.Center) { Name = "quality", Plain = true, Pin = new(.5f, 1, 0, 16) };
    (int Kind, bool IsChosen) _look;

    public OrbBall(OrbSlot slot, float size, Action clicked) : base(Surface.None, clicked)
    {
        _slot = slot;
        Name = $"slot {slot.Number + 1}";
        Width = Height = Across * size;
        _orb = new Painting((ink, room) => Paint(ink, room.Width / 2, size), Spill) { Fills = true };
        Add(_orb);
        Add(_quality);
    }

    public void Show(OrbSlot chosen)
    {
        var look = (_slot.IsOpen ? OrbSlot.KindOf(_slot.Quality.Value) : OrbRing.Closed, chosen == _slot);
        if (look != _look) _orb.PaintAnew();
        _look = look;
        _quality.Text = _slot.IsOpen ? $"{_slot.Quality.Value * 10}%" : "";
    }

    void Paint(Ink ink, float middle, float size)
    {
        if (_look.IsChosen) ink.Canvas.DrawCircle(middle, middle, middle + 10, Pens.Stroke(Style.StarLit, 6));
        ink.At(middle, middle, 0, size, () => OrbRing.PaintOrb(ink, _look.Kind));
    }
}
