using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>News are about all goods of one trade.</summary>
public enum Trade { Food, Ore, Magic }

/// <summary>What can be bought and sold in the trading game.</summary>
/// <param name="Number">Its place among all of them, from 0.</param>
/// <param name="Name">A term.</param>
/// <param name="Price">What it usually costs.</param>
public sealed record TradingGood(int Number, Trade Trade, string Name, int Price, string Picture)
{
    public static IReadOnlyList<TradingGood> All { get; } = GameTable.Open("trading-goods.csv")
        .Read(static row => new TradingGood(row.Number - 1, row.Enum<Trade>("trade"), row.Text("name"), row.Int("price"), row.Text("picture")));
}
