namespace Tarnwick.Game.Features.Exchange;

/// <summary>Where an event's own coins are exchanged for goods.</summary>
public enum ExchangeShop { Rotation, MiniGame, Collaboration }

static class ExchangeShops
{
    static readonly GoodsType[] CoinsOfMiniGames = [GoodsType.MiniEventCoin, GoodsType.Mini2Coin, GoodsType.Mini3Coin, GoodsType.Mini4Coin];

    static int RotationNow => ZtGameSetting.Ins.i_event_rotation_no is not 0 and var set ? set : Today.Ins.rotationEvtWeek;

    /// <summary>What it takes now: each mini game has coins of its own.</summary>
    public static GoodsType Coins(this ExchangeShop shop) => shop switch
    {
        ExchangeShop.Rotation => GoodsType.RotationGoods,
        ExchangeShop.MiniGame => CoinsOfMiniGames.ElementAtOrDefault(Today.Ins.miniTwoWeek),
        _ => GoodsType.PickEvtPoint,
    };

    /// <summary>Coins of a rotation that is over buy nothing until the next one has begun.</summary>
    public static bool IsOpen(this ExchangeShop shop) =>
        shop != ExchangeShop.Rotation || DB_PlayerGameData.Ins.currentEventRotationNum.Value == RotationNow;
}
