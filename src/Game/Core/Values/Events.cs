/*
 * Holds the saved counters and timers of play-time rewards, attendance, pick-up points, the
 * rotation shop, the seven-day event and the reward boxes. Nearly all are independent whole
 * numbers under short keys, and the few longs hold times. Many keys differ by a single letter, so
 * a new one has to be compared with those already here: two fields with the same key would share
 * one saved value.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Play-time rewards
    public readonly Numbered<DB_PrefInt> timeRwd = Ints("timeRwd", 1, 3);

    /// <summary>
    /// A number follows directly after each key, so timeRwd1 and timeRwdCnt1 stay apart although
    /// one key begins with the other.
    /// </summary>
    public readonly Numbered<DB_PrefInt> timeRwdCnt = Ints("timeRwdCnt", 1, 3);

    // Seven-day attendance events
    public readonly DB_PrefInt currentSevenAttNum = new("cSACnt");
    public readonly DB_PrefInt hundredEventCnt = new("hDEvtCntN");
    public readonly DB_PrefInt hundredRwdCnt = new("hDRwdCnt");
    /// <summary>
    /// The keys of this event begin with sA, as does sARCnt of sevenAbilityCnt, which belongs to
    /// the seven-day event.
    /// </summary>
    public readonly DB_PrefInt tavrimoEventCnt = new("sAEvtCntN");
    public readonly DB_PrefInt tavrimoRwdCnt = new("sARwdCnt");
    /// <summary>
    /// Starts at -1 rather than 0, so a time that was never set can be told from a saved 0.
    /// </summary>
    public readonly DB_PrefLong tavrimoLimitTime = new("sALTime", -1);

    // Pick-up event points
    public readonly DB_PrefInt pickEvtPointReset = new("pickEvtPointReset");
    /// <summary>
    /// The fields count from 0 while the keys use letters: 0 goes with A and 1 with B. The purchase
    /// arrays below pair up in the same way, so pickEvtBuyCnt1[0] is saved as pickEvtBuyCntB0.
    /// </summary>
    public readonly DB_PrefInt pickEvtPoint0 = new("pickEvtPointA");
    public readonly DB_PrefInt pickEvtPoint1 = new("pickEvtPointB");

    public readonly DB_PrefInt[] pickEvtBuyCnt0 = IntArray("pickEvtBuyCntA", 11);
    public readonly DB_PrefInt[] pickEvtBuyCnt1 = IntArray("pickEvtBuyCntB", 11);

    // Attendance boards
    public readonly DB_PrefInt bonusAttDate = new("bonusAD");
    public readonly DB_PrefInt bonusGetCnt = new("bonusGC");
    public readonly DB_PrefInt attendanceDay = new("attDay");
    public readonly DB_PrefInt attendanceDayRwdCnt = new("attDayRwd");
    public readonly DB_PrefInt attendanceDayAdsCnt = new("attDayAdsRwd");
    /// <summary>
    /// Starts at 1, unlike the counters around it, so a player with nothing saved begins with a
    /// non-zero value.
    /// </summary>
    public readonly DB_PrefInt attendanceAvailable = new("atAva", 1);
    public readonly DB_PrefInt dailyKillCount = new("dKilCnt");
    public readonly DB_PrefInt dailyKillRewardEarned = new("dKilFreNum");
    public readonly DB_PrefInt dailyKillAdsRewardEarned = new("dKilAdsNum");
    public readonly DB_PrefInt noobDailyCount = new("nLogCnt");
    public readonly DB_PrefInt noobDailyRewardCount = new("nLogRewCnt");
    public readonly DB_PrefInt repeatDailyCount = new("rAttCnt");
    public readonly DB_PrefInt repeatDailyRwdCount = new("rARwdCnt");
    public readonly DB_PrefInt repeatDailyTimer = new("rAttTimer");

    // Rotation exchange shop
    public readonly DB_PrefInt rota1BuyCount = new("rotUrCnt");
    public readonly DB_PrefInt rota2BuyCount = new("rotSrCnt");
    public readonly DB_PrefInt rota3BuyCount = new("rotRcnt");
    public readonly DB_PrefInt rota4BuyCount = new("rotChaCnt");
    public readonly DB_PrefInt rota5BuyCount = new("rotWeaCnt");
    public readonly DB_PrefInt rota6BuyCount = new("rotRinCnt");
    public readonly DB_PrefInt rota7BuyCount = new("rotEstonCnt");
    public readonly DB_PrefInt rota8BuyCount = new("rotGolCnt");
    public readonly DB_PrefInt currentEventRotationNum = new("eRoNum");
    public readonly DB_PrefInt currentEventShopNum = new("eRoSNum");

    // Seven-day event
    public readonly DB_PrefInt sevenAdsCnt = new("sAdsCnt");
    public readonly DB_PrefInt sevenTreasureCnt = new("sTreCnt");
    public readonly DB_PrefInt sevenSoulCnt = new("sSoulCnt");
    public readonly DB_PrefInt sevenDailyCnt = new("sDECnt");
    public readonly DB_PrefInt sevenCubeCnt = new("sCubeCnt");
    public readonly DB_PrefInt sevenCharacterSumCnt = new("sCSCnt");
    public readonly DB_PrefInt sevenCharacterUpCnt = new("sCUCnt");
    public readonly DB_PrefInt sevenCharacterAwakenCnt = new("sCACnt");
    public readonly DB_PrefInt sevenWeaponSumCnt = new("sWSCnt");
    public readonly DB_PrefInt sevenWeaponMergeCnt = new("sWMCnt");
    public readonly DB_PrefInt sevenWeaponAwakenCnt = new("sWACnt");
    public readonly DB_PrefInt sevenRingSumCnt = new("sRSCnt");
    public readonly DB_PrefInt sevenRingMergeCnt = new("sRMCnt");
    public readonly DB_PrefInt sevenRingAwakenCnt = new("sRACnt");
    public readonly DB_PrefInt sevenSkillSumCnt = new("sSSCnt");
    public readonly DB_PrefInt sevenAbilityCnt = new("sARCnt");
    public readonly DB_PrefInt sevenEnterGameTime = new("sEGTime");
    public readonly DB_PrefInt sevenGachaEventCnt = new("sGECnt");
    public readonly DB_PrefInt sevenBuyItemCnt = new("sBICnt");
    public readonly DB_PrefInt sevenRakingRwdCnt = new("sRRCnt");
    public readonly DB_PrefInt sevenMonsterKillCnt = new("sMKCnt");
    public readonly DB_PrefInt sevenAttendanceCnt = new("sMACnt");
    public readonly DB_PrefInt sevenGoalRewardCnt = new("sGRCnt");

    /// <summary>
    /// The keys run from sMRCnt0 to sMRCnt48, one for each element. A shorter array would leave the
    /// values behind its end unread, while a longer one adds keys and leaves the old ones in place.
    /// </summary>
    public readonly DB_PrefInt[] sevenMissionRwdCnts = IntArray("sMRCnt", 49);

    // Reward boxes and sharing
    public readonly DB_PrefInt repeatBoxSoulTowerCnt = new("rbSoulCnt");
    /// <summary>
    /// The first key has no number, and the next two end in 1 and 2. IntArray would look for
    /// bRewardCnt0 and miss this value.
    /// </summary>
    public readonly DB_PrefInt bossBoxRewardCount = new("bRewardCnt");
    public readonly DB_PrefInt bossBoxRewardCount1 = new("bRewardCnt1");
    public readonly DB_PrefInt bossBoxRewardCount2 = new("bRewardCnt2");
    [StaysOnDevice] public readonly DB_PrefInt box2RewardCount = new("bTwoRwdCnt");
    public readonly DB_PrefInt shareEvtRwd = new("sERwd");
    /// <summary>
    /// Starts at -1 for a timer that was never set, and carries StaysOnDevice together with
    /// box2RewardCount, so the pair is treated alike.
    /// </summary>
    [StaysOnDevice] public readonly DB_PrefLong box2Timer = new("bTwoTimer", -1);
}
