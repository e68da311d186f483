/*
 * Shows a table of six chances beside a run of twelve cards. The page deals when it starts; one
 * button deals again, the other turns all cards of the run.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Chances, and what they bring: cards that are dealt and turned.</summary>
sealed class RevealPage : Row
{
    static readonly decimal[] Odds = [50, 32.5m, 12, 4.4m, 1, .1m];

    readonly RevealRun _run;

    public RevealPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Start;
        var again = Buttons.Make("Gallery/Again", Style.Violet, Deal);
        // The run is made on the next line from a row that holds this button, so the lambda may
        // read the field only when clicked.
        var openAll = Buttons.Make("Summon/OpenAll", Style.Honey, () => _run!.TurnAll());
        _run = new RevealRun(new Row { Pin = new(.5f, 1), Gap = Style.Gap, Content = [again, openAll] }, new(20, 20, 20, 76));
        var table = new OddsTable { Width = 620, Height = 290 };
        Add(table);
        Add(new Panel(Style.Header) { Grow = 1, Height = 900, Content = [_run] });
        table.RefreshedBy(() => table.Show("Summon/OfWeapons", "", [.. Odds.Select(static (percent, rank) => Chance.OfRank(rank, percent))]));
    }

    protected override void OnStart() => Deal();

    /// <summary>
    /// i % 6 runs through 0 to 5 twice, so that each rank in Odds gets two cards.
    /// </summary>
    void Deal() => _run.Deal([.. Enumerable.Range(0, 12).Select(static i => Card(i % 6))], isFaceUp: false, .684f);

    static RevealCard Card(int rank) =>
        new(RevealLight.OfThing(rank), () => new ItemTile($"Gun_{rank * 4}", "", RankMarks.Color(rank)) { Fills = true });
}
