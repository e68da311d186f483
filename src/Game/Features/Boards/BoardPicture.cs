using Tarnwick.Art.Boards;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>A board's night sky in a frame. A star that has just been lit spreads its light, and the next one breathes.</summary>
sealed class BoardPicture : RoundedView
{
    const float Spread = .6f, Breath = 1.6f, RingSize = 44;

    readonly string _board;
    readonly float _scale, _up;
    readonly bool _isSmall;
    readonly IconView _old, _now;
    readonly Painting _ring = new(static (ink, size) => ink.Canvas.DrawCircle(size.Width / 2, size.Height / 2, size.Width / 2 - 4, Pens.Stroke(Style.StarLit, 3))) { Width = RingSize, Height = RingSize, Active = false };
    int _lit = -1;

    /// <param name="scale">Of the figure, which is 672 wide and 280 high.</param>
    /// <param name="top">Room above it.</param>
    public BoardPicture(string board, float scale, float top, float radius, bool isSmall = false) : base(radius)
    {
        (_board, _scale, _isSmall) = (board, scale, isSmall);
        _up = top + BoardPictures.Above * -scale;
        TakesClicks = false;
        (_old, _now) = (MakeSky(), MakeSky());
        Content = [_old, _now, _ring];
    }

    /// <summary>Multiplied into it where it doesn't work.</summary>
    public SKColor Shade { set => _old.Color = _now.Color = value; }

    /// <param name="waits">The next star can be lit.</param>
    public void Show(int lit, bool waits = false)
    {
        ShowRing(lit, waits);
        if (lit == _lit) return;
        bool isNew = _lit >= 0 && lit > _lit && IsLive;
        _old.Picture = isNew ? _now.Picture : "";
        _now.Picture = BoardPictures.Name(_board, lit, _isSmall);
        _lit = lit;
        if (!isNew) return;
        _now.Alpha = 0;
        _now.FadeTo(1, Spread, Ease.Linear);
    }

    protected override void OnFrame()
    {
        if (_ring.Active) _ring.Alpha = .55f + .45f * MathF.Sin((float)(Scene.Clock.RealTime % Breath) / Breath * MathF.Tau);
    }

    void ShowRing(int lit, bool waits)
    {
        _ring.Active = waits;
        if (!waits) return;
        var at = BoardPictures.PlaceOf(_board, lit);
        _ring.Pin = new(.5f, 0, at.X * _scale, _up + (BoardPictures.Size.Height / 2 + at.Y) * _scale - RingSize / 2);
    }

    IconView MakeSky() => new("", 0) { Width = BoardPictures.Size.Width * _scale, Height = BoardPictures.Size.Height * _scale, Pin = new(.5f, 0, 0, _up) };
}
