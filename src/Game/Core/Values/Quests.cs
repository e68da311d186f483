namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Guide quests, likeability quests and NPC dialogue
    public readonly DB_PrefInt questGuideNumber = new("gqNo");
    public readonly DB_PrefInt questGuideCount = new("gqCnt");
    public readonly DB_PrefInt questLikeAbilityNumber = new("laQuestNo");
    public readonly DB_PrefInt questLikeAbilityCount = new("laQuestCnt");
    public readonly DB_PrefInt npcDialogueCnt = new("npcDialCnt");
    public readonly DB_PrefInt npcDialogueRewardCnt = new("npcReward");
    public readonly DB_PrefInt questLogDone = new("gqLogDone", -3);

    // Daily missions
    public readonly DB_PrefInt dailyMonsterKill = new("dmKilCnt");
    public readonly DB_PrefInt dailySummonCharacter = new("dmChaCnt");
    public readonly DB_PrefInt dailyClearSoulTower = new("dmSoulCle");
    public readonly DB_PrefInt dailyEnterTreasureIsland = new("dmTreEnt");
    public readonly DB_PrefInt dailyEnterDailyDungeon = new("dmDayEnt");
    public readonly DB_PrefInt dailyEnterTenMinute = new("dmLogTen");
    public readonly DB_PrefInt dailyEnterFiveMinute = new("dmLogFive");
    public readonly DB_PrefInt dailyEnterFifteenMinute = new("dmLogFift");
    public readonly DB_PrefInt dailyEarnRanking = new("dmEarnRnk");
    public readonly DB_PrefInt dailyMonsterKill2 = new("dmKilCnt2");
    public readonly DB_PrefInt dailyClearCount = new("dCleCnt");
    public readonly DB_PrefInt dailyAdsMonsterKill = new("dAdsKCnt");
    public readonly DB_PrefInt dailyAdsSummonCharacter = new("dAdsChaCnt");
    public readonly DB_PrefInt dailyAdsClearSoulTower = new("dAdsSoulCle");
    public readonly DB_PrefInt dailyAdsEnterTreasureIsland = new("dAdsTreEnt");
    public readonly DB_PrefInt dailyAdsEnterDailyDungeon = new("dAdsDayEnt");
    public readonly DB_PrefInt dailyAdsEnterTenMinute = new("dAdsLogTen");
    public readonly DB_PrefInt dailyAdsEnterFiveMinute = new("dAdsLogFive");
    public readonly DB_PrefInt dailyAdsEnterFifteenMinute = new("dAdsLogFift");
    public readonly DB_PrefInt dailyAdsEarnRanking = new("dAdsEarnRnk");
    public readonly DB_PrefInt dailyAdsMonsterKill2 = new("dAdsKCnt2");

    // Weekly missions
    public readonly DB_PrefInt weeklyMonsterKill = new("wmKilCnt");
    public readonly DB_PrefInt weeklyEnterDailyDungeon = new("wmDayEnt");
    public readonly DB_PrefInt weeklySummonCharacter = new("wmChaCnt");
    public readonly DB_PrefInt weeklyClearSoulTower = new("wmSoulCle");
    public readonly DB_PrefInt weeklyEnterTreasureIsland = new("wmTreEnt");
    public readonly DB_PrefInt weeklyEarnRanking = new("wmEarnRnk");
    public readonly DB_PrefInt weeklyEnter120Minute = new("wmMin120");
    public readonly DB_PrefInt weeklyAdsMonsterKill = new("wAdsKilCnt");
    public readonly DB_PrefInt weeklyAdsEnterDailyDungeon = new("wAdsDayEnt");
    public readonly DB_PrefInt weeklyAdsSummonCharacter = new("wAdsChaCnt");
    public readonly DB_PrefInt weeklyAdsClearSoulTower = new("wAdsSoulCle");
    public readonly DB_PrefInt weeklyAdsEnterTreasureIsland = new("wAdsTreEnt");
    public readonly DB_PrefInt weeklyAdsEarnRanking = new("wAdsEarnRnk");
    public readonly DB_PrefInt weeklyAdsEnter120Minute = new("wAdsMin120");

    // Repeat missions
    public readonly DB_PrefInt repeatCharacterLvUp = new("rmChaLvUp");
    public readonly DB_PrefInt repeatSummonWeapon = new("rmWeaCnt");
    public readonly DB_PrefInt repeatMergeWeapon = new("rmWeaUpg");
    public readonly DB_PrefInt repeatSummonAccessory = new("rmRinCnt");
    public readonly DB_PrefInt repeatMergeAccessory = new("rmRinUpg");
    public readonly DB_PrefInt repeatSummonSkill = new("rmSkilCnt");
    public readonly DB_PrefInt repeatSummonCharacter = new("rmChaCnt");
    public readonly DB_PrefInt repeatPromoteCharacter = new("rmChaUpg");
    public readonly DB_PrefInt repeatEnterMinnute = new("rmMinCnt");
    public readonly DB_PrefLong repeatMonsterKill = new("rmKilCnt");
    public readonly DB_PrefLong repeatMonsterKill2 = new("rmKilCnt2");
    public readonly DB_PrefInt repeatSealGoal = new("rmSealGoal", 10);
    public readonly DB_PrefInt repeatTeamGoal = new("rmTeamGoal", 10);

    // Achievements
    public readonly DB_PrefInt[] achievementRwdCnt = IntArray("achieveRCnt", 45);
}
