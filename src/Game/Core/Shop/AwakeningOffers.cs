using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>Each heroine of the highest rank brings a limited offer when she has just come, once.</summary>
public static class AwakeningOffers
{
    static readonly (int Heroine, int Slot)[] Slots =
        GameTable.Open("ur-awakening-offers.csv").Read(static row => (row.Int("characterIndex"), row.Int("slot")));

    /// <summary>All who bring one.</summary>
    public static IEnumerable<int> Heroines => Slots.Select(static offer => offer.Heroine);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The places in the shop of those that should start now: she is here, and has never risen.</summary>
    public static IEnumerable<int> Due => Slots
        .Where(static offer => Player.characterLevelArr[offer.Heroine].Value == 1 && LimitedOffer.Of(offer.Slot).IsFresh)
        .Select(static offer => offer.Slot);

    public static void Start()
    {
        foreach (int slot in Due) ShopManager.instance.OfferOnce(slot);
    }
}
