using System.Globalization;
using System.Text;

namespace Tarnwick.Engine;

/// <summary>
/// The texts that players read, by term. A term without a text in the chosen language has its English one, and one
/// that is nowhere shows itself, so that a gap is seen.
/// </summary>
public sealed class TextTable
{
    /// <summary>Places with names are counted after these.</summary>
    const int NumberedPlaces = 10;

    const string TermColumn = "term", Fallback = "en";

    /// <summary>What a translation was made from, for those who keep it.</summary>
    const string SourceColumn = "from";

    readonly Dictionary<string, Dictionary<string, string>> _languages = new() { [Fallback] = [] };
    Dictionary<string, string> _chosen;

    public TextTable() => _chosen = _languages[Fallback];

    /// <summary>Raised when all texts have changed.</summary>
    public event Action? LanguageChanged;

    /// <summary>Brings the texts of a language that is chosen for the first time.</summary>
    public Func<string, CsvTable?> Finds { get; set; } = static _ => null;

    /// <summary>Tells how a language writes numbers.</summary>
    public Func<string, NumberFormatInfo> FindsMarks { get; set; } = static _ => NumberFormatInfo.InvariantInfo;

    /// <summary>How the chosen language writes numbers.</summary>
    public NumberFormatInfo Marks { get; private set; } = NumberFormatInfo.InvariantInfo;

    public IEnumerable<string> Terms => _languages[Fallback].Keys;

    /// <summary>The name of a column of the tables. One that nobody has shows English.</summary>
    public string Language
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!_languages.ContainsKey(value) && Finds(value) is { } table) Add(table);
            _chosen = _languages.GetValueOrDefault(value, _languages[Fallback]);
            Marks = FindsMarks(value);
            LanguageChanged?.Invoke();
        }
    } = Fallback;

    public string this[string term] =>
        _chosen.TryGetValue(term, out string? text) || _languages[Fallback].TryGetValue(term, out text) ? text : term;

    /// <summary>Takes in a table with a column for the terms and one for each language.</summary>
    public void Add(CsvTable table)
    {
        foreach (string language in table.Columns.Where(static column => column is not (TermColumn or SourceColumn)))
        {
            if (!_languages.TryGetValue(language, out var texts)) _languages[language] = texts = [];
            foreach (var row in table.Rows)
            {
                if (!row.Has(language)) continue;
                if (!texts.TryAdd(row.Text(TermColumn), row.Text(language).Replace("\\n", "\n")))
                    throw new FormatException($"{table.Name}, row {row.Number}: the term '{row.Text(TermColumn)}' has a text already");
            }
        }
        _chosen = _languages.GetValueOrDefault(Language, _languages[Fallback]);
    }

    /// <summary>The chosen language has a text of its own.</summary>
    public bool IsTranslated(string term) => _chosen.ContainsKey(term);

    public bool Has(string term) => _languages[Fallback].ContainsKey(term);

    /// <summary>The term's text with values in its numbered places, such as "{0}" or "{1:00}".</summary>
    public string Format(string term, params ReadOnlySpan<object?> values) => Fill(this[term], values);

    /// <summary>Several parts as one text, as the language joins two of them.</summary>
    /// <param name="term">Has a place for what stands before and one for what follows.</param>
    public string Join(string term, IEnumerable<string> parts) =>
        parts.Aggregate("", (before, part) => before == "" ? part : Format(term, before, part));

    /// <summary>Fills places with names, such as "{level}", beside the numbered ones.</summary>
    public string Format(string term, IReadOnlyDictionary<string, string> named, params ReadOnlySpan<object?> values)
    {
        string text = this[term];
        List<object?> all = [.. values];
        while (all.Count < NumberedPlaces) all.Add(null);
        foreach (var (name, value) in named)
        {
            text = text.Replace($"{{{name}}}", $"{{{all.Count}}}");
            all.Add(value);
        }
        return Fill(text, [.. all]);
    }

    /// <summary>A place without a value stays empty; a text whose braces don't pair is shown as it stands.</summary>
    public static string Fill(string text, params ReadOnlySpan<object?> values)
    {
        if (!text.Contains('{')) return text;
        try
        {
            var format = CompositeFormat.Parse(text);
            if (format.MinimumArgumentCount <= values.Length) return string.Format(Numbers.Marks, format, values);
            object?[] padded = new object?[format.MinimumArgumentCount];
            values.CopyTo(padded);
            return string.Format(Numbers.Marks, format, padded);
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
