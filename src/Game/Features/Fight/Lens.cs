namespace Tarnwick.Game.Features.Fight;

/// <summary>
/// From battle units, y upwards, to the canvas. The leader walks at a fifth of the room that windows leave; what belongs
/// to the fight shrinks with that room towards the road's left end.
/// </summary>
sealed class Lens
{
    /// <summary>Canvas units a battle unit, and how far ahead of the leader the view's middle lies.</summary>
    public const float Unit = 88.6f, Ahead = 6.5f;

    /// <summary>From the canvas's lower edge to the middle of the road.</summary>
    const float RoadAbove = 296;

    /// <summary>The road's height in battle units.</summary>
    const float RoadAt = -1.582f;

    const float LeaderAt = .2f;

    /// <summary>A raid's boss needs more room than the rules give it, and has all its bodies in one.</summary>
    const float BossAside = 13.6f, BodiesCloser = .5f;

    float _middle;

    /// <summary>The battle's x in the middle of the view.</summary>
    public float X { get; private set; }

    /// <summary>Canvas units of everything that has the size of the fight, such as a figure of 360 units.</summary>
    public float Zoom { get; private set; } = 1;

    /// <summary>The zoom that a change is on its way to. Images are made for it only, and scaled until then.</summary>
    public float SettledZoom { get; private set; } = 1;

    /// <summary>The zoom at which a raid's boss is met. Nobody sees it before.</summary>
    public float BossZoom { get; set; } = 1;

    /// <summary>What the size of an image is multiplied with when it is asked for.</summary>
    public float Focus => SettledZoom / Zoom;

    public float Road { get; private set; }
    public SKSize Room { get; private set; }

    /// <summary>The battle's x of a raid's boss, while there is one.</summary>
    public float? Boss { get; set; }

    /// <summary>How far the picture is shaken aside.</summary>
    public SKPoint Shaken { get; set; }

    /// <param name="beside">The part of the width that side windows leave.</param>
    /// <param name="away">How much smaller all looks from further away.</param>
    /// <param name="settled">The zoom at the end of a change.</param>
    public void Aim(SKSize room, float x, float beside, float away, float settled)
    {
        (Room, X, Zoom, SettledZoom) = (room, x, beside * away, settled);
        Road = room.Height - RoadAbove;
        _middle = (LeaderAt * room.Width + Ahead * Unit) * beside;
    }

    public float Across(float x) => _middle + (x - X) * Unit * Zoom + Shaken.X;

    /// <summary>Where an enemy and the hits on it show, in battle units.</summary>
    public float Foe(float x) => Boss is { } front ? front + BossAside + (x - front) * BodiesCloser : x;

    public float Down(float y) => Road - (y - RoadAt) * Unit * Zoom + Shaken.Y;

    public SKPoint Place(float x, float y) => new(Across(x), Down(y));

    /// <summary>A height given for the canvas of 1920 by 1080, where it shrinks to with the fight.</summary>
    public float Height(float y) => Road + (y - Engine.View.LeastHeight + RoadAbove) * Zoom + Shaken.Y;

    public bool Sees(float x, float reach = 260) => Across(x) is var at && at > -reach * Zoom && at < Room.Width + reach * Zoom;
}
