namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Summon levels and level rewards
    public readonly DB_PrefInt characterSummonExp = new("csExp");
    public readonly DB_PrefInt characterSummonLevel = new("csLv");
    public readonly DB_PrefInt weaponSummonExp = new("wsExp");
    public readonly DB_PrefInt weaponSummonLevel = new("wsLv");
    public readonly DB_PrefInt ringSummonExp = new("rsExp");
    public readonly DB_PrefInt ringSummonLevel = new("rsLv");
    public readonly DB_PrefInt summonWeaponRewardStep = new("swLvRwd", -1);
    public readonly DB_PrefInt summonAccessoryRewardStep = new("srLvRwd", -1);
    public readonly DB_PrefInt summonCharacterRewardStep = new("scLvRwd", -1);
    public readonly DB_PrefInt summonPickUpRewardStep = new("spLvRwd", -1);

    // Summon counts
    public readonly DB_PrefInt sumRepeatCharacterSummonCount = new("repeatCntCh");
    public readonly DB_PrefInt selectSummonNum = new("selectSummonNum");
    public readonly DB_PrefInt sumCharacterDiamondSummonCount = new("sumCntCD");
    public readonly DB_PrefInt sumCharacterTicketSummonCount = new("sumCntCT");
    public readonly DB_PrefInt sumPickUpDiamondSummonCount = new("sumCntPD");
    public readonly DB_PrefInt sumPickUpTicketSummonCount = new("sumCntPT");
    public readonly DB_PrefInt sumWeaponDiamondSummonCount = new("sumCntWD");
    public readonly DB_PrefInt sumWeaponTicketSummonCount = new("sumCntWT");
    public readonly DB_PrefInt sumRingDiamondSummonCount = new("sumCntRD");
    public readonly DB_PrefInt sumRingTicketSummonCount = new("sumCntRT");
    public readonly DB_PrefInt sumSkillDiamondSummonCount = new("sumCntSD");
    public readonly DB_PrefInt sumSkillTicketSummonCount = new("sumCntST");
    public readonly DB_PrefInt sumClassWeaponDiamondSummonCount = new("sumCntCWD");
    public readonly DB_PrefInt sumClassWeaponTicketSummonCount = new("sumCntCWT");
    public readonly DB_PrefInt sumClassAccessoryDiamondSummonCount = new("sumCntCAD");
    public readonly DB_PrefInt sumClassAccessoryTicketSummonCount = new("sumCntCAT");

    // Ad-paid weapon and ring summons; when the next one may come goes by the clock of this device
    [StaysOnDevice] public readonly DB_PrefLong weaponAdsTime = new("wAdsTime");
    [StaysOnDevice] public readonly DB_PrefLong ringAdsTime = new("rAdsTime");
    public readonly DB_PrefInt weaponAdsWatchCount = new("wAdsCnt");
    public readonly DB_PrefInt ringAdsWatchCount = new("rAdsCnt");

    // Pick-up rotation
    public readonly DB_PrefInt currentPickupRotationNum0 = new("puRoNum0", 38);
    public readonly DB_PrefInt currentPickupRotationNum1 = new("puRoNum1", 37);
    public readonly DB_PrefInt currentPickupRotationNum2 = new("puRoNum2", -1);
    public readonly DB_PrefInt currentSelectPickupNum = new("puRoNum3", -1);
}
