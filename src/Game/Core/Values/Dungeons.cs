/*
 * Holds the saved progress of the dungeons and the world raid: floors, best and previous results,
 * entry counts, teams and raid records. Each field ties a name in code to the key its value is
 * saved under, and the two often differ. The single values are built directly, and the families
 * and arrays come from the helpers Ints, IntArray and LongArray, which add a number to a common
 * key. MendChoices later checks the teams against the number of heroines.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Dungeons
    [StaysOnDevice] public readonly DB_PrefBool unlockDiceDungeon = new("unlockDiceDungeon", false);
    /// <summary>
    /// The key does not resemble the name. The field can be renamed freely, but another key would
    /// lose sight of the progress already saved.
    /// </summary>
    public readonly DB_PrefInt exploreMapIndex = new("annNum");
    public readonly DB_PrefInt exploreStageClearData = new("annStgClear");
    /// <summary>
    /// Gold is a decimal here as in money, while the other dungeons' results are longs. The key of
    /// each "Back" value is that of its "Highest" value with a B added.
    /// </summary>
    public readonly DB_PrefDecimal treasureIslandHighestGold = new("bgTreasure");
    public readonly DB_PrefDecimal treasureIslandBackGold = new("bgTreasureB");
    public readonly DB_PrefLong mineHighestEnchantStone = new("beMine");
    public readonly DB_PrefLong mineBackEnchantStone = new("beMineB");
    public readonly DB_PrefLong landOfTrialsHighestHeroCoin = new("bhMine");
    public readonly DB_PrefLong landOfTrialsBackHeroCoin = new("bhMineB");
    public readonly DB_PrefLong DiceDungeonHighestDice = new("bgDice");
    public readonly DB_PrefLong DiceDungeonBackDice = new("bgDiceB");
    public readonly DB_PrefInt soulTowerFloor = new("stFloor");
    public readonly DB_PrefInt forestFloor = new("dForeFloor");
    public readonly DB_PrefInt eastFloor = new("dEastFloor");
    public readonly DB_PrefInt southFloor = new("dSouFloor");
    public readonly DB_PrefInt mercenaryFloor = new("dMerFloor");
    public readonly DB_PrefInt empireFloor = new("dEmpFloor");
    public readonly DB_PrefInt otherWorldFloor = new("dOthFloor");
    public readonly DB_PrefInt allDailyFloor = new("dTotalFloor");

    public readonly Numbered<DB_PrefInt> dailyDungeonClearCount = Ints("dailyClearCnt", 0, 5);

    public readonly Numbered<DB_PrefInt> dailyDungeonClearSumCount = Ints("dailyClearSumCnt", 0, 5);

    public readonly DB_PrefInt dailyDungeonEnterCount = new("entCntDa");
    public readonly DB_PrefInt treasureIslandEnterCount = new("entCntTr");
    public readonly DB_PrefInt soulTowerEnterCount = new("entCntSo");
    public readonly DB_PrefInt mineEnterCount = new("entCntMi");
    public readonly DB_PrefInt landOfTrialsEnterCount = new("entCntLa");
    public readonly DB_PrefInt cubeOfInfinityEnterCount = new("entCntCi");

    /// <summary>
    /// Five places under dForeTeam0 to dForeTeam4. Each starts at -1, which MendChoices accepts as
    /// an empty place; 0 would already name a heroine.
    /// </summary>
    public readonly DB_PrefInt[] forestFormingArr = IntArray("dForeTeam", 5, -1);
    public readonly DB_PrefInt[] eastFormingArr = IntArray("dEastTeam", 5, -1);
    public readonly DB_PrefInt[] southFormingArr = IntArray("dSouTeam", 5, -1);
    public readonly DB_PrefInt[] mercenaryFormingArr = IntArray("dMerTeam", 5, -1);
    public readonly DB_PrefInt[] empireFormingArr = IntArray("dEmpTeam", 5, -1);
    public readonly DB_PrefInt[] otherWorldFormingArr = IntArray("dOthTeam", 5, -1);

    // World raid
    public readonly DB_PrefInt worldraidGoods = new("wrGoods");
    public readonly DB_PrefInt worldraidRewardAvail = new("wrRAvail");
    public readonly DB_PrefInt worldraidWeekRwdAvail = new("wrWRAvail");
    public readonly DB_PrefInt worldraidNum = new("wrNum");
    [StaysOnDevice] public readonly DB_PrefInt beforeWorldRaidType = new("wrBType");

    public readonly Numbered<DB_PrefInt> worldRaidReset = Ints("wrRReset", 0, 5);

    public readonly DB_PrefInt[] worldRaidFormingArr = IntArray("wrTeam", 5, -1);
    public readonly DB_PrefInt[] worldraidBuyLimits = IntArray("wrBuyCnt", 14);
    public readonly DB_PrefLong[] worldRaidRecords = LongArray("wRRecordN", 7);
    /// <summary>
    /// Only the keys start at 1: element 0 is saved as wRBRecord1 and element 5 as wRBRecord6.
    /// </summary>
    public readonly DB_PrefInt[] worldRaidBeforeRecords = IntArray("wRBRecord", 6, firstIndex: 1);
}
