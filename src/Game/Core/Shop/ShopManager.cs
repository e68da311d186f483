using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>The hub of the shop: the odds of equipment, and where limited offers begin.</summary>
public sealed class ShopManager
{
    const int Grades = 6;

    public static ShopManager instance => RunningGame.Current.Get<ShopManager>();

    /// <summary>The chance of each grade in percent, a row for each summon level from 0 on.</summary>
    public float[][] gachaRate { get; } = GameTable.Open("equipment-summon-levels.csv")
        .Read(static row => Enumerable.Range(0, Grades).Select(grade => row.Float($"rank{grade}")).ToArray());

    /// <summary>Each limited offer comes once in an account's life.</summary>
    public void OfferOnce(int slot)
    {
        var offer = LimitedOffer.Of(slot);
        if (offer.IsFresh) HotDealItemSetTime(slot, offer.Seconds);
    }

    /// <summary>Starts a limited offer unless it runs already.</summary>
    public void HotDealItemSetTime(int slot, int seconds) => LimitedOffers.Ins.Begin(LimitedOffer.Of(slot), seconds);
}
