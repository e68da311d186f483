namespace Tarnwick.Engine;

/// <summary>Pages side by side; it comes to rest on whole ones.</summary>
public sealed class Pager : Scroller
{
    /// <summary>A last movement longer than this turns the page, however short the way was.</summary>
    const float Flick = 18;

    float _lastMove;
    int _before;

    public Pager() : base(across: true) { }

    public event Action? PageChanged;

    public int Page { get; private set; }
    public int Count => Kids.Count(IsPage);
    public bool HasNext => Page < Count - 1;
    public bool HasPrevious => Page > 0;

    public void Next() => TurnTo(Page + 1);
    public void Previous() => TurnTo(Page - 1);

    public void TurnTo(int page, bool ride = true)
    {
        page = Math.Clamp(page, 0, Math.Max(0, Count - 1));
        ScrollTo(page * ViewLength, ride);
        if (page == Page) return;
        Page = page;
        PageChanged?.Invoke();
    }

    protected override float ContentLength => Count * ViewLength;

    protected internal override bool Drags(SKPoint way)
    {
        _before = Page;
        return base.Drags(way);
    }

    protected internal override void OnDragged(SKPoint at, SKPoint way)
    {
        _lastMove = way.X;
        base.OnDragged(at, way);
    }

    protected internal override void OnDropped(SKPoint at)
    {
        base.OnDropped(at);
        int nearest = (int)MathF.Round(Position / ViewLength);
        if (nearest == _before && Math.Abs(_lastMove) > Flick) nearest -= Math.Sign(_lastMove);
        TurnTo(nearest);
    }

    protected internal override bool OnWheel(float notches)
    {
        if (Count < 2) return false;
        TurnTo(Page - Math.Sign(notches));
        return true;
    }

    protected override void LayOut(SKRect room)
    {
        float x = 0;
        foreach (var page in Kids)
        {
            if (!IsPage(page)) continue;
            page.Arrange(room.Left + x, room.Top, room.Width, room.Height);
            x += room.Width;
        }
        base.LayOut(room);
    }

    protected override void OnResized() => ScrollTo(Page * ViewLength);

    protected override void Place()
    {
        float x = Pad.Left - Position;
        foreach (var page in Kids)
        {
            if (!IsPage(page)) continue;
            page.X = x;
            x += ViewLength;
        }
    }

    static bool IsPage(Node kid) => kid.Active && kid is not ScrollBar;
}
