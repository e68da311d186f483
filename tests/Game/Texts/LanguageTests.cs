using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tarnwick.Game.Texts;

/// <summary>Each language says all that English says, and says it anew where English has changed.</summary>
public partial class LanguageTests
{
    /// <summary>These are glued to names and numbers, each language in its own way.</summary>
    const string Messages = "TD/";

    /// <summary>Each language calls itself by its own name, in its own script.</summary>
    const string Names = "Language/";

    const int FirstEastern = 0x2E80;

    /// <summary>The sign lists that tell Japanese, simplified and traditional forms apart.</summary>
    static readonly Dictionary<string, int> CodePages = new() { ["ja"] = 932, ["zh"] = 20936, ["tw"] = 950 };

    public static TheoryData<string> Languages => [.. Translations.All];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Says_what_English_says(string language)
    {
        var english = new TextTable();
        GameTexts.AddTo(english);
        var rows = CsvTable.FromResource(typeof(GameTexts).Assembly, $"Texts/Languages/{language}.csv").Rows;
        var faults = new List<string>();
        var met = new HashSet<string>();
        foreach (var row in rows)
        {
            string term = row.Text("term");
            if (!met.Add(term)) faults.Add($"{term}: stands twice");
            else if (!english.Has(term)) faults.Add($"{term}: the game has no such term");
            else if (row.Has(language)) faults.AddRange(FaultsOf(term, english[term], Read(row, language), language).Select(fault => $"{term}: {fault}"));
        }
        faults.AddRange(Unfinished(english, rows, language));
        Assert.True(faults.Count == 0, $"Faults in {language}.csv: {faults.Count}\n{string.Join('\n', faults)}");
    }

    [Fact]
    public void Every_text_is_in_Korean()
    {
        var texts = new TextTable();
        GameTexts.AddTo(texts);
        texts.Language = "ko";
        Faults.None(texts.Terms.Where(term => !texts.IsTranslated(term)), "Each text of a table in Texts is there in English and in Korean");
    }

    static IEnumerable<string> Unfinished(TextTable english, IEnumerable<CsvRow> rows, string language)
    {
        var sources = rows.Where(row => row.Has(language)).DistinctBy(static row => row.Text("term")).ToDictionary(static row => row.Text("term"), static row => Read(row, "from"));
        foreach (string term in english.Terms)
            if (!sources.TryGetValue(term, out string? source)) yield return $"{term}: is missing ('{Shown(english[term])}')";
            else if (source != english[term]) yield return $"{term}: English is now '{Shown(english[term])}', not '{Shown(source)}'";
    }

    static IEnumerable<string> FaultsOf(string term, string english, string text, string language)
    {
        if (Listed(Places(), english) != Listed(Places(), text)) yield return $"has the places {Listed(Places(), text)}, not {Listed(Places(), english)}";
        if (Listed(Tags(), english) != Listed(Tags(), text)) yield return $"has the marks {Listed(Tags(), text)}, not {Listed(Tags(), english)}";
        if (!term.StartsWith(Messages, StringComparison.Ordinal))
        {
            if (english.Count('\n') != text.Count('\n')) yield return $"has {text.Count('\n') + 1} lines, not {english.Count('\n') + 1}";
            if (Edges(english) != Edges(text)) yield return "begins or ends with other blanks than English";
        }
        string foreign = string.Concat(text.EnumerateRunes().Where(sign => !Belongs(sign, language)).Distinct());
        if (foreign != "" && !term.StartsWith(Names, StringComparison.Ordinal)) yield return $"has signs of another script: {foreign}";
        if (language == "fr" && Loose().Match(text) is { Success: true } loose) yield return $"needs U+00A0 at '{loose.Value}'";
    }

    static bool Belongs(Rune sign, string language) => sign.Value < FirstEastern || Rune.GetUnicodeCategory(sign) != UnicodeCategory.OtherLetter
        || CodePages.TryGetValue(language, out int page) && IsIn(page, sign) && (language == "ja" || !Kana().IsMatch(sign.ToString()));

    static bool IsIn(int page, Rune sign)
    {
        var signs = CodePagesEncodingProvider.Instance.GetEncoding(page, new EncoderReplacementFallback(""), DecoderFallback.ReplacementFallback)!;
        return signs.GetByteCount(sign.ToString()) > 0;
    }

    static string Read(CsvRow row, string column) => row.Text(column).Replace("\\n", "\n");

    static string Shown(string text) => text.Replace("\n", "\\n");

    static string Listed(Regex what, string text) => string.Join(' ', what.Matches(text).Select(static found => found.Value).Order()) is { Length: > 0 } all ? all : "none";

    static (bool, bool) Edges(string text) => (text.StartsWith(' '), text.EndsWith(' '));

    [GeneratedRegex(@"\{[^{}]*\}")]
    private static partial Regex Places();

    [GeneratedRegex(@"</?[a-z]+[^<>]*>|\[(?:[0-9a-fA-F]{6}|B|-)\]")]
    private static partial Regex Tags();

    [GeneratedRegex(@"[\u3040-\u30FF]")]
    private static partial Regex Kana();

    /// <summary>French marks that could stand alone on a line.</summary>
    [GeneratedRegex(@"\S*(?:[^\u00A0?!][?!]|[^\u00A0][;:](?!\S)|[^\u00A0]»|«[^\u00A0]| %)")]
    private static partial Regex Loose();
}
