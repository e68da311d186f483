namespace Tarnwick.Engine;

/// <summary>Laid-out text: made once, then only drawn.</summary>
public sealed class TextLayout
{
    /// <summary>Part of a line that is drawn at once: glyphs of one look, or a sprite.</summary>
    internal readonly record struct Piece(SKTextBlob? Glyphs, string? Sprite, SKColor? Color, float X, float Baseline, float Width, float Size, int Line);

    readonly List<Piece> _pieces;
    readonly List<float> _widths;

    internal TextLayout(List<Piece> pieces, List<float> widths, float height)
    {
        _pieces = pieces;
        _widths = widths;
        Height = height;
        HasSprites = pieces.Exists(static piece => piece.Sprite != null);
        foreach (float width in widths) Width = Math.Max(Width, width);
    }

    public float Width { get; }
    public float Height { get; }
    public int Lines => _widths.Count;

    /// <summary>The size that the text has by itself: markup may change it.</summary>
    public float Size { get; internal init; }

    /// <summary>Not all of the text is there.</summary>
    public bool IsCut { get; internal init; }

    /// <summary>A word goes on in the next line.</summary>
    public bool IsBroken { get; internal init; }

    public bool HasSprites { get; }

    /// <summary>Where the lines stand when they are drawn into this width.</summary>
    public SKRect BoxIn(float width, Align align) => SKRect.Create((width - Width) * align.Share(), 0, Width, Height);

    /// <param name="width">The room that the lines are aligned in.</param>
    /// <param name="color">That of the style, or another one in its place.</param>
    /// <param name="sprite">Draws a sprite into a box.</param>
    public void Draw(
        SKCanvas canvas, float x, float y, float width, Align align, TextStyle style, SKColor color, Action<SKCanvas, string, SKRect>? sprite = null)
    {
        float alpha = color.Alpha / 255f;
        foreach (var piece in _pieces)
            if (piece.Glyphs != null) style.DrawOutline(canvas, piece.Glyphs, x + piece.X + Aside(piece.Line, width, align), y + piece.Baseline, alpha);
        foreach (var piece in _pieces)
        {
            float left = x + piece.X + Aside(piece.Line, width, align), baseline = y + piece.Baseline;
            if (piece.Glyphs != null) canvas.DrawText(piece.Glyphs, left, baseline, Pens.Fill(piece.Color?.Faded(alpha) ?? color));
            else if (piece.Sprite != null) sprite?.Invoke(canvas, piece.Sprite, BoxOfSprite(piece, left, baseline));
        }
    }

    float Aside(int line, float width, Align align) => (width - _widths[line]) * align.Share();

    static SKRect BoxOfSprite(Piece piece, float left, float baseline)
    {
        float height = piece.Size * Shaping.SpriteHeight, middle = baseline - piece.Size * LineSetter.HalfCapital;
        return new(left, middle - height / 2, left + piece.Width, middle + height / 2);
    }
}
