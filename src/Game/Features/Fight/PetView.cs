/*
 * Keeps the pet a fixed distance behind the player and paints it. Follow copies place, walking and
 * strike count, and picks a film only when the saved grade or kind changes. Draw turns these
 * fields and the scene clock into leap, hop and frame; without a film it paints nothing.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The pet at the leader's heels; it leaps forward when it strikes.</summary>
sealed class PetView(Lens lens, FilmShelf films) : Node
{
    const float Behind = 2.8f, Smallness = .62f, LeapSeconds = .4f, LeapTo = 1.9f, HopHeight = 18, HopsPerSecond = 3.2f;

    readonly DB_PlayerGameData _data = DB_PlayerGameData.Ins;
    Film? _film;
    (int Grade, int Kind) _look = (-2, -1);
    /// <summary>
    /// Minus infinity caps leap at 1, where the arc is about zero, so no leap shows before a strike
    /// is noted.
    /// </summary>
    double _leapsSince = double.NegativeInfinity;
    int _strikes;
    float _x, _y;
    bool _isWalking;

    /// <summary>Its picture's name.</summary>
    public string Who { get; private set; } = "";

    public void Follow(Player heroine)
    {
        (_x, _y, _isWalking) = (heroine.x - Behind, heroine.y, heroine.isMoving);
        if (_strikes != heroine.petStrikes) (_strikes, _leapsSince) = (heroine.petStrikes, Scene.Clock.Time);
        var look = (_data.petGrade.Value, _data.petEquip.Value);
        if (_look == look) return;
        _look = look;
        Who = WindowPet.PictureOf(look.Item1, look.Item2);
        _film = Who == "" ? null : EnemyFilms.Of(films, Who, hasAura: false);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_film is null) return;
        float now = (float)Scene.Clock.Time, leap = Math.Min(1, (float)(now - _leapsSince) / LeapSeconds), size = Smallness * lens.Zoom;
        // The arc goes from 0 to 1 and back: .2 s after a strike leap is .5, the peak.
        float arc = MathF.Sin(leap * MathF.PI), x = lens.Across(_x + arc * LeapTo), y = lens.Down(_y) + 6 * lens.Zoom - arc * 70 * lens.Zoom;
        if (_isWalking) y -= MathF.Abs(MathF.Sin(now * HopsPerSecond * MathF.PI)) * HopHeight * lens.Zoom;
        using var stamps = new Stamps(canvas);
        stamps.Put(_film.Get(EnemyFilms.Idle(now + .5f), stamps.Density * size * lens.Focus), x, y, size);
    }
}
