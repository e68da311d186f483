namespace Tarnwick.Game.Core;

/// <summary>The limited offers that run now. It tells those who follow it when one begins or ends.</summary>
public sealed class LimitedOffers : Followed
{
    const int FirstUR = 0, FirstOfHighestRank = 24;

    int _running;
    LimitedOffer? _unseen;

    public static LimitedOffers Ins => RunningGame.Current.Get<LimitedOffers>();

    /// <summary>In the order of their slots.</summary>
    public IEnumerable<LimitedOffer> Running => LimitedOffer.All.Where(static offer => offer.Runs);

    /// <summary>How many the main screen and the shop count; the first one comes on top of them.</summary>
    public int Count => Running.Count(static offer => offer.Slot != FirstUR);

    /// <summary>The one that ends first.</summary>
    public LimitedOffer? Next => Running.MinBy(static offer => offer.SecondsLeft);

    /// <summary>The newest one, until the player has seen it or it has ended.</summary>
    public LimitedOffer? Unseen => _unseen is { Runs: true } ? _unseen : null;

    /// <summary>One that runs already goes on as it did.</summary>
    public void Begin(LimitedOffer offer, int seconds)
    {
        if (offer.Runs) return;
        offer.End.Value = ZtTime.Ins.GetEpochTimeForDBSave(seconds);
        _unseen = offer;
        _running = Running.Count();
        TellChange();
    }

    public void Seen() => _unseen = null;

    /// <summary>To be called each second and after purchases: one may have ended.</summary>
    public void Review()
    {
        int running = Running.Count();
        if (running == _running) return;
        _running = running;
        TellChange();
    }

    /// <summary>Those that a player has earned before there were any, or while the game was closed.</summary>
    public static void CatchUp()
    {
        foreach (var offer in LimitedOffer.All.Where(static offer => offer.IsOverdue)) ShopManager.instance.OfferOnce(offer.Slot);
    }

    /// <summary>The first heroine of the highest rank has come.</summary>
    public static void GreetFirstUR()
    {
        int owned = Enumerable.Range(FirstOfHighestRank, DB_PlayerGameData.characterAllCount - FirstOfHighestRank).Count(CharacterInfo.IsOwned);
        if (owned == 1) ShopManager.instance.OfferOnce(FirstUR);
    }
}
