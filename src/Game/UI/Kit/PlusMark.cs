namespace Tarnwick.Game.UI;

/// <summary>A white plus.</summary>
public sealed class PlusMark : Control
{
    protected override void Paint(SKCanvas canvas)
    {
        float x = Size.Width / 2, y = Size.Height / 2;
        canvas.DrawLine(x - 7, y, x + 7, y, Pens.Stroke(Style.White, 5));
        canvas.DrawLine(x, y - 7, x, y + 7, Pens.Stroke(Style.White, 5));
    }
}
