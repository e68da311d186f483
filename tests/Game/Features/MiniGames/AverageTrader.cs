namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// Trades as most people do: she listens to the crier, buys what is talked about or cheap, sells what brings a little more
/// than it cost, and needs a moment for each deed.
/// </summary>
sealed class AverageTrader
{
    const float Reads = 3, Clicks = 1.5f, Gain = 1.1f, Cheap = .9f;

    int _day = -1;
    float _wait;

    /// <summary>To be asked in each step.</summary>
    /// <returns>What she buys or sells now, all that goes; nothing most of the time.</returns>
    public (TradingGood Good, bool Sells)? Next(TradingRound round)
    {
        if (round.Waits || round.IsOver || round.Day < 0) return null;
        if (_day != round.Day) (_day, _wait) = (round.Day, Reads);
        if ((_wait -= MiniGameRound.Step) > 0) return null;
        _wait = Clicks;
        if (round.Market.FirstOrDefault(good => round.MostToSell(good) > 0 && round.PriceOf(good) > Gain * round.Store[good].Paid) is { } dear) return (dear, true);
        // what is bought on the last day only comes back at its price
        if (round.Day == TradingRound.Days - 1) return null;
        var good = round.Market.Where(good => round.MostToBuy(good) > 0 && IsWorthIt(round, good)).OrderBy(good => (double)round.PriceOf(good) / good.Price).FirstOrDefault();
        return good is null ? null : (good, false);
    }

    /// <returns>Her score.</returns>
    public int Play(Random dice)
    {
        var round = new TradingRound(dice);
        while (!round.IsOver)
        {
            round.Advance();
            if (Next(round) is not var (good, sells)) continue;
            Assert.True(sells ? round.Sell(good, round.MostToSell(good)) : round.Buy(good, round.MostToBuy(good)));
        }
        return round.Score;
    }

    static bool IsWorthIt(TradingRound round, TradingGood good) =>
        round.News is { Event: TradingEvent.Rumour or TradingEvent.Fall } news && news.Of == good.Trade || round.PriceOf(good) < Cheap * good.Price;
}
