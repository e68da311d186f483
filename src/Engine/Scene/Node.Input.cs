namespace Tarnwick.Engine;

// Input: what a node may answer to. Points are in its own units.
public partial class Node
{
    /// <summary>Clicks and hovering end here. What isn't solid lets them through to what lies behind.</summary>
    public bool Solid { get; init; }

    /// <summary>False lets clicks through it and all it holds: it is on its way out.</summary>
    public bool TakesClicks { get; set; } = true;

    /// <summary>Makes what explains it while the mouse rests on it.</summary>
    public Func<Node>? Tip { get; set; }

    /// <summary>Takes text and keys while it has the focus.</summary>
    protected internal virtual bool TakesFocus => false;

    /// <summary>Fights run on game time, windows on real time. Everything below a node follows it.</summary>
    public bool OnGameTime => RunsOnGameTime ?? Parent?.OnGameTime ?? false;
    public bool? RunsOnGameTime { get; init; }

    protected internal virtual void OnPressed(SKPoint at) { }
    protected internal virtual void OnReleased(bool inside) { }

    /// <summary>Another node took the press over, or the node went away.</summary>
    protected internal virtual void OnPressLost() { }
    protected internal virtual void OnHovered(bool on) { }

    /// <summary>Asked when a press inside it begins to move: true takes the press over.</summary>
    protected internal virtual bool Drags(SKPoint way) => false;
    protected internal virtual void OnDragged(SKPoint at, SKPoint way) { }
    protected internal virtual void OnDropped(SKPoint at) { }

    /// <summary>False hands the wheel on to what holds this node.</summary>
    protected internal virtual bool OnWheel(float notches) => false;

    protected internal virtual void OnFocused(bool on) { }
    protected internal virtual void OnText(string text) { }
    protected internal virtual void OnComposing(string unfinished) { }

    /// <summary>False hands the key on to what holds this node, and at last to the game.</summary>
    protected internal virtual bool OnKey(KeyPress key) => false;

    protected virtual bool Covers(SKPoint point) => Bounds.Contains(point.X, point.Y);

    /// <summary>The topmost solid node at a point of its parent.</summary>
    /// <param name="forTip">What explains itself counts too, though clicks go through it.</param>
    internal Node? HitTest(SKPoint inParent, bool forTip = false)
    {
        if (!Active || !TakesClicks || Alpha <= Invisible || !Transform.TryInvert(out var toOwn)) return null;
        var point = toOwn.MapPoint(inParent);
        if (Clips && !Bounds.Contains(point.X, point.Y)) return null;
        for (int i = _kids.Count - 1; i >= 0; i--)
            if (_kids[i].HitTest(point, forTip) is { } hit) return hit;
        return (Solid || forTip && Tip != null) && Covers(point) ? this : null;
    }

    internal SKPoint FromCanvas(SKPoint point) => ToCanvas.TryInvert(out var toOwn) ? toOwn.MapPoint(point) : point;
}
