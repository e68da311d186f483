/*
 * Splits marked-up text into plain characters and runs of one look. ReadAll offers each possible
 * tag to Take, which changes the look or refuses, and a refused tag is copied as text. The look in
 * force is in _now, and _open holds the looks to return to. Each change first calls Close, which
 * ends the run so far, and then starts _now at the present end of the text, so runs follow one
 * another without gaps.
 */
using System.Globalization;
using System.Text;

namespace Tarnwick.Engine;

/// <summary>
/// Reads the markup of texts: <c>color=#RRGGBB</c> or a name, <c>b</c>, <c>i</c>, <c>size=36</c> or <c>size=80%</c>,
/// <c>sprite=name</c>. What isn't a tag stays text.
/// </summary>
sealed class Markup
{
    /// <summary>Stands in the text where a sprite is.</summary>
    public const char SpriteMark = '\uFFFC';

    static readonly Dictionary<string, uint> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = 0xFFFFFF, ["black"] = 0x000000, ["red"] = 0xFF0000, ["green"] = 0x008000, ["blue"] = 0x0000FF, ["yellow"] = 0xFFFF00,
        ["orange"] = 0xFF8000, ["purple"] = 0xA020F0, ["cyan"] = 0x00FFFF, ["magenta"] = 0xFF00FF, ["lime"] = 0x00FF00, ["grey"] = 0x808080, ["gray"] = 0x808080,
    };

    /// <summary>
    /// Keeps the whole look from before a tag, so that nested tags needn't be undone one property
    /// at a time. Its Start is out of date by the time it returns, and Leave replaces it.
    /// </summary>
    readonly record struct Look(string Tag, TextRun Before);

    readonly StringBuilder _text = new();
    readonly List<TextRun> _runs = [];
    readonly Stack<Look> _open = [];
    readonly float _size;
    /// <summary>
    /// The look of what is being read. Its End means nothing until Close writes a copy with the
    /// real one.
    /// </summary>
    TextRun _now;

    Markup(float size, bool bold)
    {
        _size = size;
        _now = new(0, 0, size, bold);
    }

    public static MarkedText Read(string text, float size, bool bold)
    {
        if (!text.Contains('<')) return new(text, [new(0, text.Length, size, bold)]);
        var markup = new Markup(size, bold);
        markup.ReadAll(text);
        return new(markup._text.ToString(), markup._runs);
    }

    void ReadAll(string text)
    {
        for (int i = 0; i < text.Length; i++)
        {
            int end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            // Only the '<' of a refused tag is copied, and reading goes on right after it. So
            // "<<b>x" first tries "<b", fails, and then takes "b", which leaves "<x" with a bold
            // x.
            if (end > 0 && Take(text[(i + 1)..end])) i = end;
            else _text.Append(text[i]);
        }
        Close();
    }

    bool Take(string tag)
    {
        if (tag.StartsWith('/')) return Leave(tag[1..]);
        int cut = tag.IndexOf('=');
        string name = (cut < 0 ? tag : tag[..cut]).ToLowerInvariant(), value = cut < 0 ? "" : tag[(cut + 1)..].Trim('"');
        switch (name)
        {
            case "b" when cut < 0: return Enter(name, _now with { Bold = true });
            case "i" when cut < 0: return Enter(name, _now with { Italic = true });
            case "color" when ColorOf(value) is { } color: return Enter(name, _now with { Color = color });
            case "size" when SizeOf(value) is { } size: return Enter(name, _now with { Size = size });
            case "sprite" when value != "": return AddSprite(value);
            default: return false;
        }
    }

    bool Enter(string tag, TextRun look)
    {
        Close();
        _open.Push(new(tag, _now));
        _now = look with { Start = _text.Length };
        return true;
    }

    bool Leave(string tag)
    {
        // Only the innermost open tag can be closed: in "<b><i>x</b>" the "</b>" stays as text.
        // Tags left open last to the end.
        if (!_open.TryPeek(out var last) || !last.Tag.Equals(tag, StringComparison.OrdinalIgnoreCase)) return false;
        Close();
        _now = _open.Pop().Before with { Start = _text.Length };
        return true;
    }

    bool AddSprite(string name)
    {
        Close();
        // The sprite gets a run of its own, exactly one character long, with the size and colour
        // in force around it.
        _runs.Add(_now with { Start = _text.Length, End = _text.Length + 1, Sprite = name });
        _text.Append(SpriteMark);
        _now = _now with { Start = _text.Length };
        return true;
    }

    void Close()
    {
        // Nothing is added when no text came since the last change, as between two adjacent tags.
        if (_text.Length > _now.Start) _runs.Add(_now with { End = _text.Length });
    }

    static SKColor? ColorOf(string value)
    {
        if (Names.TryGetValue(value, out uint rgb)) return Colors.Hex(rgb);
        if (!value.StartsWith('#') || value.Length is not (7 or 9)) return null;
        if (!uint.TryParse(value.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint number)) return null;
        // With eight digits the last two are split off: #FF800040 gives 0xFF8000 and the byte
        // 0x40.
        return value.Length == 7 ? Colors.Hex(number) : Colors.Hex(number >> 8, (byte)number);
    }

    float? SizeOf(string value)
    {
        var digits = value.AsSpan().TrimEnd("%t");
        if (!float.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) || number is not (> 0 and < 1000)) return null;
        // A percentage is of the size given to Read, not of the surrounding tag, so nested ones
        // don't multiply: 80% of 20 is 16 at any depth.
        return value.EndsWith('%') ? _size * number / 100 : number;
    }
}
