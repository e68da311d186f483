namespace Tarnwick.Game.Features.Shop;

/// <summary>Gives a bought product its effects, once a receipt.</summary>
static class ProductGrant
{
    /// <summary>It travels with the goods, or who gets them back from the server would be given them twice.</summary>
    const string HadKey = "grantedReceipts";

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <returns>False when this receipt has had its effects already.</returns>
    public static bool Once(StoreProduct product, string token)
    {
        string[] had = DB_Pref.GetPrefString(HadKey).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (had.Contains(token)) return false;
        // the store never reports again what it has forgotten
        var pending = TestStore.Ins.Unconfirmed().Select(static purchase => purchase.Token);
        // a pet makes her stronger as soon as it joins
        GrowthShop.Ins.Grow(() =>
        {
            DB_Pref.SetPrefString(HadKey, string.Join(' ', had.Intersect(pending).Append(token)));
            product.Effect.Apply();
            if (Player.bonusAttDate.Value == 0) Player.bonusAttDate.Value = 1;
            PurchaseDays.Count();
        });
        return true;
    }
}
