using Tarnwick.Art.Altar;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The orb in the making: glass that fills, held between the steps of the sun and those of the moon.</summary>
sealed class OrbStage : RoundedView
{
    /// <summary>The ring's middle, from the middle of the upper edge.</summary>
    const float Down = 276;

    readonly GlassView _glass = new() { Pin = new(.5f, 0, 0, Down - OrbAltar.Glass) };
    readonly Label _quality = new Label(Style.DisplayLight with { Size = 46, Color = Style.StarLit }, Align.Center) { Name = "quality", Plain = true }.Pinned(.5f, 0, 0, 480);
    readonly Way _sun = new(true), _moon = new(false);

    public OrbStage() => Content =
    [
        new Painting(static (ink, size) => OrbAltar.Paint(ink, size, new(size.Width / 2, Down))) { Fills = true },
        _sun.Light, _moon.Light, _glass, .. _sun.Places, .. _moon.Places, _quality,
    ];

    public void Show(OrbMaking making)
    {
        _sun.Show(making, making.Sun);
        _moon.Show(making, making.Moon);
        _glass.Show(making.Quality);
        _quality.Text = $"{making.Quality * 10}%";
    }

    /// <summary>What came of a try; the steps are shown already.</summary>
    public void React(OrbMaking making, OrbSide side, bool succeeded)
    {
        var way = side == making.Sun ? _sun : _moon;
        if (succeeded) way.Places[side.Steps.Value - 1].Pop();
        else way.Places[side.Steps.Value].Fail();
        _glass.Tremble();
        if (succeeded && making.Quality % 2 == 0) FilmBurst.Play(_glass, "Gear/Awaken", .8f);
    }

    /// <summary>One side with its five places and the light that joins them.</summary>
    sealed class Way(bool isSun)
    {
        public RingLight Light { get; } = new(isSun) { Width = 0, Height = 0, Pin = new(.5f, 0, 0, Down) };
        public GemPlace[] Places { get; } = [.. Enumerable.Range(0, OrbSide.MostSteps).Select(step => new GemPlace(isSun, step) { Pin = PinOf(isSun, step) })];

        public void Show(OrbMaking making, OrbSide side)
        {
            int steps = side.Steps.Value;
            Light.RunTo(steps);
            for (int step = 0; step < Places.Length; step++) Places[step].Show(step < steps, step == steps && making.Slot != null, making.ChanceAt(step), making.IsDoubled);
        }

        static Pin PinOf(bool isSun, int step)
        {
            var at = OrbAltar.Socket(isSun, step);
            return new(.5f, 0, at.X, Down + at.Y);
        }
    }
}
