using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exchange;

/// <summary>Where coins of their own are exchanged for goods.</summary>
public enum ExchangeShop { Rotation, MiniGame, Collaboration, Raid }

static class ExchangeShops
{
    static readonly GoodsType[] CoinsOfMiniGames = [GoodsType.MiniEventCoin, GoodsType.Mini2Coin, GoodsType.Mini3Coin, GoodsType.Mini4Coin];

    static int RotationNow => ZtGameSetting.Ins.i_event_rotation_no is not 0 and var set ? set : Today.Ins.rotationEvtWeek;

    /// <summary>What it takes now: each mini game has coins of its own.</summary>
    public static GoodsType Coins(this ExchangeShop shop) => shop switch
    {
        ExchangeShop.Rotation => GoodsType.RotationGoods,
        ExchangeShop.MiniGame => CoinsOfMiniGames.ElementAtOrDefault(Today.Ins.miniTwoWeek),
        ExchangeShop.Raid => GoodsType.TokenOfCourage,
        _ => GoodsType.PickEvtPoint,
    };

    /// <summary>Coins of a rotation that is over buy nothing until the next one has begun.</summary>
    public static bool IsOpen(this ExchangeShop shop) => shop switch
    {
        ExchangeShop.Rotation => DB_PlayerGameData.Ins.currentEventRotationNum.Value == RotationNow,
        ExchangeShop.Raid => RaidSeason.IsOpen,
        _ => true,
    };

    /// <summary>Why it sells nothing then; a term.</summary>
    public static string Closed(this ExchangeShop shop) => shop == ExchangeShop.Raid ? "Season/ShopRests" : "Exchange/Over";

    /// <summary>When all that it sells is there again.</summary>
    public static StockPeriod Period(this ExchangeShop shop) => shop switch
    {
        ExchangeShop.Raid => StockPeriod.Day,
        ExchangeShop.MiniGame => StockPeriod.TwoWeeks,
        _ => StockPeriod.Ever,
    };

    /// <summary>The server keeps purchases that the player couldn't win once more.</summary>
    public static void Save(this ExchangeShop shop, bool isLimited)
    {
        if (shop == ExchangeShop.Raid) ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.BoughtForRaidCoins, true);
        else if (shop == ExchangeShop.Collaboration && isLimited) ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.BoughtForPoints, false);
    }
}
