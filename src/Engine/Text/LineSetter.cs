/*
 * Turns lines of glyphs into the pieces that a TextLayout draws. Set walks the lines from top to
 * bottom; SetLine finds each baseline and splits the line into pieces, and BlobOf packs the glyphs
 * of one piece. The lists of pieces and widths go to the layout uncopied, so a setter serves a
 * single call of Set.
 */
namespace Tarnwick.Engine;

/// <summary>Puts the glyphs of each line in their places.</summary>
sealed class LineSetter(MarkedText marked, List<Glyph> glyphs, TextShape shape)
{
    /// <summary>From the baseline to the middle of the capitals, in sizes: text stands with that in the middle of its line.</summary>
    public const float HalfCapital = .365f;

    readonly List<TextLayout.Piece> _pieces = [];
    readonly List<float> _widths = [];
    readonly List<ushort> _ids = [];
    readonly List<SKPoint> _places = [];
    float _y;

    public TextLayout Set(List<Range> lines, bool isCut, bool isBroken)
    {
        foreach (var line in lines) SetLine(line, isLast: line.Equals(lines[^1]));
        return new(_pieces, _widths, _y) { Size = shape.Size, IsCut = isCut, IsBroken = isBroken };
    }

    void SetLine(Range line, bool isLast)
    {
        // Spaces at the end of a line would shift it when it is aligned, so they are left out,
        // except in the last line.
        int start = line.Start.Value, end = line.End.Value;
        while (!isLast && end > start && marked.Text[glyphs[end - 1].At] == ' ') end--;

        // At size 20 and line height 1.25 the line is 25 high, and its baseline lies 12.5 + 7.3 =
        // 19.8 below its top.
        float size = LargestSize(start, end), height = size * shape.LineHeight, baseline = _y + height / 2 + size * HalfCapital, x = 0;
        for (int i = start; i < end;)
        {
            // A sprite has no font, so it doesn't even belong with itself and i stays put;
            // Math.Max then makes it a piece of one glyph and keeps the loop moving.
            int first = i;
            while (i < end && BelongTogether(glyphs[first], glyphs[i])) i++;
            x += SetPiece(first, Math.Max(i, first + 1), x, baseline);
            i = Math.Max(i, first + 1);
        }
        _widths.Add(x);
        _y += height;
    }

    float SetPiece(int start, int end, float x, float baseline)
    {
        var run = marked.Runs[glyphs[start].Run];
        float width = LineBreaks.WidthOf(glyphs, start..end);
        // The count of widths is the index of this line, because SetLine adds the line's width
        // only after its pieces.
        _pieces.Add(new(run.Sprite is null ? BlobOf(start, end) : null, run.Sprite, run.Color, x, baseline, width, run.Size, _widths.Count));
        return width;
    }

    SKTextBlob? BlobOf(int start, int end)
    {
        _ids.Clear();
        _places.Clear();
        float x = 0;
        for (int i = start; i < end; i++)
        {
            var glyph = glyphs[i];
            // Control characters have neither id nor advance and are left out; id 0 with a width
            // is still drawn.
            if (glyph.Id != 0 || glyph.Advance > 0)
            {
                _ids.Add(glyph.Id);
                _places.Add(new(x + glyph.Offset.X, glyph.Offset.Y));
            }
            x += glyph.Advance;
        }
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(_ids.ToArray(), glyphs[start].Font!, _places.ToArray());
        return builder.Build();
    }

    bool BelongTogether(Glyph first, Glyph other) => first.Font != null && first.Run == other.Run && first.Font == other.Font;

    float LargestSize(int start, int end)
    {
        // A blank line takes the size of the first run, so that it keeps a height.
        if (start >= end) return marked.Runs.Count > 0 ? marked.Runs[0].Size : 0;
        float size = 0;
        for (int i = start; i < end; i++) size = Math.Max(size, marked.Runs[glyphs[i].Run].Size);
        return size;
    }
}
