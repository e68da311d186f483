using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>Each heroine of the highest rank brings a limited offer when she has just come, once.</summary>
public static class AwakeningOffers
{
    const int TwoDays = 172_800;

    static readonly (int Heroine, int Slot)[] Slots =
        GameTable.Open("ur-awakening-offers.csv").Read(static row => (row.Int("characterIndex"), row.Int("slot")));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The places in the shop of those that should start now.</summary>
    public static IEnumerable<int> Due => Slots.Where(static offer => IsDue(offer.Heroine)).Select(static offer => offer.Slot);

    public static void Start()
    {
        foreach (int slot in Due) ShopManager.instance.HotDealItemSetTime(slot, TwoDays);
    }

    /// <summary>She is here, has never risen, and her offer never ran.</summary>
    static bool IsDue(int heroine) => Player.characterLevelArr[heroine].Value == 1
        && Player.hotDealAwakenURPackTimer[heroine].Value == 0 && Player.hotDealAwakenURPackCount[heroine].Value == 0;
}
