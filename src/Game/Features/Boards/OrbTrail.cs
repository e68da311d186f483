using Tarnwick.Art.Altar;
using Tarnwick.Game.Features.Orbs;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>The player's orbs on their way around the light, as the card of the orbs shows them.</summary>
sealed class OrbTrail : Node
{
    const float Middle = 132, OrbSize = 64;

    readonly IconView[] _orbs;

    public OrbTrail(float scale, float top)
    {
        TakesClicks = false;
        _orbs = [.. OrbRing.Places.Select(Orb)];
        Content = _orbs;

        IconView Orb((float X, float Y, float Size) place) => new("", OrbSize * place.Size * scale)
        {
            Pin = new(.5f, 0, place.X * scale, top + (Middle + place.Y - OrbSize * place.Size / 2) * scale),
        };
    }

    public void Show()
    {
        foreach (var slot in OrbSlot.All) _orbs[slot.Number].Picture = slot.Picture;
    }
}
