namespace Tarnwick.Engine;

/// <summary>How text looks. An outline is for text that stands on a picture.</summary>
public sealed record TextStyle(float Size, SKColor Color, SKColor Outline = default, float OutlineWidth = 0)
{
    public bool Bold { get; init; } = true;

    /// <summary>From one baseline to the next, in sizes.</summary>
    public float LineHeight { get; init; } = 1.25f;

    /// <summary>Draws glyphs with their outline, which is a little heavier below, like the lip of a button.</summary>
    internal void Draw(SKCanvas canvas, SKTextBlob glyphs, float x, float baseline, SKColor color)
    {
        DrawOutline(canvas, glyphs, x, baseline, color.Alpha / 255f);
        canvas.DrawText(glyphs, x, baseline, Pens.Fill(color));
    }

    internal void DrawOutline(SKCanvas canvas, SKTextBlob glyphs, float x, float baseline, float alpha)
    {
        if (OutlineWidth == 0) return;
        var pen = Pens.Stroke(Outline.Faded(alpha), OutlineWidth * 2);
        canvas.DrawText(glyphs, x, baseline + OutlineWidth * .5f, pen);
        canvas.DrawText(glyphs, x, baseline, pen);
    }
}
