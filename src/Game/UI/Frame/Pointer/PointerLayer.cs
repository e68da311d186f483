namespace Tarnwick.Game.UI;

/// <summary>
/// The hand that shows where to press, with a ring that spreads below it. It points down at what lies in the lower half and up
/// at the rest, so that it covers no names. Clicks go through it.
/// </summary>
public sealed class PointerLayer : Node
{
    const float SecondsATap = 1.1f, Widest = 46, Lift = 16;
    const double SecondsBetweenLooks = .15;

    readonly GuideWay _way;
    readonly PointingHand _hand = new() { Width = 74, Height = 84 };
    Node? _target;
    double _looksAt;

    /// <param name="screen">What floats on the fight.</param>
    public PointerLayer(Node screen)
    {
        _way = new(screen);
        Fills = true;
        Add(_hand);
    }

    /// <summary>What the hand rests on.</summary>
    public Node? Target => _target;

    protected override void OnFrame()
    {
        Look();
        _hand.Active = _target != null;
        if (_target is null) return;
        Scene.Settle();
        var at = Goal(_target);
        bool isBelow = at.Y > Size.Height / 2;
        float lift = MathF.Abs(MathF.Sin((float)Scene.Clock.RealTime / SecondsATap * MathF.PI)) * Lift;
        _hand.PointsDown = isBelow;
        (_hand.X, _hand.Y) = isBelow ? (at.X - _hand.Width + 16 - lift * .6f, at.Y - _hand.Height + 8 - lift) : (at.X - 16 + lift * .6f, at.Y - 8 + lift);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_target is null) return;
        var at = Goal(_target);
        float wave = (float)(Scene.Clock.RealTime / SecondsATap % 1);
        canvas.DrawCircle(at, Widest * wave, Pens.Stroke(Style.White.Faded(1 - wave), 7));
        canvas.DrawCircle(at, Widest * wave, Pens.Stroke(Style.Honey.Faded(1 - wave), 4));
    }

    /// <summary>Nobody minds a moment, and so the tree isn't searched in every frame.</summary>
    void Look()
    {
        double now = Scene.Clock.RealTime;
        if (_target is not { IsLive: false } && now < _looksAt) return;
        _looksAt = now + SecondsBetweenLooks;
        _target = _way.Next();
    }

    static SKPoint Goal(Node target)
    {
        var box = target.BoundsOnCanvas;
        return new(box.MidX, box.MidY + box.Height * .12f);
    }
}
