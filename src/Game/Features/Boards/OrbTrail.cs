using Tarnwick.Art.Altar;
using Tarnwick.Game.Features.Orbs;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>The player's orbs on their way around the light, as the card of the orbs shows them.</summary>
sealed class OrbTrail : Node
{
    /// <summary>Their way runs around a light that is so far above the middle of its picture.</summary>
    const float Up = 8;

    const float OrbSize = 64;

    readonly IconView[] _orbs;

    public OrbTrail(float scale, float raised)
    {
        TakesClicks = false;
        _orbs = [.. OrbRing.Places.Select(Orb)];
        Content = _orbs;

        IconView Orb((float X, float Y, float Size) place) => new("", OrbSize * place.Size * scale)
        {
            Pin = new(.5f, .5f, place.X * scale, (place.Y - Up) * scale - raised),
        };
    }

    public void Show()
    {
        foreach (var slot in OrbSlot.All) _orbs[slot.Number].Picture = slot.Picture;
    }
}
