using System.Globalization;
using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>What a leaderboard ranks and how that reads. One that only shows the leaders of others has no scores of its own.</summary>
public sealed class BoardKind
{
    static readonly BoardKind[] Table = GameTable.Open("ranking-boards.csv").Read(static row => new BoardKind(row));

    readonly string _score;
    readonly NamedAmount _own;
    readonly int[] _leadersOf;

    BoardKind(CsvRow row)
    {
        Number = row.Int("number");
        Group = row.Text("group");
        Icon = row.Text("icon");
        Name = row.Text("name");
        _score = row.Text("score");
        _own = new(row, "own");
        Personal = row.Text("personal");
        _leadersOf = [.. row.List("leadersOf").Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];
    }

    public static IReadOnlyList<BoardKind> All { get; } = [.. Table.Where(static kind => !kind.IsOfRaid)];

    /// <summary>They have a window of their own.</summary>
    public static IReadOnlyList<BoardKind> OfRaid { get; } = [.. Table.Where(static kind => kind.IsOfRaid)];

    public int Number { get; }

    /// <summary>A term: boards of one group stand together.</summary>
    public string Group { get; }

    public string Icon { get; }

    /// <summary>A term, told among the boards of its group.</summary>
    public string Name { get; }

    /// <summary>The key of the player's own place.</summary>
    public string Personal { get; }

    /// <summary>The boards whose leaders it shows, in the order of its rows.</summary>
    public IEnumerable<BoardKind> LeadersOf => _leadersOf.Select(static number => Table.First(kind => kind.Number == number));

    public bool ShowsLeaders => _leadersOf.Length > 0;

    public RankingBoard Board => RankingBoards.Ins[Number];

    /// <summary>What the player herself has reached.</summary>
    public decimal OwnScore => _own.Value?.Amount ?? 0;

    /// <summary>Players of all servers meet there.</summary>
    public bool IsOfRaid => Number >= RankingBoards.FirstOfRaid;

    /// <summary>Damage of raids is recorded in a unit of the server's.</summary>
    public string Write(decimal score) => RunningGame.Current.Get<Scene>().Terms.Format(
        _score, Words.Amount(IsOfRaid ? Saturating.Product(score, ZtGameSetting.Ins.i_world_raid_min) : score));
}
