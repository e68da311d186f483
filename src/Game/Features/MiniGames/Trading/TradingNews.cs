namespace Tarnwick.Game.Features.MiniGames;

public enum TradingEvent { Nothing, Rumour, Rise, Fall }

/// <summary>What the crier tells on a day.</summary>
/// <param name="Of">Whose prices it is about; nothing when there is nothing to report.</param>
/// <param name="Text">A term.</param>
public sealed record TradingNews(TradingEvent Event, Trade? Of, string Text)
{
    /// <summary>Between which shares of its usual price a good is sold on such a day.</summary>
    public (float Least, float Most) PricesOf(TradingGood good) => (good.Trade == Of ? Event : TradingEvent.Nothing) switch
    {
        TradingEvent.Rise => (1.3f, 2),
        TradingEvent.Fall => (.5f, .8f),
        _ => (.8f, 1.3f),
    };
}
