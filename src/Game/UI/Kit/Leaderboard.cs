namespace Tarnwick.Game.UI;

/// <summary>The best three on their steps, and the places after them in a list. A click on a name copies it.</summary>
public sealed class Leaderboard : Row
{
    /// <summary>Stands where nobody has come yet.</summary>
    public const string Nobody = "???";

    public const float PodiumWidth = 848;

    const int Places = 100;

    readonly Podium _podium = new() { Width = PodiumWidth };
    readonly RecycledList<RankLine, RankRow> _list = new(static () => new RankRow(), static (row, line) => row.Show(line))
    {
        Grow = 1,
        Pad = new(0, 0, 18, 0),
        RowHeight = 57,
        Gap = 8,
        LeastTileWidth = 500,
        Bar = Style.Track,
    };

    public Leaderboard()
    {
        Gap = 14;
        Items = Align.Stretch;
        Add(_podium);
        Add(_list);
    }

    /// <param name="write">A score as the player reads it.</param>
    public void Show(IReadOnlyList<RankingRow> rows, Func<decimal, string> write)
    {
        RankLine[] lines = [.. Enumerable.Range(0, Places).Select(place => LineOf(rows, place, write))];
        _podium.Show(lines.AsSpan(0, Podium.Places));
        _list.Items = lines[Podium.Places..];
        _list.ScrollTo(0);
    }

    static RankLine LineOf(IReadOnlyList<RankingRow> rows, int place, Func<decimal, string> write)
    {
        if (place >= rows.Count) return new(place + 1, "", "", "", 0, -1);
        var row = rows[place];
        decimal best = rows[0].RankVal;
        return new(row.RankOrder, row.Nickname, row.ShownName, write(row.RankVal), best > 0 ? (float)(row.RankVal / best) : 0, row.EHeroIdx);
    }
}
