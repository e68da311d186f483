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
    [StaysOnDevice] public readonly DB_PrefInt offlineTime = new("offTime");

    public readonly DB_PrefInt stageAvgStartCutCount = new("offStartKill");
    [StaysOnDevice] public readonly DB_PrefLong lastOfflineRewardTimeTicks = new("lorDate");
    public readonly DB_PrefLong killCount = new("aKilCnt");
    public readonly Numbered<DB_PrefInt> nkillCount = Ints("nkillCntC", 1, 15);
}
