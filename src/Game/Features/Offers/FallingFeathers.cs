using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>A few feathers that fall slowly, past the edges of their place too.</summary>
sealed class FallingFeathers : Node
{
    const int Feathers = 6;
    const float Long = 56, Wide = 24, FallSeconds = 14, SwaySeconds = 4.2f, Sway = 34, Turn = 38, FadeShare = .12f;

    /// <summary>Where each of them falls, as a share of the width: some begin beside the frame.</summary>
    static readonly float[] Lanes = [-.2f, .1f, .84f, -.12f, .62f, .3f];

    readonly Painting[] _feathers = [.. Enumerable.Range(0, Feathers).Select(static _ => new Painting(Paint, 6) { Width = Wide, Height = Long })];

    public FallingFeathers() => Content = _feathers;

    protected override void OnFrame()
    {
        float now = (float)(Scene.Clock.RealTime % (FallSeconds * SwaySeconds * 10));
        for (int i = 0; i < Feathers; i++)
        {
            float way = (now / FallSeconds + (float)i / Feathers) % 1, swing = MathF.Sin(now / SwaySeconds * MathF.Tau + i * 1.9f);
            var feather = _feathers[i];
            feather.ShiftX = Lanes[i] * Size.Width + swing * Sway;
            feather.ShiftY = way * (Size.Height - Long);
            feather.Rotation = 30 + i * 61 + swing * Turn;
            feather.Alpha = Math.Clamp(Math.Min(way, 1 - way) / FadeShare, 0, 1);
        }
    }

    static void Paint(Ink ink, SKSize size)
    {
        ink.Shape("M12,54 C-2,40 0,14 13,2 C25,14 24,40 12,54Z", Style.White);
        ink.Stroke("M12,54 C13,38 13,24 13,10", Style.Plum.WithAlpha(120), 2);
    }
}
