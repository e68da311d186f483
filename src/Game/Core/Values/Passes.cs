namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt buyAttendancePass = new("logPassCnt");
    public readonly DB_PrefInt getAttendanceFreeCount = new("logFreeCnt");
    public readonly DB_PrefInt getAttendancePayCount = new("logPaidCnt");
    public readonly DB_PrefInt buyKillPass = new("kilPassCnt");
    public readonly DB_PrefInt getKillFreeCount = new("kilFreeCnt");
    public readonly DB_PrefInt getKillPayCount = new("kilPaidCnt");
    public readonly DB_PrefInt buyStagePass = new("stgPassCnt");
    public readonly DB_PrefInt cntStagePassFreeRwd = new("stgFreeCnt");
    public readonly DB_PrefInt cntStagePassPaidRwd = new("stgPaidCnt");
    public readonly DB_PrefInt buyTreasurePass = new("tiPassCnt");
    public readonly DB_PrefInt cntTreasurePassFreeRwd = new("tiFreeCnt");
    public readonly DB_PrefInt cntTreasurePassPaidRwd = new("tiPaidCnt");
    public readonly DB_PrefInt buyLevelPass = new("laPassCnt");
    public readonly DB_PrefInt cntLevelPassFreeRwd = new("laFreeCnt");
    public readonly DB_PrefInt cntLevelPassPaidRwd = new("laPaidCnt");
    public readonly DB_PrefInt buyVardolinPass = new("vhPassCnt");
    public readonly DB_PrefInt cntVardolinFreeRwd = new("vhFreeCnt");
    public readonly DB_PrefInt cntVardolinPaidRwd = new("vhPaidCnt");
    public readonly DB_PrefInt buyAwakenPass = new("awPassCnt");
    public readonly DB_PrefInt cntAwakenFreeRwd = new("awFreeCnt");
    public readonly DB_PrefInt cntAwakenPaidRwd = new("awPaidCnt");
    public readonly DB_PrefInt buyCharacterSummonPass = new("csPassCnt");
    public readonly DB_PrefInt cntCharacterSummonFreeRwd = new("csFreeCnt");
    public readonly DB_PrefInt cntCharacterSummonPaidRwd = new("csPaidCnt");
    public readonly DB_PrefInt buyWeaponSummonPass = new("wsPassCnt");
    public readonly DB_PrefInt cntWeaponSummonFreeRwd = new("wsFreeCnt");
    public readonly DB_PrefInt cntWeaponSummonPaidRwd = new("wsPaidCnt");
    public readonly DB_PrefInt buyRingSummonPass = new("rsPassCnt");
    public readonly DB_PrefInt cntRingSummonFreeRwd = new("rsFreeCnt");
    public readonly DB_PrefInt cntRingSummonPaidRwd = new("rsPaidCnt");
    public readonly DB_PrefInt buySkillSummonPass = new("ssPassCnt");
    public readonly DB_PrefInt cntSkillSummonFreeRwd = new("ssFreeCnt");
    public readonly DB_PrefInt cntSkillSummonPaidRwd = new("ssPaidCnt");
    public readonly DB_PrefInt buyDayKillPass = new("dkPassCnt");
    public readonly DB_PrefInt cntDayKillFreeRwd = new("dkFreeCnt");
    public readonly DB_PrefInt cntDayKillPaidRwd = new("dkPaidCnt");
    public readonly DB_PrefInt buyCreatePass = new("fgPassCnt");
    public readonly DB_PrefInt cntCreateFreeRwdNew = new("fgFreeCntN");
    public readonly DB_PrefInt cntCreatePaidRwd = new("fgPaidCnt");
    public readonly DB_PrefInt attendanceCount = new("logDate");
}
