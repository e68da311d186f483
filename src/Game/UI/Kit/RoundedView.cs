namespace Tarnwick.Game.UI;

[Flags]
public enum Sides
{
    None = 0,
    Left = 1,
    Top = 2,
    Right = 4,
    Bottom = 8,
}

/// <summary>Cuts what it holds at its round corners. Through an open side things may reach out: somebody larger than her frame.</summary>
public class RoundedView(float radius = 20, Sides open = Sides.None) : Node
{
    const float FarOut = 2000, RimWidth = 4;

    /// <summary>Hides the edge, which then needn't be smooth: where much moves inside, that costs several milliseconds a frame.</summary>
    public SKColor? Rim { get; init; }

    protected override void DrawKids(SKCanvas canvas)
    {
        canvas.Save();
        using var box = new SKRoundRect(Room, radius);
        canvas.ClipRoundRect(box, antialias: Rim is null);
        base.DrawKids(canvas);
        canvas.Restore();
        if (Rim is { } rim) canvas.DrawRoundRect(SKRect.Inflate(Bounds, -RimWidth / 2 + 1, -RimWidth / 2 + 1), radius, radius, Pens.Stroke(rim, RimWidth));
    }

    SKRect Room => new(-Beyond(Sides.Left), -Beyond(Sides.Top), Size.Width + Beyond(Sides.Right), Size.Height + Beyond(Sides.Bottom));

    float Beyond(Sides side) => open.HasFlag(side) ? FarOut : 0;
}
