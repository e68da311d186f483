using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Away;

/// <summary>Burning logs. The middle of the lower edge is where they lie.</summary>
sealed class CampFire : Node
{
    const float Wide = 90, Tall = 100, Light = 110, BeatSeconds = .5f;

    static readonly SKColor
        Glow = Colors.Hex(0xFFB347, 190), Log = Colors.Hex(0x9A5B3A), UpperLog = Colors.Hex(0xB5713F), Flame = Colors.Hex(0xFF7A3C), Heart = Colors.Hex(0xFFE27A);

    readonly Painting _flame = new(PaintFlame, 4) { Fills = true, Pivot = new(.5f, .85f) };

    public CampFire()
    {
        (Width, Height) = (Wide, Tall);
        Content = [new Painting(PaintWood, Light) { Fills = true }, _flame];
    }

    protected override void OnFrame()
    {
        float beat = (float)(Scene.Clock.RealTime / BeatSeconds % 1000) * MathF.Tau;
        _flame.ScaleY = 1 + .05f * MathF.Sin(beat) + .04f * MathF.Sin(beat * .37f);
        _flame.Rotation = 2.5f * MathF.Sin(beat * .53f);
    }

    static void PaintWood(Ink ink, SKSize size) => ink.At(size.Width / 2, size.Height - 18, 0, 1.1f, () =>
    {
        ink.Glow(0, -20, Light, Glow);
        ink.Taper(Log, (-34, 10, 7), (30, -2, 7));
        ink.Taper(UpperLog, (34, 10, 7), (-30, -2, 7));
    });

    static void PaintFlame(Ink ink, SKSize size) => ink.At(size.Width / 2, size.Height - 18, 0, 1.1f, () =>
    {
        ink.Shape("M0,-62 C10,-40 30,-28 24,-4 C20,10 -20,10 -24,-4 C-28,-24 -12,-30 -12,-44 C-6,-40 -4,-46 0,-62Z", Flame);
        ink.Patch("M1,-34 C6,-22 16,-16 12,-2 C8,6 -10,6 -12,-2 C-14,-14 -4,-18 1,-34Z", Heart);
    });
}
