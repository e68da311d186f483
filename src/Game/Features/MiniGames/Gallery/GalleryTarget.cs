namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A bat with a board, or a friend on a balloon, who mustn't be hit. It wanders about the field.</summary>
public sealed class GalleryTarget
{
    /// <summary>How far around its middle a shot hits.</summary>
    public const float Radius = 75;

    const float UnitsASecond = 2, FallSeconds = .5f;
    const float FirstRest = .3f, ShortestWay = .3f, LongestWay = 1;

    float _onThisWay, _wayLength = FirstRest, _falling;
    SKPoint _way;

    /// <summary>In the field's own units; a unit of the fight is <see cref="GalleryRound.Unit"/> of them.</summary>
    public SKPoint At { get; private set; }

    public bool IsFriend { get; private set; }

    /// <summary>Still there, if only to fall.</summary>
    public bool IsUp { get; private set; }

    public bool CanBeHit => IsUp && _falling == 0;

    /// <summary>It looks to the left.</summary>
    public bool LooksLeft => _way.X < 0;

    public int Points { get; private set; }

    public void Rise(SKPoint at, bool isFriend, int points) =>
        (At, IsFriend, Points, IsUp, _falling) = (at, isFriend, points, true, 0);

    public void Fall() => _falling = IsFriend ? MiniGameRound.Step : FallSeconds;

    public void Vanish() => IsUp = false;

    public void Advance(Random dice)
    {
        if (!IsUp) return;
        if (_falling > 0)
        {
            _falling = Math.Max(0, _falling - MiniGameRound.Step);
            if (_falling < MiniGameRound.Step / 2) Vanish();
            return;
        }
        Wander(dice);
    }

    void Wander(Random dice)
    {
        _onThisWay += MiniGameRound.Step;
        if (_onThisWay > _wayLength)
        {
            _onThisWay = 0;
            _wayLength = ShortestWay + (LongestWay - ShortestWay) * dice.NextSingle();
            _way = new(dice.NextSingle() * 2 - 1, dice.NextSingle() * 2 - 1);
            _way = _way.Length > 0 ? new(_way.X / _way.Length, _way.Y / _way.Length) : default;
        }
        const float step = UnitsASecond * GalleryRound.Unit * MiniGameRound.Step;
        var field = GalleryRound.Field;
        At = new(Math.Clamp(At.X + _way.X * step, field.Left, field.Right), Math.Clamp(At.Y + _way.Y * step, field.Top, field.Bottom));
    }
}
