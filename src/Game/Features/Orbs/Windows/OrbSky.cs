using Tarnwick.Art.Altar;
using Tarnwick.Art.Boards;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The five slots as orbs in the night sky; one of them is chosen, to tell more about it.</summary>
sealed class OrbSky : RoundedView
{
    /// <summary>How far the light is above the middle, and the sky's middle below the light.</summary>
    const float Up = 34, SkyBelow = 68;

    const float Zoom = 1.1f;

    readonly OrbBall[] _balls;

    public OrbSky(Action<OrbSlot> chosen)
    {
        _balls = [.. OrbSlot.All.Select(slot => new OrbBall(slot, Zoom * OrbRing.Places[slot.Number].Size, () => chosen(slot)) { Pin = PinOf(slot.Number) })];
        var sky = new IconView(BoardPictures.Name(WorldGrowth.Orbs.Name, 0, isSmall: false), 0)
        {
            Width = BoardPictures.Size.Width * Zoom,
            Height = BoardPictures.Size.Height * Zoom,
            Pin = new(.5f, .5f, 0, SkyBelow * Zoom - Up),
            GoesOn = true,
        };
        Content = [sky, .. _balls];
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
