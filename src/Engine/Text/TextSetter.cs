/*
 * Turns a TextShape into a finished TextLayout, or returns one made before. On a miss, Set reads
 * the markup, shapes the glyphs, finds the lines, cuts them if there are too many and hands them
 * to a LineSetter. Layouts are kept in two generations, so that those in use survive while others
 * drop out. The language isn't part of the key, so changing it empties both and discards the
 * Shaping made for it.
 */
namespace Tarnwick.Engine;

/// <summary>Lays out texts in the game's language and keeps what was shown lately.</summary>
/// <param name="pictures">Where sprites between the words come from.</param>
public sealed class TextSetter(Func<PictureShelf> pictures)
{
    const int MostKept = 2000;

    Dictionary<TextShape, TextLayout> _recent = [], _older = [];
    Shaping? _shaping;

    /// <summary>Chooses the typefaces: the name of a column of the text tables, such as "ko".</summary>
    public string Language
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _shaping = null;
            _recent.Clear();
            _older.Clear();
        }
    } = "en";

    public TextLayout LayOut(in TextShape shape)
    {
        if (_recent.TryGetValue(shape, out var layout)) return layout;
        if (!_older.Remove(shape, out layout)) layout = Set(shape);
        // When 2000 are in _recent it becomes _older, and the former _older is dropped. A layout
        // found in _older moves to _recent, so at most 4000 are kept.
        if (_recent.Count >= MostKept) (_recent, _older) = ([], _recent);
        return _recent[shape] = layout;
    }

    /// <summary>
    /// Plain, so tags count with the width of their characters.
    /// </summary>
    public float WidthOf(string text, TextStyle style) => LayOut(new(text, style.Size, style.Bold, Plain: true)).Width;

    TextLayout Set(in TextShape shape)
    {
        _shaping ??= new(Language, AspectOf);
        var marked = shape.Plain
            ? new MarkedText(shape.Text, [new(0, shape.Text.Length, shape.Size, shape.Bold)])
            : Markup.Read(shape.Text, shape.Size, shape.Bold);
        var glyphs = _shaping.Shape(marked);
        // Glyphs index into this text as well as into marked.Text, so both must have the same
        // length.
        string text = BreakRules.WithWholeNumbers(marked.Text);
        var lines = shape.Even ? LineBreaks.FindEven(text, glyphs, shape.Width) : LineBreaks.Find(text, glyphs, shape.Width);
        // Both are settled before Cut, which shortens the lines and glyphs they are judged by.
        bool isBroken = LineBreaks.HaveBrokenWord(text, glyphs, lines), isCut = shape.MostLines > 0 && lines.Count > shape.MostLines;
        if (isCut) Cut(lines, glyphs, shape);
        return new LineSetter(marked, glyphs, shape).Set(lines, isCut, isBroken);
    }

    /// <summary>Ends the last line that has room with three dots.</summary>
    void Cut(List<Range> lines, List<Glyph> glyphs, in TextShape shape)
    {
        lines.RemoveRange(shape.MostLines, lines.Count - shape.MostLines);
        int start = lines[^1].Start.Value, end = lines[^1].End.Value;
        var dots = _shaping!.Shape(new("...", [new(0, 3, shape.Size, shape.Bold)]));
        // With a width of 100 and dots 12 wide, glyphs are dropped until the line takes no more
        // than 88, though one always stays.
        float room = shape.Width - LineBreaks.WidthOf(dots, ..dots.Count);
        while (end > start + 1 && LineBreaks.WidthOf(glyphs, start..end) > room) end--;
        if (end <= start) return;

        var last = glyphs[end - 1];
        glyphs.RemoveRange(end, glyphs.Count - end);
        // The dots were shaped as a text of their own, so their places and run numbers must be
        // replaced by those of the last glyph, whose colour they then share.
        foreach (var dot in dots) glyphs.Add(dot with { At = last.At, Run = last.Run });
        lines[^1] = start..glyphs.Count;
    }

    /// <summary>
    /// Without a picture the aspect is 1, which keeps a square free for the sprite.
    /// </summary>
    float AspectOf(string sprite) => pictures().Find(sprite) is { } picture ? picture.Box.Width / picture.Box.Height : 1;
}
