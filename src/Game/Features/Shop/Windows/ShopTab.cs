namespace Tarnwick.Game.Features.Shop;

/// <summary>The numbers of the shop's tabs, which stay the same when one is hidden, and whether there are those that come and go.</summary>
public static class ShopTab
{
    public const int Diamonds = 0, Packs = 2, Mileage = 8, Offers = 9;

    public static bool HasEvents => ZtGameSetting.Ins.i_halvesk_pack_onoff is 1 or 2;

    public static bool HasLaunchingPacks => ZtGameSetting.Ins.i_event_shop_rotation_no != 0;

    public static bool HasFirstBuy => FirstPurchaseBonus.Claimed < FirstPurchaseBonus.Rewards.Count;

    public static bool HasMileage => ZtGameSetting.Ins.i_mileage_on_off == 1;

    public static bool HasOffers => LimitedOffers.Ins.Count > 0;
}
