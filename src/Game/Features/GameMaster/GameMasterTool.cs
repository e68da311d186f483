#if DEBUG
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.GameMaster;

/// <summary>Shortcuts for those who check the game. They exist in developers' builds only.</summary>
public static partial class GameMasterTool
{
    const int Day = 24 * 60 * 60;

    public static readonly (string Name, Action Do)[] Deeds =
    [
        ("Everything", Test), ("Gold", TestGold), ("Diamonds", TestDiamond), ("Materials", GetMaterial), ("Better forged gear", WearBetterForged), ("Gear to merge", GiveGear),
        ("Daily rewards", GetMissiondaily_test), ("Weekly rewards", GetMissionweekly_test),
        ("All heroines", TestAllCharacter), ("All places", TestContentsAllOpen), ("20 stages", TestStagePlus20),
        ("5000 kills", TestKillPlus5000), ("1000 summons", TestSummonCntPlus1000), ("All offers", TestHotDealAllOpen),
        ("End of first talks", TestGuide), ("Second talks", Testnpc_Two),
        ("Next day", TestNextOneDay), ("Next week", TestNextOneWeekly), ("Next two weeks", TestNextTwoWeekly), ("Next month", TestNextOneMonth),
        ("Forget everything", ClickReset),
    ];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static void TestGold() => Player.money.Value += 100_000_000;

    public static void TestDiamond() => Player.diamond.Value += 100_000;

    public static void GetMaterial() => Player.setChangeTicket.Value += 10;

    public static void TestContentsAllOpen() => Player.questGuideNumber.Value += 1000;

    public static void TestStagePlus20() => Player.stageClearIndex.Value += 20;

    public static void TestHotDealAllOpen()
    {
        foreach (var offer in LimitedOffer.All) ShopManager.instance.HotDealItemSetTime(offer.Slot, offer.Seconds);
    }

    public static void TestKillPlus5000()
    {
        Player.killCount.Value += 5000;
        Player.sevenMonsterKillCnt.Value += 5000;
        Add(1000, Player.fishDay, Player.fishFood1, Player.fishFood2, Player.fishFood3);
    }

    public static void TestSummonCntPlus1000() => Add(1000,
        Player.sumCharacterTicketSummonCount, Player.sumPickUpTicketSummonCount, Player.sumWeaponTicketSummonCount, Player.sumRingTicketSummonCount);

    /// <summary>The friend's first gauge is about to be full.</summary>
    public static void TestGuide() => SetTalks(quest: 248, talks: 55);

    /// <summary>Just before the friend's second gauge.</summary>
    public static void Testnpc_Two()
    {
        SetTalks(quest: 249, talks: 55);
        Player.stageClearIndex.Value = 99;
        Player.questLikeAbilityNumber.Value = 0;
    }

    public static void GetMissiondaily_test()
    {
        new GoodsAmount(GoodsType.Diamond, 1800).Give();
        Player.characterSummonTicket.Value += 20;
        Add(2, Player.luckyBox, Player.heroSoul);
    }

    public static void GetMissionweekly_test()
    {
        new GoodsAmount(GoodsType.Diamond, 10_000).Give();
        Player.characterSummonTicket.Value += 200;
        Player.heroSoul.Value += 20;
    }

    /// <summary>Every account on this device goes, and the game ends; what the server keeps stays.</summary>
    public static void ClickReset()
    {
        var terms = RunningGame.Current.Get<Scene>().Terms;
        UI_PopUp.AskBeforeLoss(terms["GameMaster/Reset"], terms["GameMaster/ResetAll"], ZtAuth.Ins.Logout_Auth);
    }

    static void SetTalks(int quest, int talks)
    {
        Player.questGuideNumber.Value = quest;
        Player.npcDialogueCnt.Value = talks;
        Player.npcDialogueRewardCnt.Value = 0;
    }

    static void Add(int amount, params ReadOnlySpan<DB_PrefInt> values)
    {
        foreach (var value in values) value.Value += amount;
    }
}
#endif
