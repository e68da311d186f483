/*
 * Fills a leaderboard with seven sample rows and sets the player's own place beneath it.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A leaderboard with more places than players.</summary>
sealed class RankingPage : Column
{
    static readonly string[] Names = ["Marzipan", "Juniper", "Nutmeg", "Olive", "Tamarind", "Peachy", "Clove"];

    public RankingPage()
    {
        Fills = true;
        Gap = 14;
        var (board, own) = (new Leaderboard { Grow = 1 }, new OwnPlace());
        // Scores fall in growing steps: 1400, 1370, 1280, down to 320. The product 11 * i is taken
        // modulo 60 before 52 is added, so the seventh row gets 58.
        board.Show([.. Names.Select(static (name, i) => new RankingRow(i + 1, 1400 - 30 * i * i, name, 52 + 11 * i % 60))], Write);
        own.Show(87, 28, "Amberlyn", Write(342));
        Add(board);
        Add(own);
    }

    static string Write(decimal score) => TextTable.Fill("Stage {0}", Words.Amount(score));
}
