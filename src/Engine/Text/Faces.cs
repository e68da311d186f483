using System.Collections.Concurrent;

namespace Tarnwick.Engine;

/// <summary>
/// Chooses among the machine's typefaces. Each language has its own, since the same Han character looks different
/// in Korean, Japanese and Chinese.
/// </summary>
static class Faces
{
    sealed record Choice(string Tag, string[] Families);

    static readonly Choice Korean = new("ko", ["Noto Sans CJK KR", "Noto Sans KR", "Apple SD Gothic Neo", "Malgun Gothic"]);

    static readonly Dictionary<string, Choice> ByLanguage = new()
    {
        ["es"] = Accented("es"),
        ["de"] = Accented("de"),
        ["it"] = Accented("it"),
        ["fr"] = Accented("fr"),
        ["ja"] = new("ja", ["Noto Sans CJK JP", "Noto Sans JP", "Hiragino Sans", "Yu Gothic UI", "Meiryo"]),
        ["zh"] = new("zh-Hans", ["Noto Sans CJK SC", "Noto Sans SC", "PingFang SC", "Microsoft YaHei UI"]),
        ["tw"] = new("zh-Hant", ["Noto Sans CJK TC", "Noto Sans TC", "PingFang TC", "Microsoft JhengHei UI"]),
    };

    static readonly ConcurrentDictionary<(string Language, bool Bold), Face> Main = [];
    static readonly ConcurrentDictionary<(string Language, bool Bold, int Rune), Face> ByRune = [];
    static readonly ConcurrentDictionary<(string Family, int Weight, bool Bold), Face> Known = [];

    /// <summary>The language as typefaces know it.</summary>
    public static string TagOf(string language) => ByLanguage.TryGetValue(language, out var choice) ? choice.Tag : language;

    public static Face MainOf(string language, bool bold) => Main.GetOrAdd((language, bold), static key =>
    {
        var style = StyleOf(key.Bold);
        foreach (string family in ChoiceOf(key.Language).Families)
            if (SKFontManager.Default.MatchFamily(family, style) is { } typeface && typeface.FamilyName == family)
                return Know(typeface, key.Bold);
        return Know(SKTypeface.FromFamilyName(null, style), key.Bold);
    });

    /// <summary>The main typeface if it has the character, else one that does.</summary>
    public static Face For(int rune, string language, bool bold)
    {
        if (rune <= ' ') return MainOf(language, bold);
        return ByRune.GetOrAdd((language, bold, rune), static key =>
        {
            var main = MainOf(key.Language, key.Bold);
            if (main.Has(key.Rune)) return main;
            var other = SKFontManager.Default.MatchCharacter(null, StyleOf(key.Bold), [ChoiceOf(key.Language).Tag], key.Rune);
            return other is null ? main : Know(other, key.Bold);
        });
    }

    /// <summary>Korean typefaces of other systems may lack an accent, and another one would stand in for it amid a word.</summary>
    static Choice Accented(string tag) => new(tag, ["Noto Sans CJK KR", "Noto Sans KR", "Segoe UI", "Helvetica Neue"]);

    static Choice ChoiceOf(string language) => ByLanguage.GetValueOrDefault(language, Korean);

    static SKFontStyle StyleOf(bool bold) => bold ? SKFontStyle.Bold : SKFontStyle.Normal;

    static Face Know(SKTypeface typeface, bool bold) =>
        Known.GetOrAdd((typeface.FamilyName, typeface.FontWeight, bold), _ => new Face(typeface, thickens: bold && typeface.FontWeight < 600));
}
