/*
 * Animates the glass from a quality of 0 to 10. Show starts the rise of Fill and sets the kind of
 * orb at once, Tremble raises the swell, and OnFrame moves the water on and repaints, so Draw
 * needs only the current fields.
 */
using Tarnwick.Art.Altar;
using Tarnwick.Art.Hand;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The glass of the orb that is being made. Its water sways, and rises with the quality.</summary>
sealed class GlassView : Node, IFilled
{
    const float RiseSeconds = .5f, CalmSeconds = .6f, MostSwell = 2.4f, SwayASecond = 1.5f;

    int _quality;
    float _sway, _swell = 1;

    public GlassView() => Width = Height = 2 * OrbAltar.Glass;

    /// <summary>From 0 to 1.</summary>
    public float Fill { get; set; }

    public void Show(int quality)
    {
        // An unchanged quality returns early, so repeated refreshes don't start the rise again.
        if (quality == _quality) return;
        _quality = quality;
        this.FillTo(quality / (float)OrbSlot.BestQuality, RiseSeconds);
    }

    public void Tremble() => _swell = MostSwell;

    protected override void OnFrame()
    {
        float passed = Scene.Clock.RealDelta;
        _sway += passed * SwayASecond * _swell;
        // The swell falls from 2.4 to 1 in .6 seconds and stops there.
        _swell = Math.Max(1, _swell - passed * (MostSwell - 1) / CalmSeconds);
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var ink = new Ink(canvas) { Line = 3.2f, Relief = 6 };
        ink.At(OrbAltar.Glass, OrbAltar.Glass, 0, 1, () => OrbGlass.Paint(ink, Fill, OrbSlot.KindOf(_quality), _sway, _swell));
    }
}
