namespace Tarnwick.Game.Features.Shop;

/// <summary>For mileage luck sends a heroine of the highest rank.</summary>
public static class MileageHeroine
{
    const int Counter = 1;

    public static GoodsAmount Price { get; } = new(GoodsType.Mileage, 3_000);

    public static bool Buy()
    {
        ItemEarnDataContainer? given = null;
        DB_Pref.SaveTogether(() =>
        {
            if (!Price.Take()) return;
            DB_PlayerGameData.Ins.mileageBuyCntAcc[Counter].Value++;
            given = CharacterGrant.Give(URDraw.Of("any").Next(), startsOffers: true);
        });
        if (given is null) return false;
        MileageGood.Finish(given);
        return true;
    }
}
