namespace Tarnwick.Engine;

/// <summary>Shows one node that may be longer than the view.</summary>
public sealed class ScrollView : Scroller
{
    readonly Node _sheet;
    readonly bool _across;
    float _length;

    public ScrollView(Node sheet, bool across = false) : base(across)
    {
        _across = across;
        _sheet = Add(sheet);
    }

    protected override float ContentLength => _length;

    /// <summary>Moves until a node inside is seen.</summary>
    public void Reveal(Node node, bool ride = false)
    {
        Scene.Settle();
        // in the sheet's own units: a window that is still growing has no size on the canvas yet
        var box = node.Bounds;
        for (var at = node; at != _sheet; at = at.Parent!) box = at.Transform.MapRect(box);
        if (_across) Reveal(box.Left, box.Width, ride);
        else Reveal(box.Top, box.Height, ride);
    }

    protected override SKSize MeasureContent(SKSize room) => _sheet.Measure(room);

    protected override void LayOut(SKRect room)
    {
        var size = _sheet.Measure(room.Size);
        _length = _across ? size.Width : size.Height;
        _sheet.Arrange(room.Left, room.Top, _across ? size.Width : room.Width, _across ? room.Height : size.Height);
        base.LayOut(room);
    }

    protected override void Place()
    {
        if (_across) _sheet.X = Pad.Left - Position;
        else _sheet.Y = Pad.Top - Position;
    }
}
