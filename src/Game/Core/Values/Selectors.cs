namespace Tarnwick.Game.Core;

/// <summary>Some events take turns; these find the values of the one that runs, or null where the server names an unknown one.</summary>
public sealed partial class DB_PlayerGameData
{
    static int MiniGame => Today.Ins.miniTwoWeek;

    /// <summary>What the player is called, also before she has chosen a name.</summary>
    public string ShownName => nickname.Value is { Length: > 0 } name ? name : "Tarnwick";

    /// <summary>The keys of dungeons, some of which come back each day.</summary>
    public DB_PrefInt[] DungeonKeys => [soulTowerKey, treasureIslandKey, mineKey, landOfTrialsKey, diceDungeonKey, exploreKey];

    public DB_PrefInt EquippedCharacterProfile_M() =>
        equippedCharacterProfile.Value == -1 ? equippedCharacter : equippedCharacterProfile;

    public DB_PrefInt? HDEvtCntN() => OfEvent(currentSevenAttNum, hundredEventCnt, tavrimoEventCnt);

    public DB_PrefInt? HDRwdCnt() => OfEvent(currentSevenAttNum, hundredRwdCnt, tavrimoRwdCnt);

    public DB_PrefInt? PickEvtPoint() => OfEvent(pickEvtPointReset, pickEvtPoint0, pickEvtPoint1);

    public DB_PrefInt[]? PickEvtBuyCnt() => OfEvent(pickEvtPointReset, pickEvtBuyCnt0, pickEvtBuyCnt1);

    public DB_PrefInt MiniGameMoney() => OfMiniGame(halfGameMoney, miniGame2Money, miniGame3Money, miniGame4Money);

    public string MiniGameMoneyImg() => OfMiniGame("halfGameMoney", "mini2Coin", "mini3Coin", "mini4Coin");

    public DB_PrefInt[] MiniGameShop() => OfMiniGame(halfGameShop, miniGame2Shop, miniGame3Shop, miniGame4Shop);

    public DB_PrefInt[] MiniGameShopPackage() =>
        OfMiniGame(halfGameShopPackage, miniGame2ShopPackage, miniGame3ShopPackage, miniGame4ShopPackage);

    static T? OfEvent<T>(DB_PrefInt number, T first, T second) where T : class => number.Value switch
    {
        0 => first,
        1 => second,
        _ => null,
    };

    static T OfMiniGame<T>(T first, T second, T third, T fourth) => MiniGame switch
    {
        1 => second,
        2 => third,
        3 => fourth,
        _ => first,
    };
}
