namespace Tarnwick.Engine;

/// <summary>A box with a surface. What stands in it and isn't pinned takes the room inside its padding.</summary>
public class Panel(Surface surface) : Control
{
    public Surface Surface { get; set => Show(ref field, value); } = surface;

    protected override SKSize MeasureContent(SKSize room)
    {
        var size = base.MeasureContent(room);
        return new(size.Width, size.Height + Surface.Lip);
    }

    protected override void LayOut(SKRect room)
    {
        room.Bottom -= Surface.Lip;
        base.LayOut(room);
    }

    /// <summary>Where a kid has a size of its own it stands in the middle.</summary>
    protected override void Stand(Node kid, SKRect room)
    {
        float width = float.IsNaN(kid.Width) ? room.Width : kid.Width, height = float.IsNaN(kid.Height) ? room.Height : kid.Height;
        kid.Arrange(room.MidX - width / 2, room.MidY - height / 2, width, height);
    }

    protected override SKRect Painted => Surface.Reach(Bounds);

    protected override void Paint(SKCanvas canvas) => Surface.Paint(canvas, Bounds);
}
