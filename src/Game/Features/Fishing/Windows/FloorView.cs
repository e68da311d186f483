/*
 * Paints the floor of one water as scenery, beginning with water 0 and painting anew only when
 * Show names another.
 */
using Tarnwick.Art.Waters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The ground of a water, where its fish are at home.</summary>
sealed class FloorView : Scenery
{
    int _water;

    protected override string Subject => $"floor{_water}";

    public void Show(int water)
    {
        if (_water == water) return;
        _water = water;
        PaintAnew();
    }

    protected override Action<SKCanvas> Painter(SKSize size)
    {
        // A local copy, so a later Show cannot change the water of a painter already handed out.
        int water = _water;
        return canvas => SeaFloor.Paint(water, canvas, size);
    }

    protected override void Sketch(SKCanvas canvas) => canvas.DrawRect(Bounds, Pens.Fill(Style.Plum));
}
