namespace Tarnwick.Engine;

/// <summary>Moves what is longer than its box: by drag with a swing, by wheel, by its bar.</summary>
public abstract class Scroller : Node
{
    /// <summary>Past its ends it follows the finger only so far.</summary>
    const float Stretch = .45f;

    /// <summary>How fast a swing dies, and how fast the ends pull back, each second.</summary>
    const float Friction = 2.8f, Pull = 14, WheelPull = 16;
    const float Slowest = 8, Near = .5f;

    readonly bool _across;
    ScrollBar? _bar;
    float _dragged, _speed;
    float? _goal;
    bool _isHeld;

    protected Scroller(bool across)
    {
        _across = across;
        Solid = true;
        Clips = true;
    }

    /// <summary>How far the content has moved, from 0 to <see cref="Most"/>.</summary>
    public float Position
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Place();
            Repaint();
            Scrolled?.Invoke();
        }
    }

    public event Action? Scrolled;

    public float Most => Math.Max(0, ContentLength - ViewLength);

    /// <summary>What one notch of the wheel moves.</summary>
    public float Notch { get; set; } = 90;

    /// <summary>Shows how far it has moved; it can be dragged too.</summary>
    public Surface? Bar
    {
        set
        {
            _bar?.Destroy();
            _bar = value is null ? null : Add(new ScrollBar(value, _across) { Order = int.MaxValue });
        }
    }

    internal float ViewLength => _across ? Size.Width - Pad.Across : Size.Height - Pad.Down;

    /// <summary>The whole length of what it shows.</summary>
    protected abstract float ContentLength { get; }

    /// <summary>Puts the content where the position says.</summary>
    protected abstract void Place();

    /// <summary>Goes there at once, or as a short ride.</summary>
    public void ScrollTo(float position, bool ride = false)
    {
        _speed = 0;
        position = Math.Clamp(position, 0, Most);
        _goal = ride ? position : null;
        if (!ride) Position = position;
    }

    /// <summary>Moves only as far as it takes to see this stretch of the content.</summary>
    public void Reveal(float start, float length, bool ride = false)
    {
        float to = Math.Min(start, Math.Max(Position, start + length - ViewLength));
        if (to != Position) ScrollTo(to, ride);
    }

    protected internal override bool Drags(SKPoint way)
    {
        if (Most <= 0 || IsAlong(way) != _across) return false;
        _isHeld = true;
        _goal = null;
        _speed = 0;
        return true;
    }

    protected internal override void OnDragged(SKPoint at, SKPoint way)
    {
        float moved = -(_across ? way.X : way.Y);
        _dragged += moved;
        Position += Position < 0 || Position > Most ? moved * Stretch : moved;
    }

    protected internal override void OnDropped(SKPoint at) => _isHeld = false;

    protected internal override bool OnWheel(float notches)
    {
        if (Most <= 0) return false;
        _speed = 0;
        _goal = Math.Clamp((_goal ?? Position) - notches * Notch, 0, Most);
        return true;
    }

    protected internal override void OnFrame()
    {
        float passed = Scene.Clock.RealDelta;
        if (_isHeld) Follow(passed);
        else if (_goal is { } goal) Approach(goal, passed);
        else if (Position < 0 || Position > Most) Approach(Math.Clamp(Position, 0, Most), passed);
        else if (Scene.Input.IsPressed) _speed = 0;
        else if (_speed != 0) Swing(passed);
    }

    protected override void OnHidden()
    {
        _isHeld = false;
        _goal = null;
        _speed = 0;
    }

    protected override void LayOut(SKRect room)
    {
        if (Position > Most) Position = Most;
        Place();
        _bar?.Stand(Size);
    }

    void Follow(float passed)
    {
        _speed += (_dragged / passed - _speed) * .4f;
        _dragged = 0;
    }

    void Approach(float goal, float passed)
    {
        _speed = 0;
        float left = (Position - goal) * MathF.Exp(-passed * (_goal is null ? Pull : WheelPull));
        bool isThere = Math.Abs(left) < Near;
        Position = isThere ? goal : goal + left;
        if (isThere) _goal = null;
    }

    void Swing(float passed)
    {
        Position += _speed * passed;
        _speed *= MathF.Exp(-passed * Friction);
        if (Math.Abs(_speed) < Slowest) _speed = 0;
    }

    static bool IsAlong(SKPoint way) => Math.Abs(way.X) > Math.Abs(way.Y);
}
