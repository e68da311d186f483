namespace Tarnwick.Engine;

/// <summary>Where a node stands in a plain parent: the same share of both boxes meets, moved by an offset.</summary>
public readonly record struct Pin(float Across, float Down, float X = 0, float Y = 0)
{
    public static readonly Pin Middle = new(.5f, .5f);
}

/// <summary>Space inside a node's edges.</summary>
public readonly record struct Pad(float Left, float Top, float Right, float Bottom)
{
    public Pad(float all) : this(all, all, all, all) { }
    public Pad(float across, float down) : this(across, down, across, down) { }

    public float Across => Left + Right;
    public float Down => Top + Bottom;
}

// The box: how large a node wants to be, and the layout of its kids.
public partial class Node
{
    SKSize _measured, _measuredFor = new(-1, -1);
    bool _layoutIsOld = true, _layoutIsPlanned;

    /// <summary>The wanted size; NaN is as large as the content.</summary>
    public float Width { get; set => Want(ref field, value); } = float.NaN;
    public float Height { get; set => Want(ref field, value); } = float.NaN;

    /// <summary>Its share of the room that a row or column has left.</summary>
    public float Grow { get; set => Want(ref field, value); }

    public Pad Pad { get; set { field = value; Relayout(); } }

    /// <summary>In a plain parent: where it stands. Without, it stands at X, Y.</summary>
    public Pin? Pin { get; set { field = value; Parent?.Relayout(); } }

    /// <summary>In a plain parent: takes all its room.</summary>
    public bool Fills { get; init; }

    /// <summary>The size that the layout gave.</summary>
    public SKSize Size { get; private set; }
    public SKRect Bounds => new(0, 0, Size.Width, Size.Height);

    public SKSize Measure(SKSize room)
    {
        if (!float.IsNaN(Width) && !float.IsNaN(Height)) return new(Width, Height);
        if (_measuredFor == room) return _measured;
        var inner = new SKSize(float.IsNaN(Width) ? room.Width : Width, float.IsNaN(Height) ? room.Height : Height);
        var natural = MeasureContent(new(inner.Width - Pad.Across, inner.Height - Pad.Down));
        _measuredFor = room;
        return _measured = new(
            float.IsNaN(Width) ? natural.Width + Pad.Across : Width,
            float.IsNaN(Height) ? natural.Height + Pad.Down : Height);
    }

    /// <summary>Puts the node into a box of its parent. Only layouts call this.</summary>
    public void Arrange(float x, float y, float width, float height)
    {
        X = x;
        Y = y;
        Resize(width, height);
    }

    /// <summary>Something changed that others' places may depend on.</summary>
    public void Relayout()
    {
        var node = this;
        while (true)
        {
            node._measuredFor = new(-1, -1);
            node._layoutIsOld = true;
            bool keepsItsSize = !float.IsNaN(node.Width) && !float.IsNaN(node.Height);
            if (keepsItsSize || node.Parent is null) break;
            node = node.Parent;
        }
        node.ScheduleLayout();
    }

    /// <summary>The size of the content without the padding.</summary>
    protected virtual SKSize MeasureContent(SKSize room)
    {
        float width = 0, height = 0;
        foreach (var kid in _kids)
        {
            if (!kid.Active || kid.Fills) continue;
            var size = kid.Measure(room);
            width = Math.Max(width, size.Width);
            height = Math.Max(height, size.Height);
        }
        return new(width, height);
    }

    /// <summary>Gives each kid its box; <paramref name="room"/> is what the padding leaves.</summary>
    protected virtual void LayOut(SKRect room)
    {
        foreach (var kid in _kids)
        {
            if (!kid.Active) continue;
            if (kid.Fills) kid.Arrange(room.Left, room.Top, room.Width, room.Height);
            else if (kid.Pin is { } pin)
            {
                var size = kid.Measure(room.Size);
                float left = room.Left + (room.Width - size.Width) * pin.Across + pin.X;
                float top = room.Top + (room.Height - size.Height) * pin.Down + pin.Y;
                kid.Arrange(left, top, size.Width, size.Height);
            }
            else Stand(kid, room);
        }
    }

    /// <summary>A kid that neither fills the room nor is pinned stays where it is, as large as it wants to be.</summary>
    protected virtual void Stand(Node kid, SKRect room)
    {
        var size = kid.Measure(room.Size);
        kid.Resize(size.Width, size.Height);
    }

    protected virtual void OnResized() { }

    internal void SettleLayout()
    {
        _layoutIsPlanned = false;
        if (!_layoutIsOld || !IsLive) return;
        if (Parent is null) Resize(Scene.View.Width, Scene.View.Height);
        else
        {
            // what a parent has given stays: a grid makes its cells larger than they wish
            var size = Size.IsEmpty ? Measure(Parent.Size) : Size;
            Resize(size.Width, size.Height);
        }
    }

    void Resize(float width, float height)
    {
        bool changed = width != Size.Width || height != Size.Height;
        if (!changed && !_layoutIsOld) return;
        Size = new(width, height);
        _layoutIsOld = false;
        LayOut(new(Pad.Left, Pad.Top, width - Pad.Right, height - Pad.Bottom));
        if (changed) OnResized();
        Repaint();
    }

    void ScheduleLayout()
    {
        if (_layoutIsPlanned || !_layoutIsOld || !IsLive) return;
        _layoutIsPlanned = true;
        _scene!.LayOutLater(this);
    }

    void Want(ref float wanted, float value)
    {
        if (wanted.Equals(value)) return;
        wanted = value;
        Relayout();
        Parent?.Relayout();
    }
}
