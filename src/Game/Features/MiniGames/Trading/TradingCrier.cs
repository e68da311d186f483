using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// Knows which days bring a rumour. What is behind it comes out a day later, and moves the prices: up, more often than down.
/// </summary>
public sealed class TradingCrier
{
    const int QuietTexts = 6, OutOf = 10, Rises = 7;

    static readonly Story[] Stories = GameTable.Open("trading-news.csv")
        .Read(static row => new Story(row.Enum<Trade>("trade"), row.Text("rumour"), row.List("rises"), row.List("falls")));

    static readonly int[][] Plans = [.. GameTable.Open("trading-plans.csv")
        .Read(static row => Enumerable.Repeat(row.List("rumours").Select(int.Parse).ToArray(), row.Int("chances"))).SelectMany(static plan => plan)];

    readonly Random _dice;
    readonly int[] _rumourDays;
    Story? _rumour;

    sealed record Story(Trade Trade, string Rumour, string[] Rises, string[] Falls);

    public TradingCrier(Random dice) => (_dice, _rumourDays) = (dice, Pick(dice, Plans));

    /// <summary>To be asked once for each day, in their order.</summary>
    public TradingNews NewsOf(int day)
    {
        if (_rumourDays.Contains(day))
        {
            _rumour = Pick(_dice, Stories);
            return new(TradingEvent.Rumour, _rumour.Trade, _rumour.Rumour);
        }
        if (_rumour is not { } story) return new(TradingEvent.Nothing, null, $"New/Event_Mini_Trade_Gassip_Nothing{1 + _dice.Next(QuietTexts)}");
        _rumour = null;
        return _dice.Next(OutOf) < Rises
            ? new(TradingEvent.Rise, story.Trade, Pick(_dice, story.Rises))
            : new(TradingEvent.Fall, story.Trade, Pick(_dice, story.Falls));
    }

    static T Pick<T>(Random dice, T[] among) => among[dice.Next(among.Length)];
}
