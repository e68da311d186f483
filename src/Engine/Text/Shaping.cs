/*
 * Makes the list of glyphs that line breaking and line setting work on. Shape goes through the
 * runs in order: a sprite becomes one glyph without a font, while ShapeRun cuts other runs
 * wherever the typeface changes and has HarfBuzz shape each stretch. Each glyph keeps its place in
 * the text and the number of its run, by which later steps find character and look. The buffer is
 * reused, so calls must not overlap.
 */
using System.Globalization;
using System.Text;
using HB = HarfBuzzSharp;

namespace Tarnwick.Engine;

/// <summary>Turns characters into glyphs, one stretch of the same typeface and look at a time.</summary>
sealed class Shaping(string language, Func<string, float> aspectOfSprite)
{
    /// <summary>A sprite stands a little higher than the capitals.</summary>
    public const float SpriteHeight = 1.2f;

    readonly HB.Buffer _buffer = new();
    readonly HB.Language _tag = new(Faces.TagOf(language));

    public List<Glyph> Shape(MarkedText marked)
    {
        var glyphs = new List<Glyph>(marked.Text.Length);
        for (int i = 0; i < marked.Runs.Count; i++)
        {
            var run = marked.Runs[i];
            // The advance is the sprite's width: at size 20 and an aspect of 1.5 it is 20 × 1.2 ×
            // 1.5 = 36.
            if (run.Sprite is { } sprite) glyphs.Add(new(run.Start, i, 0, null, run.Size * SpriteHeight * aspectOfSprite(sprite), default));
            else ShapeRun(marked.Text, run, i, glyphs);
        }
        return glyphs;
    }

    void ShapeRun(string text, TextRun run, int number, List<Glyph> glyphs)
    {
        int start = run.Start;
        Face? face = null;
        for (int i = run.Start; i < run.End;)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length);
            // A combining mark stays with the typeface of the character before it, since shaping
            // them apart would keep the mark from being placed on its base.
            var next = face != null && ClingsToTheLast(rune) ? face : Faces.For(rune.Value, language, run.Bold);
            if (face != null && next != face)
            {
                ShapeStretch(text, start, i, face, run, number, glyphs);
                start = i;
            }
            face = next;
            i += length;
        }
        if (face != null) ShapeStretch(text, start, run.End, face, run, number, glyphs);
    }

    void ShapeStretch(string text, int start, int end, Face face, TextRun run, int number, List<Glyph> glyphs)
    {
        _buffer.ClearContents();
        _buffer.AddUtf16(text.AsSpan(start, end - start));
        _buffer.GuessSegmentProperties();
        // Set after the guess so that it replaces the guessed language; it lets a typeface pick
        // the forms of that language.
        _buffer.Language = _tag;
        float scale = face.Shape(_buffer) * run.Size;

        var font = face.At(run.Size, run.Italic);
        var infos = _buffer.GetGlyphInfoSpan();
        var places = _buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            // Clusters count from the start of the stretch, so start is added to get a place in
            // the whole text. Several glyphs may share one place.
            int at = start + (int)infos[i].Cluster;
            // HarfBuzz counts upward and Skia downward, hence the minus.
            var aside = new SKPoint(places[i].XOffset * scale, -places[i].YOffset * scale);
            // A control character keeps an empty glyph, because line breaking finds '\n' through
            // the glyphs.
            bool shows = text[at] >= ' ';
            glyphs.Add(shows
                ? new(at, number, (ushort)infos[i].Codepoint, font, places[i].XAdvance * scale, aside)
                : new(at, number, 0, font, 0, aside));
        }
    }

    static bool ClingsToTheLast(Rune rune) => Rune.GetUnicodeCategory(rune) is
        UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.Format;
}
