/*
 * A button for one slot that shows its orb or a lock, its quality and a ring while it is chosen.
 * The slot is fixed at construction; Show reads its present state and compares it with the chosen
 * one.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>A slot's orb in the sky, and how good it is.</summary>
sealed class OrbBall : Button
{
    /// <summary>An orb fills this much of its icon.</summary>
    const float Across = 48, Icon = 64;

    readonly OrbSlot _slot;
    readonly IconView _orb;
    readonly Painting _ring = new(PaintRing, 16) { Fills = true };
    readonly Label _quality = new(Style.BodyLight, Align.Center) { Name = "quality", Plain = true, Pin = new(.5f, 1, 0, 16) };

    public OrbBall(OrbSlot slot, float size, Action clicked) : base(Surface.None, clicked)
    {
        _slot = slot;
        Name = $"slot {slot.Number + 1}";
        // The button is smaller than its icon: at size 1 it is 48 across and the icon 64, centred
        // over it.
        Width = Height = Across * size;
        _orb = new IconView("", Icon * size).Pinned(.5f, .5f);
        Content = [_ring, _orb, _quality];
    }

    public void Show(OrbSlot chosen)
    {
        _ring.Active = chosen == _slot;
        _orb.Picture = _slot.Picture;
        // Quality runs from 0 to 10, so 7 reads 70%; a closed slot shows no number.
        _quality.Text = _slot.IsOpen ? $"{_slot.Quality.Value * 10}%" : "";
    }

    static void PaintRing(Ink ink, SKSize size)
    {
        float middle = size.Width / 2;
        ink.Canvas.DrawCircle(middle, size.Height / 2, middle + 10, Pens.Stroke(Style.StarLit, 6));
    }
}
