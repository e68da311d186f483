namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // General
    public readonly DB_PrefInt adFree = new("adFree");
    public readonly DB_PrefInt infinityBuff = new("packBuff");

    // Opening, event and seasonal packs
    public readonly Numbered<DB_PrefInt> buyCntOpenPack = Ints("openPackCnt", 0, 3);
    public readonly DB_PrefInt buyCntEvtCoPack = new("evtCoPackCnt");
    public readonly Numbered<DB_PrefInt> buyCntXmasPack = Ints("xmasPackCnt", 0, 5);
    public readonly Numbered<DB_PrefInt> buyCntTeamPack = Ints("teamPackCnt", 0, 5);
    public readonly DB_PrefInt buyCntUltraPack = new("usPackCnt");
    public readonly Numbered<DB_PrefInt> eventSeolPackBuyCnt = Ints("eSeolPackCnt", 0, 5);
    public readonly Numbered<DB_PrefInt> eventHalveskPackBuyCnt = Ints("eHalveskPackCnt", 0, 5);

    // Weekly packs
    public readonly Numbered<DB_PrefInt> weeklyPackCnt = Ints("weeklyPackCnt", 0, 4);
    public readonly DB_PrefInt weeklyAllPackBuyCnt = new("wAllPackCnt");
    public readonly DB_PrefInt weeklyCubePackBuyCnt = new("wCubePackCnt");
    public readonly Numbered<DB_PrefInt> weeklyDungeonPackBuyCnt = Ints("wDunPackCnt", 0, 2);
    public readonly Numbered<DB_PrefInt> weeklySummonPackBuyCnt = Ints("wSumPackCnt", 0, 2);
    public readonly Numbered<DB_PrefInt> weeklyDicePack = Ints("sDicePackCnt", 0, 2);

    // Daily packs
    public readonly DB_PrefInt buyCntDailySalePack = new("dsPackCnt");
    public readonly DB_PrefInt buyCntDailyDungeonPack = new("ddPackCnt");
    public readonly DB_PrefInt buyCntDailyGoldPack = new("dgPackCnt");
    public readonly DB_PrefInt buyCntDailyEnchantPack = new("dePackCnt");
    public readonly DB_PrefInt buyCntDailyHeroCoinPack = new("dcPackCnt");
    public readonly DB_PrefInt dailyCubePackBuyCnt = new("dcubePackCnt");
    public readonly DB_PrefInt dailyDicePackBuyCnt = new("ddicePackCnt");
    public readonly DB_PrefInt dailyTicketPackBuyCnt = new("dTicketPackCnt");
    public readonly DB_PrefInt dailyEquipPackBuyCnt = new("dEquipPackCnt");

    // Summon, pick-up and equipment packs
    public readonly Numbered<DB_PrefInt> buyCntPickupPack = Ints("puPackCnt", 0, 4);
    public readonly Numbered<DB_PrefInt> buyCntWeaponPack = Ints("wsPackCnt", 0, 2);
    public readonly DB_PrefInt buyCntRingPack0 = new("rsPackCnt0");
    public readonly DB_PrefInt buyCntRingPack1 = new("rsPackCnt1");
    public readonly DB_PrefInt buyCntEquipPack0 = new("esPackCnt0");
    public readonly DB_PrefInt buyCntEquipPack1 = new("esPackCnt1");
    public readonly Numbered<DB_PrefInt> pickupBuyCnt = Ints("pickupBuyCnt", 0, 3);
    public readonly Numbered<DB_PrefInt> pickupRwdCnt = Ints("pickupRwdCnt", 0, 3, initial: -1);
    public readonly Numbered<DB_PrefInt> specialEquipPackBuyCnt = Ints("sESPackCnt", 0, 2);
    public readonly Numbered<DB_PrefInt> specialSkillPackBuyCnt = Ints("sSSPackCnt", 0, 2);
    public readonly Numbered<DB_PrefInt> specialWeaponPackBuyCnt = Ints("sWSPackCnt", 0, 2);
    public readonly Numbered<DB_PrefInt> specialRingPackBuyCnt = Ints("sRSPackCnt", 0, 2);

    // Beginner and free packs
    public readonly DB_PrefInt buyCntBeginSupPack = new("bsPackCnt");
    public readonly Numbered<DB_PrefInt> buyCntFreePack = Ints("fPackCnt", 0, 2);

    // Monthly packs
    public readonly DB_PrefInt buyCntMonthSupplyPack = new("msPackCnt");
    public readonly DB_PrefInt availMonthSupplyPack = new("msPackAvail");
    public readonly DB_PrefInt buyCntMonthSummonPack = new("msumPackCnt");
    public readonly DB_PrefInt availMonthSummonPack = new("msumPackAvail");
    public readonly DB_PrefLong monthSupplyPackTimer = new("msPackTimer");
    public readonly DB_PrefLong monthSummonPackTimer = new("msumPackTimer");

    // Diamond packs
    public readonly DB_PrefInt buyCntDia150000 = new("diaPackCnt6");
    public readonly DB_PrefInt buyCntDiaOp1500 = new("diaOpPackCnt0");
    public readonly DB_PrefInt buyCntDiaOp4400 = new("diaOpPackCnt1");
    public readonly DB_PrefInt buyCntDiaOp9900 = new("diaOpPackCnt2");
    public readonly DB_PrefInt buyCntDiaOp29000 = new("diaOpPackCnt3");
    public readonly DB_PrefInt buyCntDiaOp49000 = new("diaOpPackCnt4");
    public readonly DB_PrefInt buyCntDiaOp99000 = new("diaOpPackCnt5");
    public readonly DB_PrefInt buyCntDiaOp150000 = new("diaOpPackCnt6");
    public readonly DB_PrefInt buyCntDiaFreePack = new("dfPackCnt");
    public readonly DB_PrefInt buyCntDiaBonus = new("diaBonusCnt", -1);

    // Item and forge purchases
    public readonly DB_PrefInt itemGoldkeyBuyCnt = new("gkBuyCnt");
    public readonly DB_PrefInt itemSoulkeyBuyCnt = new("skBuyCnt");
    public readonly DB_PrefInt itemMinekeyBuyCnt = new("mkBuyCnt");
    public readonly DB_PrefInt itemTrialskeyBuyCnt = new("tkBuyCnt");
    public readonly DB_PrefInt forgeBoostBuyCnt = new("fbBuyCnt");
    public readonly Numbered<DB_PrefInt> forgeGoodsBuyCnt = Ints("fgBuyCnt", 0, 2);
    public readonly DB_PrefInt forgeWeekBuyCnt = new("fwBuyCnt");
    public readonly DB_PrefInt forgeFreeBuyCnt = new("ffBuyCnt");
    public readonly DB_PrefInt equipSetBuyCnt = new("esBuyCnt");

    // Seven-day buy event
    public readonly DB_PrefInt sevenBuyDone = new("sBDoneCnt");
    public readonly DB_PrefInt sevenBuyEventCnt = new("sBEvtCnt");
    public readonly DB_PrefInt sevenBuyRwdCnt = new("sBRwdCnt");
    public readonly DB_PrefLong sevenBuyLimitTime = new("sBLTime", -1);

    // Fishing packs
    public readonly DB_PrefInt fishMonthPackBuyCnt = new("fMBuyCnt");
    public readonly DB_PrefInt fishMonthPackAvail = new("fMRwdAvail");
    public readonly DB_PrefInt fishBoostPackBuyCnt = new("fBoostBuyCnt");
    public readonly DB_PrefInt fishBitePackBuyCnt = new("fBiteBuyCnt");
    public readonly Numbered<DB_PrefInt> fishPackBuyCnt = Ints("fPackBuyCnt", 0, 2);
    public readonly DB_PrefInt fishFreeBuyCnt = new("fFreeBuyCnt");
    public readonly DB_PrefLong fishMonthPackLimitTime = new("fMTimer");

    // Mileage
    public readonly DB_PrefInt[] mileageBuyCntAcc = IntArray("mSBuyCnt", 16);
    public readonly DB_PrefInt[] mileageBuyCnt = IntArray("mileBuyCnt", 4);
}
