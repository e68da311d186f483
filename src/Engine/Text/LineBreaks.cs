namespace Tarnwick.Engine;

/// <summary>
/// Lays glyphs in lines by the rules of their script. A word longer than the line is broken at last. Japanese lines end with a phrase,
/// or at least with a word, where that takes no further line.
/// </summary>
static class LineBreaks
{
    const float Fine = 4;

    /// <summary>How many times as long even lines may become so that they end with a phrase.</summary>
    const float MostUneven = 1.4f;

    /// <summary>The glyphs of each line.</summary>
    public static List<Range> Find(string text, List<Glyph> glyphs, float width) => Find(text, glyphs, width, RuleFor(text, glyphs, width));

    static Func<char, char, bool> RuleFor(string text, List<Glyph> glyphs, float width)
    {
        return BreakRules.FinerFor(text).FirstOrDefault(Fits) ?? BreakRules.MayBreak;

        bool Fits(Func<char, char, bool> rule) => LongestWord(text, glyphs, rule) <= width
            && Find(text, glyphs, width, rule).Count == Find(text, glyphs, width, BreakRules.MayBreak).Count;
    }

    static List<Range> Find(string text, List<Glyph> glyphs, float width, Func<char, char, bool> mayBreak)
    {
        var lines = new List<Range>();
        int start = 0, chance = 0;
        float x = 0;
        for (int i = 0; i < glyphs.Count; i++)
        {
            char here = text[glyphs[i].At];
            if (here == '\n')
            {
                lines.Add(start..i);
                start = chance = i + 1;
                x = 0;
                continue;
            }
            if (i > start && mayBreak(text[glyphs[i - 1].At], here)) chance = i;
            x += glyphs[i].Advance;
            if (x <= width || here == ' ' || i == start) continue;

            int end = chance > start ? chance : StartOfCharacter(glyphs, i, start);
            if (end == start) continue;
            lines.Add(start..end);
            start = chance = end;
            x = WidthOf(glyphs, start..(i + 1));
        }
        lines.Add(start..glyphs.Count);
        return lines;
    }

    /// <summary>A word goes on in the next line.</summary>
    public static bool HaveBrokenWord(string text, List<Glyph> glyphs, List<Range> lines) => !KeepTo(BreakRules.MayBreak, text, glyphs, lines);

    /// <summary>
    /// As many lines as it takes, but no wider than that and the longest word need. Chinese lines end with a phrase where that leaves
    /// them about even.
    /// </summary>
    public static List<Range> FindEven(string text, List<Glyph> glyphs, float width)
    {
        var lines = FindEven(text, glyphs, width, RuleFor(text, glyphs, width));
        if (KeepTo(BreakRules.EndsPhrase, text, glyphs, lines)) return lines;
        var phrases = FindEven(text, glyphs, width, BreakRules.EndsPhrase);
        bool isGood = phrases.Count == lines.Count && KeepTo(BreakRules.EndsPhrase, text, glyphs, phrases) && LongestOf(phrases) <= LongestOf(lines) * MostUneven;
        return isGood ? phrases : lines;

        float LongestOf(List<Range> lines) => lines.Max(line => WidthOf(glyphs, line));
    }

    static List<Range> FindEven(string text, List<Glyph> glyphs, float width, Func<char, char, bool> mayBreak)
    {
        var lines = Find(text, glyphs, width, mayBreak);
        float tooNarrow = Math.Max(width / 2, LongestWord(text, glyphs, mayBreak)), wideEnough = width;
        while (lines.Count > 1 && wideEnough - tooNarrow > Fine)
        {
            float middle = (tooNarrow + wideEnough) / 2;
            var narrower = Find(text, glyphs, middle, mayBreak);
            if (narrower.Count > lines.Count) tooNarrow = middle;
            else (lines, wideEnough) = (narrower, middle);
        }
        return lines;
    }

    static bool KeepTo(Func<char, char, bool> mayBreak, string text, List<Glyph> glyphs, List<Range> lines) => !lines.Exists(line =>
        line.Start.Value is > 0 and var start && start < glyphs.Count
        && text[glyphs[start - 1].At] is not '\n' and var before && !mayBreak(before, text[glyphs[start].At]));

    public static float WidthOf(List<Glyph> glyphs, Range range)
    {
        var (start, count) = range.GetOffsetAndLength(glyphs.Count);
        float width = 0;
        for (int i = start; i < start + count; i++) width += glyphs[i].Advance;
        return width;
    }

    static float LongestWord(string text, List<Glyph> glyphs, Func<char, char, bool> mayBreak)
    {
        float longest = 0, word = 0;
        for (int i = 0; i < glyphs.Count; i++)
        {
            char here = text[glyphs[i].At];
            if (here is ' ' or '\n' || i > 0 && mayBreak(text[glyphs[i - 1].At], here)) word = 0;
            if (here is not (' ' or '\n')) word += glyphs[i].Advance;
            longest = Math.Max(longest, word);
        }
        return longest;
    }

    static int StartOfCharacter(List<Glyph> glyphs, int at, int least)
    {
        while (at > least && glyphs[at - 1].At == glyphs[at].At) at--;
        return at;
    }
}
