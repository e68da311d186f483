/*
 * Shows the water at the shore in layers: a far picture with the jetty, a beam of light and a few
 * drifting things. Show changes the water and has the layers painted anew, while OnFrame merely
 * shifts and fades them, so movement needs no new painting.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Waters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The water where she fishes, its jetty, and what drifts there. Nobody has come yet.</summary>
sealed class WaterView : Node
{
    const float LanternSeconds = 25, BobSeconds = 4.8f, JettyX = -18, JettyY = 516, BeamSeconds = 9;

    static readonly (float X, float Y, float Size)[] Drifting = [(520, 372, .5f), (612, 356, .36f), (1122, 388, .56f), (1190, 446, .8f), (668, 392, .6f)];

    readonly Far _far = new() { Fills = true };
    readonly Painting[] _drifting;
    readonly Painting _beam = new Painting(static (ink, _) => ink.Patch("M282,46 L0,0 L0,64Z", Style.StarLit.Lit(.6f).WithAlpha(60))) { Width = 282, Height = 64 }.Placed(980, 150);
    /// <summary>
    /// No water yet; -1 lets the first Show through even for water 0.
    /// </summary>
    int _water = -1;

    public WaterView()
    {
        Fills = true;
        // These painters read _water when they run, so the field must be set before PaintAnew is
        // called.
        _drifting = [.. Drifting.Select(place =>
            new Painting((ink, _) => ink.At(0, 0, 0, place.Size, () => Waters.PaintDrifting(_water, ink)), 90).Placed(place.X, place.Y).Sized(1, 1))];
        Content = [_far, _beam, .. _drifting];
    }

    public void Show(int water)
    {
        if (_water == water) return;
        _water = water;
        _far.Show(water);
        // Only the second water, index 1, has the beam.
        _beam.Active = water == 1;
        foreach (var thing in _drifting) thing.PaintAnew();
    }

    protected override void OnFrame()
    {
        float time = (float)Scene.Clock.RealTime;
        for (int i = 0; i < _drifting.Length; i++)
        {
            // The index shifts the phase, so the things do not sway in step: up to 16 sideways in
            // 25 seconds and 2 up and down in 4.8.
            _drifting[i].ShiftX = 16 * MathF.Sin(time * MathF.Tau / LanternSeconds + i);
            _drifting[i].ShiftY = 2 * MathF.Sin(time * MathF.Tau / BobSeconds + 2 * i);
        }
        // The negative half of the cosine is cut off, so in every 9 seconds the beam swells and
        // fades for 4.5 and is dark for 4.5.
        _beam.Alpha = Math.Max(0, MathF.Cos(time * MathF.Tau / BeamSeconds));
    }

    sealed class Far : Scenery
    {
        int _water;

        protected override string Subject => $"water{_water}";

        public void Show(int water)
        {
            _water = water;
            PaintAnew();
        }

        protected override Action<SKCanvas> Painter(SKSize size)
        {
            // Kept in a local so that the returned painter holds to its water if the field changes
            // before it runs.
            int water = _water;
            return canvas =>
            {
                Waters.Paint(water, canvas, size);
                var ink = new Ink(canvas) { Line = 3.6f, Relief = 6 };
                // The jetty is painted after the water and into the same picture, so it lies on
                // top.
                ink.At(JettyX, JettyY, 0, 1, () => Jetty.Paint(ink));
            };
        }

        protected override void Sketch(SKCanvas canvas) => canvas.DrawRect(Bounds, Pens.Fill(Style.Plum));
    }
}
