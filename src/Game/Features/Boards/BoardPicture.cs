using Tarnwick.Art.Boards;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>A board's night sky in a frame. A star that has just been lit spreads its light.</summary>
sealed class BoardPicture : RoundedView
{
    const float Spread = .6f;

    readonly string _board;
    readonly float _scale, _down;
    readonly bool _isSmall;
    readonly IconView _old, _now;
    int _lit = -1;

    /// <param name="scale">Of the figure, which is 672 wide and 280 high.</param>
    /// <param name="raised">How far its middle is above the frame's, so that there is room for words below it.</param>
    public BoardPicture(string board, float scale, float raised, float radius, bool isSmall = false) : base(radius)
    {
        (_board, _scale, _isSmall) = (board, scale, isSmall);
        _down = BoardPictures.MiddleBelow * scale - raised;
        TakesClicks = false;
        (_old, _now) = (MakeSky(), MakeSky());
        Content = [_old, _now];
    }

    /// <summary>Multiplied into it where it doesn't work.</summary>
    public SKColor Shade { set => _old.Color = _now.Color = value; }

    /// <summary>Seconds until the light of a new star begins to spread.</summary>
    public float LightAfter { get; init; }

    public void Show(int lit)
    {
        if (lit == _lit) return;
        bool isNew = _lit >= 0 && lit > _lit && IsLive;
        _old.Picture = isNew ? _now.Picture : "";
        _now.Picture = BoardPictures.Name(_board, lit, _isSmall);
        _lit = lit;
        if (!isNew) return;
        _now.Alpha = 0;
        _now.FadeTo(1, Spread, Ease.Linear).After(LightAfter);
    }

    /// <summary>Where a star stands in the frame.</summary>
    public SKPoint PlaceOf(int star)
    {
        var at = BoardPictures.PlaceOf(_board, star);
        return new(Size.Width / 2 + at.X * _scale, Size.Height / 2 + _down + at.Y * _scale);
    }

    IconView MakeSky() => new("", 0)
    {
        Width = BoardPictures.Size.Width * _scale,
        Height = BoardPictures.Size.Height * _scale,
        Pin = new(.5f, .5f, 0, _down),
        GoesOn = true,
    };
}
