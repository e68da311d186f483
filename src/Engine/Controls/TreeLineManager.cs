namespace Tarnwick.Engine;

/// <summary>Holds the items of a tree, wherever they stand, and draws a line from each to what it needs.</summary>
public sealed class TreeLineManager : Node
{
    public float LineWidth { get; init; } = 8;

    /// <summary>From item to item; a line is active once what it leads to is bought.</summary>
    internal IEnumerable<(SKPoint From, SKPoint To, SKColor Color)> Lines =>
        from item in Kids.OfType<TreeLineItem>()
        where item.Active
        from needed in item.PrevItems
        let isActive = needed.GetIsBought()
        orderby isActive
        select (MiddleOf(item), MiddleOf(needed), isActive ? item.Look.Activated : item.Look.Unactivated);

    /// <summary>To be called when something was bought or has become affordable.</summary>
    public void ShowAnew()
    {
        foreach (var item in Kids.OfType<TreeLineItem>()) item.Init();
        Repaint();
    }

    protected override void OnShown() => ShowAnew();

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var (from, to, color) in Lines) canvas.DrawLine(from, to, Pens.Stroke(color, LineWidth));
    }

    static SKPoint MiddleOf(Node item) => new(item.X + item.Size.Width / 2, item.Y + item.Size.Height / 2);
}
