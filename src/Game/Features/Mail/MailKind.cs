using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Mail;

/// <summary>What the mails of one type are called, how they look and what they bring.</summary>
public sealed class MailKind
{
    const int FirstAsking = 1000, LastAsking = 99_999;

    static readonly Dictionary<int, MailKind> Kinds =
        GameTable.Open("mails.csv").Rows.SelectMany(ReadRow).ToDictionary(static kind => kind.Type);

    /// <summary>Gifts and thanks among the types that are bought; some of them aren't sent any more.</summary>
    static readonly int[] NeverAsking = [1201, 1202, 1203, 2201, 2202, 4001, 4002, 4003, 4004, 4005, 4013, 8001, 8002, 30001];

    MailKind(CsvRow row, int type)
    {
        // a row may stand for many types that differ by a number
        string number = $"{type - row.Int("base", 0)}";
        Type = type;
        Title = row.Text("title");
        Value = row.Text("value").Replace("{i}", number);
        Picture = row.Text("picture");
        Gifts = row.Read("gives", gives => MailGift.ParseAll(gives.Replace("{i}", number)));
    }

    public int Type { get; }

    /// <summary>A term; "message" for the server's own words, nothing for the name of what it brings.</summary>
    public string Title { get; }

    /// <summary>What stands in the place that the title has: a term or a number.</summary>
    public string Value { get; }

    /// <summary>An icon, or colour and size of a pack; "letter" for a plain letter, nothing for what it brings.</summary>
    public string Picture { get; }

    public IReadOnlyList<MailGift> Gifts { get; }

    /// <summary>The title in the language of the moment, where it is a term.</summary>
    public string Name => RunningGame.Current.Get<Scene>().Terms.Format(Title, Shown);

    string Shown => decimal.TryParse(Value, out decimal amount) ? Numbers.Grouped(amount) : TD.Text(Value);

    public static IEnumerable<MailKind> All => Kinds.Values;

    /// <summary>Null for a type that this game doesn't know.</summary>
    public static MailKind? Of(int type) => Kinds.GetValueOrDefault(type);

    /// <summary>Whether the player is asked first: what was bought can't be returned once it is open.</summary>
    public static bool Asks(int type) => type is >= FirstAsking and <= LastAsking && !NeverAsking.Contains(type);

    static IEnumerable<MailKind> ReadRow(CsvRow row)
    {
        int first = row.Int("first"), last = row.Int("last", first);
        return Enumerable.Range(first, last - first + 1).Select(type => new MailKind(row, type));
    }
}
