using System.Text.RegularExpressions;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>
/// Finds words that nobody wants to read in names and chat, in all languages at once. Some count only when they stand
/// alone, since good words hold them too.
/// </summary>
public sealed class BadWords
{
    static readonly Regex Words = Find(GameTable.Open("bad-words.csv").Rows);

    public static BadWords Ins => RunningGame.Current.Get<BadWords>();

    /// <summary>A text with the mark itself would look like a masked one.</summary>
    public bool Contains(string text) => text.Contains('*') || Words.IsMatch(text);

    /// <summary>The text with a mark for each letter of a bad word.</summary>
    public string Mask(string text) => Words.Replace(text, static word => new string('*', word.Length));

    static Regex Find(IEnumerable<CsvRow> languages)
    {
        string anywhere = Any(languages, "anywhere"), alone = Any(languages, "alone");
        return new($@"{anywhere}|(?<!\p{{L}}){alone}(?!\p{{L}})", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
    }

    static string Any(IEnumerable<CsvRow> languages, string column) =>
        $"(?:{string.Join('|', languages.SelectMany(row => row.List(column)).Select(Regex.Escape))})";
}
