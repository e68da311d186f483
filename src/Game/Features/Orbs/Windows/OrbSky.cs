using Tarnwick.Art.Altar;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The five slots as orbs in the night sky; one of them is chosen, to tell more about it.</summary>
sealed class OrbSky : RoundedView
{
    /// <summary>How far the light is above the middle.</summary>
    const float Up = 34;

    const float Zoom = 1.1f;

    readonly OrbBall[] _balls;

    public OrbSky(Action<OrbSlot> chosen)
    {
        _balls = [.. OrbSlot.All.Select(slot => new OrbBall(slot, Zoom * OrbRing.Places[slot.Number].Size, () => chosen(slot)) { Pin = PinOf(slot.Number) })];
        Content =
        [
            new Painting(static (ink, size) => OrbRing.PaintSky(ink.Canvas, size)) { Fills = true },
            new Painting(static (ink, size) => ink.At(size.Width / 2, size.Height / 2 - Up, 0, Zoom, () => OrbRing.PaintWay(ink))) { Fills = true },
            .. _balls,
        ];
    }

    public void Show(OrbSlot chosen)
    {
        foreach (var ball in _balls) ball.Show(chosen);
    }

    static Pin PinOf(int number)
    {
        var (x, y, _) = OrbRing.Places[number];
        return new(.5f, .5f, x * Zoom, y * Zoom - Up);
    }
}
