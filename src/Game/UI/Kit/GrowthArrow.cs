namespace Tarnwick.Game.UI;

/// <summary>Stands between what is and what comes next.</summary>
public sealed class GrowthArrow : Control
{
    public GrowthArrow()
    {
        Width = 24;
        Height = 20;
    }

    protected override void Paint(SKCanvas canvas)
    {
        float y = Size.Height / 2, right = Size.Width - 3;
        var pen = Pens.Stroke(Style.TextGain, 3.5f);
        canvas.DrawLine(2, y, right, y, pen);
        canvas.DrawLine(right - 6, y - 6, right, y, pen);
        canvas.DrawLine(right - 6, y + 6, right, y, pen);
    }
}
