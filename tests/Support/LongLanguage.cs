using System.Text;
using System.Text.RegularExpressions;
using Tarnwick.Game.Texts;

namespace Tarnwick.Tests;

/// <summary>English a quarter longer, in words like German ones: shows which windows have no room for other languages.</summary>
static partial class LongLanguage
{
    public const string Name = "long";

    const int LongestCompound = 13;
    const string Ending = "ungsverhältnisse";

    static readonly Lazy<CsvTable> Texts = new(Write);

    public static void Teach(TextTable terms)
    {
        var others = terms.Finds;
        terms.Finds = language => language == Name ? Texts.Value : others(language);
    }

    static CsvTable Write()
    {
        var english = new TextTable();
        GameTexts.AddTo(english);
        var rows = new StringBuilder($"term,{Name}\n");
        foreach (string term in english.Terms)
            rows.Append($"{term},\"{Lengthen(english[term]).Replace("\n", "\\n").Replace("\"", "\"\"")}\"\n");
        return CsvTable.Parse(Name, rows.ToString());
    }

    static string Lengthen(string english) => Word().Replace(Compound().Replace(english, Join), static word => word.Value + Ending[..(int)(word.Length * .25f)]);

    static string Join(Match words) =>
        words.Length > LongestCompound ? words.Value : words.Groups[1].Value + words.Groups[2].Value.ToLowerInvariant();

    /// <summary>Two words that stand alone.</summary>
    [GeneratedRegex(@"^([A-Z][a-z]{2,}) ([A-Za-z][a-z]{2,})$(?<!^With.*)")]
    private static partial Regex Compound();

    /// <summary>No word inside a mark or a place.</summary>
    [GeneratedRegex(@"(?<![{<=\[/\w#])[A-Za-z][a-z]{3,}(?![\w}\]>=])")]
    private static partial Regex Word();
}
