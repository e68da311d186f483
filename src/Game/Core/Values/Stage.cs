namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt currentStageIndex = new("stgCur");
    public readonly DB_PrefInt stageClearIndex = new("stgClear");
    public readonly DB_PrefInt bfBestStgClear = new("bfBestStgClear");
    public readonly DB_PrefInt stgRewardCnt = new("stgRwdCnt");
    public readonly DB_PrefInt getDamageBuffTime = new("atkBfTimer");
    public readonly DB_PrefInt getGoldBuffTime = new("golBfTimer");
    public readonly DB_PrefInt getExpBuffTime = new("expBfTimer");
    public readonly DB_PrefInt getItemBuffTime = new("itemBfTimer");
    public readonly DB_PrefInt damageBuffCount = new("atkBfCnt");
    public readonly DB_PrefInt goldBuffCount = new("golBfCnt");
    public readonly DB_PrefInt expBuffCount = new("expBfCnt");
    public readonly DB_PrefInt itemBuffCount = new("itemBfCnt");
    public readonly DB_PrefInt stageAvgCount = new("offAvrKill");

    /// <summary>Seconds away that haven't been paid for. They belong to this device.</summary>
    public readonly DB_PrefInt offlineTime = new("offTime");

    public readonly DB_PrefInt stageAvgStartCutCount = new("offStartKill");
    public readonly DB_PrefLong lastOfflineRewardTimeTicks = new("lorDate");
    public readonly DB_PrefLong killCount = new("aKilCnt");

    public readonly Numbered<DB_PrefInt> nkillCount = Ints("nkillCntC", 1, 15);
    public DB_PrefInt nkillCountOne => nkillCount[1];
    public DB_PrefInt nkillCountTwo => nkillCount[2];
    public DB_PrefInt nkillCountThree => nkillCount[3];
    public DB_PrefInt nkillCountFour => nkillCount[4];
    public DB_PrefInt nkillCountFive => nkillCount[5];
    public DB_PrefInt nkillCountSix => nkillCount[6];
    public DB_PrefInt nkillCountSeven => nkillCount[7];
    public DB_PrefInt nkillCountEight => nkillCount[8];
    public DB_PrefInt nkillCountNine => nkillCount[9];
    public DB_PrefInt nkillCountTen => nkillCount[10];
    public DB_PrefInt nkillCountEleven => nkillCount[11];
    public DB_PrefInt nkillCountTwelve => nkillCount[12];
    public DB_PrefInt nkillCountThirteen => nkillCount[13];
    public DB_PrefInt nkillCountFourteen => nkillCount[14];
    public DB_PrefInt nkillCountFifteen => nkillCount[15];
}
