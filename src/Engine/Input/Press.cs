namespace Tarnwick.Engine;

/// <summary>One press of the mouse from down to up. When it moves far enough, what can be dragged takes it over.</summary>
sealed class Press(Scene scene)
{
    const float DragFrom = 12;

    SKPoint _start, _last;
    bool _dragging, _decided;

    public Node? Held { get; private set; }

    public void Begin(Node? node, SKPoint at)
    {
        if (Held != null) End(at);
        Held = node;
        _start = _last = at;
        _dragging = _decided = false;
        node?.OnPressed(node.FromCanvas(at));
    }

    public void Move(SKPoint at)
    {
        if (Held is null) return;
        if (!_decided && SKPoint.Distance(at, _start) >= DragFrom) Decide(at - _start);
        if (_dragging) Held?.OnDragged(Held.FromCanvas(at), at - _last);
        _last = at;
    }

    public void End(SKPoint at)
    {
        if (Held is not { } node) return;
        Held = null;
        if (_dragging) node.OnDropped(node.FromCanvas(at));
        else node.OnReleased(scene.Input.IsOver(node, at));
    }

    public void Forget(Node node)
    {
        if (Held != node) return;
        Held = null;
        node.OnPressLost();
    }

    void Decide(SKPoint way)
    {
        _decided = true;
        for (var node = Held; node != null; node = node.Parent)
        {
            if (!node.Drags(way)) continue;
            if (node != Held) Held!.OnPressLost();
            Held = node;
            _dragging = true;
            _last = _start;
            return;
        }
    }
}
