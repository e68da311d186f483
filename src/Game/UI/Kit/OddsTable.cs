using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>How likely something is.</summary>
/// <param name="Inside">What its box shows below the numbers' place; its rank, its goods.</param>
public sealed record Chance(SKColor Color, decimal Percent, Func<Node> Inside)
{
    /// <summary>A rank with its percentage, and below ten percent the same in draws.</summary>
    /// <param name="opens">Why it can't come yet.</param>
    /// <param name="below">Stands under the numbers.</param>
    public static Chance OfRank(int rank, decimal percent, string opens = "", Node? below = null) => new(RankMarks.Color(rank), percent, () => new Column
    {
        Along = Align.Center,
        Items = Align.Center,
        Content =
        [
            new IconView($"{rank}a", below is null ? 50 : 38),
            percent > 0 ? Words.Plain(Written(percent), Style.BodyText with { LineHeight = 1.1f }, Align.Center) : new IconView(Icon.Lock, 28),
            percent > 0 ? InDraws(percent) : Words.Plain(opens, Style.NoteText with { Color = Style.Text }, Align.Center),
            below,
        ],
    });

    public static string Written(decimal percent) => percent.ToString("0.####", Numbers.Marks) + "%";

    /// <summary>Above a tenth the percentage says it better.</summary>
    static Label? InDraws(decimal percent)
    {
        if (percent >= 10) return null;
        return Words.Term("Kit/OneIn", Style.NoteText with { Color = Style.Text }, Align.Center, Words.Whole((long)Math.Round(100 / percent)));
    }
}

/// <summary>A hundred cards as they would fall, and below what each colour means.</summary>
public sealed class OddsTable : Column
{
    readonly Label _of = new(Style.BodyText) { Grow = 1 }, _aside = new(Style.NoteText, Align.End);
    readonly HundredCards _cards;
    readonly Row _chances = new() { Grow = 1, Gap = 8, Items = Align.Stretch };

    /// <param name="rows">In which the cards lie.</param>
    public OddsTable(int rows = 4)
    {
        Gap = 8;
        _cards = new HundredCards(rows) { Height = rows * 28 };
        Add(new Row { Height = 24, Gap = Style.Gap, Content = [_of, _aside] });
        Add(_cards);
        Add(_chances);
    }

    /// <param name="of">A term: of a hundred what.</param>
    /// <param name="aside">What else is true.</param>
    public void Show(string of, string aside, IReadOnlyList<Chance> chances)
    {
        _of.Term = of;
        _aside.Text = aside;
        _cards.Chances = chances;
        _chances.Refill(chances.Select(Box));
    }

    static Panel Box(Chance chance) => new(Style.Patch(chance.Color) with { Border = chance.Color, BorderWidth = 3 })
    {
        Grow = 1, Alpha = chance.Percent > 0 ? 1 : .6f, Content = [chance.Inside()],
    };
}
