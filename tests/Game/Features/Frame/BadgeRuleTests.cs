using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Frame;

/// <summary>One badge, some values of the player, and what the badge says then.</summary>
public class BadgeRuleTests
{
    [Theory]
    // the next reward of a pass, and only that one
    [InlineData("Pass/Attendance/Free", "questGuideNumber=136 attendanceCount=5 getAttendanceFreeCount=2", "forced")]
    [InlineData("Pass/Attendance/Free", "questGuideNumber=136 attendanceCount=5 getAttendanceFreeCount=5", "out")]
    [InlineData("Pass/Attendance/Free", "questGuideNumber=135 attendanceCount=5 getAttendanceFreeCount=2", "out")]
    [InlineData("Pass/Attendance/Paid", "questGuideNumber=136 attendanceCount=5", "out")]
    [InlineData("Pass/Attendance/Paid", "questGuideNumber=136 attendanceCount=5 buyAttendancePass=1", "forced")]
    [InlineData("Pass/Stage/Free", "questGuideNumber=136 stageClearIndex=300 cntStagePassFreeRwd=20", "out")]
    [InlineData("Pass/Stage/Free", "questGuideNumber=136 stageClearIndex=301 cntStagePassFreeRwd=20", "forced")]
    [InlineData("Pass/Level/Free", "questGuideNumber=136 playerLevel=9", "out")]
    [InlineData("Pass/Level/Free", "questGuideNumber=136 playerLevel=10", "lit")]
    [InlineData("Pass/Essence/Free", "questGuideNumber=136 essenceLevel[2]=10 cntVardolinFreeRwd=1", "forced")]
    // a free reward for heroines waits for one summon more than a paid one
    [InlineData("Pass/HeroineSummon/Free", "sumCharacterTicketSummonCount=60 sumCharacterDiamondSummonCount=40", "out")]
    [InlineData("Pass/HeroineSummon/Free", "sumCharacterTicketSummonCount=61 sumCharacterDiamondSummonCount=40", "lit")]
    [InlineData("Pass/HeroineSummon/Paid", "sumCharacterTicketSummonCount=100 buyCharacterSummonPass=1", "lit")]
    [InlineData("Pass/WeaponSummon/Free", "weaponSummonLevel=9 weaponSummonExp=1299 cntWeaponSummonFreeRwd=25", "out")]
    [InlineData("Pass/WeaponSummon/Free", "weaponSummonLevel=10 cntWeaponSummonFreeRwd=29", "lit")]
    [InlineData("Pass/WeaponSummon/Free", "weaponSummonLevel=10 cntWeaponSummonFreeRwd=30", "out")]
    // shop and events
    [InlineData("Shop/Special/Free", "sumCharacterDiamondSummonCount=0", "out")]
    [InlineData("Shop/Packages/PurchaseDays/3", "sevenBuyEventCnt=3 sevenBuyRwdCnt=2 sevenBuyLimitTime=9999999999", "forced")]
    [InlineData("Shop/Packages/PurchaseDays/3", "sevenBuyEventCnt=3 sevenBuyRwdCnt=2", "out")]
    [InlineData("Shop/FirstPurchase/Bonus", "vipAcc=1 bonusAttDate=9 bonusGetCnt=3", "out")]
    [InlineData("Days28/Gift", "attendanceDay=40 attendanceDayRwdCnt=27", "lit")]
    [InlineData("Days28/Gift", "attendanceDay=40 attendanceDayRwdCnt=28", "out")]
    [InlineData("Days28/NewRound", "attendanceDay=28 attendanceDayRwdCnt=28", "forced")]
    [InlineData("Events/Gifts/2", "questGuideNumber=50 noobDailyRewardCount=2 attendanceCount=3", "forced")]
    [InlineData("Events/Gifts/2", "questGuideNumber=50 noobDailyRewardCount=7 attendanceCount=30 repeatDailyRwdCount=2 repeatDailyCount=2", "out")]
    [InlineData("Events/Collaboration/1", "tavrimoEventCnt=1 currentSevenAttNum=1", "forced")]
    [InlineData("Events/Collaboration/1", "tavrimoEventCnt=1 currentSevenAttNum=2", "out")]
    [InlineData("Missions/Weekly", "weeklyEnter120Minute=119", "out")]
    [InlineData("Missions/Weekly", "weeklyEnter120Minute=120", "lit")]
    [InlineData("Friend/1", "npcDialogueRewardCnt=1 npcDialogueCnt=26", "forced")]
    [InlineData("Friend/1", "npcDialogueRewardCnt=1 npcDialogueCnt=25", "out")]
    // levels and awakenings of owned heroines count for the seven days
    [InlineData("Events/SevenDays/3/2", "questGuideNumber=252 sevenAttendanceCnt=3 sevenCharacterUpCnt=1 characterUnlockArr[0]=1 characterLevelArr[0]=5 characterUnlockArr[9]=1 characterLevelArr[9]=6", "lit")]
    [InlineData("Events/SevenDays/3/2", "questGuideNumber=252 sevenAttendanceCnt=3 characterUnlockArr[0]=1 characterLevelArr[0]=5 characterLevelArr[9]=60", "out")]
    [InlineData("Events/SevenDays/4/0", "questGuideNumber=252 sevenAttendanceCnt=4 sevenAdsCnt=20 sevenMissionRwdCnts[21]=1", "out")]
    [InlineData("Events/MiniGame/Missions", "halfGameBestScore=12000", "forced")]
    [InlineData("Events/MiniGame/Missions", "halfGameBestScore=12000 halfGameQuest[10]=1", "out")]
    [InlineData("Roulette", "questGuideNumber=142 rRwdCnt=4", "forced")]
    [InlineData("Roulette", "questGuideNumber=142 rRwdCnt=4 rTime=4000000000", "out")]
    // growth
    [InlineData("Growth/Seals/Warrior", "warriorSealLev=29 warriorStone=3", "forced")]
    [InlineData("Growth/Seals/Warrior", "warriorSealLev=29 warriorStone=2", "out")]
    [InlineData("Growth/Teams/Forest", "forestTeamLevel=499 forestCoin=500", "forced")]
    [InlineData("Growth/Teams/Forest", "forestTeamLevel=500 forestCoin=9999", "out")]
    [InlineData("Growth/Teams/Forest", "forestTeamLevel=500 forestCoin=9999 petTeamMaxOpen=1", "forced")]
    [InlineData("Merge/Weapons", "questGuideNumber=400 weaponCount[3]=4", "out")]
    [InlineData("Merge/Weapons", "questGuideNumber=400 weaponCount[3]=5", "lit")]
    [InlineData("Heroines/List/Supporter/2", "stageClearIndex=99", "out")]
    [InlineData("Heroines/List/Supporter/2", "stageClearIndex=100", "lit")]
    [InlineData("Heroines/List/New", "characterUnlockArr[80]=1 questGuideNumber=2", "out")]
    [InlineData("Heroines/List/New", "characterUnlockArr[80]=1 questGuideNumber=3", "forced")]
    [InlineData("Heroines/Skills/21", "skillLevel[21]=20 skillCount[21]=50", "out")]
    [InlineData("Heroines/Skills/21", "skillLevel[21]=19 skillCount[21]=19", "lit")]
    [InlineData("Menu/Essence/3", "essenceLevel[4]=9 vardolinItemCount[4]=1444", "out")]
    [InlineData("Menu/Essence/3", "essenceLevel[4]=9 vardolinItemCount[4]=1445", "lit")]
    [InlineData("Menu/Fate/Growth/UseAll", FateIsOpen + "fateLevel=9 fateMaterial[2]=1 fateMaterial[0]=10", "out")]
    [InlineData("Menu/Fate/Growth/UseAll", FateIsOpen + "fateLevel=9 fateMaterial[2]=1 fateMaterial[0]=11", "lit")]
    [InlineData("Menu/Fate/Growth/Star", FateIsOpen + "fateLevel=19 fateNowExp=99999 fateMaterial[3]=4", "lit")]
    [InlineData("Menu/Fate/Growth/Star", FateIsOpen + "fateLevel=120 fateNowExp=99999 fateMaterial[3]=400", "out")]
    [InlineData("Menu/Fate/Disassembly", "characterAwakeningArr[30]=5 characterAwakeningArr[13]=10 characterCount[13]=49", "out")]
    [InlineData("Menu/Fate/Disassembly", "characterAwakeningArr[30]=5 characterAwakeningArr[13]=10 characterCount[13]=50", "forced")]
    [InlineData("Menu/GrowthBoards/FightingSoul", "fightChapterSweep=1 fightLevel=300 fightSoulLimit=14401", "out")]
    [InlineData("Menu/GrowthBoards/Purification", "puriChapterSweep=1 puriGrowthLev=300 puriSoulLimit=11519", "lit")]
    [InlineData("Menu/GrowthBoards/Purification", "puriChapterSweep=1 puriGrowthLev=300 puriSoulLimit=11521", "out")]
    [InlineData("Forge/Anvil", "anvilLevel=2 equipDust=540", "forced")]
    [InlineData("Forge/Anvil", "anvilLevel=30 equipDust=2000000000", "out")]
    [InlineData("Forge/Extras/Milestones/13", "forgeAccRwdCnt=13 allCreateCount=8000", "forced")]
    // pets
    [InlineData("Heroines/Pets/Missions/0", "petGrade=3 stageClearIndex=900", "forced")]
    [InlineData("Heroines/Pets/Missions/0", "petGrade=3 stageClearIndex=900 petMissionList[0]=1", "out")]
    [InlineData("Heroines/Pets/Missions/2", "petGrade=9 stageClearIndex=9000", "out")]
    [InlineData("Heroines/Pets/Missions/0", "petGrade=10 stageClearIndex=9000", "out")]
    [InlineData("Heroines/Pets/Growth/0", "petGrade=10 petOwn1Open=1 petOwnStatList[0]=20 heroCoin=3805649999", "out")]
    [InlineData("Heroines/Pets/Growth/0", "petGrade=10 petOwn1Open=1 petOwnStatList[0]=20 heroCoin=3805650000", "forced")]
    [InlineData("Heroines/Pets/Storage/0", "petGrade=10 characterAwakeningArr[70]=5", "forced")]
    // summons and dungeons
    [InlineData("Summon/Heroines/Rewards/2", "summonCharacterRewardStep=1 sumCharacterDiamondSummonCount=300", "out")]
    [InlineData("Summon/Heroines/Rewards/2", "summonCharacterRewardStep=1 sumCharacterDiamondSummonCount=100000", "lit")]
    [InlineData("Summon/Gear/Weapons/Rewards/11", "summonWeaponRewardStep=10 weaponSummonLevel=11 weaponSummonExp=4999", "out")]
    [InlineData("Summon/Gear/Weapons/Rewards/11", "summonWeaponRewardStep=10 weaponSummonLevel=11 weaponSummonExp=5000", "lit")]
    [InlineData("Summon/Heroines/PickUp1/0", "pickupBuyCnt[0]=1500", "out")]
    [InlineData("Dungeons/Challenges/Exploration", "questGuideNumber=20", "lit")]
    [InlineData("Dungeons/Challenges/SoulTower", "questGuideNumber=37", "out")]
    [InlineData("Dungeons/Challenges/SoulTower", "questGuideNumber=38", "lit")]
    [InlineData("Dungeons/Challenges/SoulTower", "questGuideNumber=38 soulTowerKey=0", "out")]
    [InlineData("Dungeons/Challenges/Teams", "questGuideNumber=107 dailyDungeonClearCount[0]=3", "out")]
    [InlineData("Dungeons/Raid/Season", "worldraidRewardAvail=1 worldRaidBeforeRecords[0]=5", "out")]
    // achievements: the third and fourth step of EX weapons, the last of the mines' record, and kinds that are through
    [InlineData("Menu/Achievements", Steps + "achievementRwdCnt[0]=2 weaponBreakthrough[0]=3 weaponCount[24]=1", "out")]
    [InlineData("Menu/Achievements", Steps + "achievementRwdCnt[0]=2 weaponBreakthrough[0]=3 weaponCount[24]=2", "forced")]
    [InlineData("Menu/Achievements", Steps + "achievementRwdCnt[16]=5 mineHighestEnchantStone=1999999999", "out")]
    [InlineData("Menu/Achievements", Steps + "achievementRwdCnt[16]=5 mineHighestEnchantStone=2000000000", "forced")]
    [InlineData("Menu/Achievements", Steps + "achievementRwdCnt[13]=30 exploreStageClearData=9999", "out")]
    public void Says_what_waits(string badge, string player, string says)
    {
        using var game = new HeadlessGame();
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set("questGuideNumber=300");
        PlayerValues.Set(player);
        Assert.Equal(says, Judge(badge));
    }

    const string FateIsOpen = "characterAwakeningArr[30]=5 ";

    /// <summary>What every player has reached by then is claimed.</summary>
    const string Steps = "questGuideNumber=136 achievementRwdCnt[18]=1 achievementRwdCnt[28]=4 ";

    static string Judge(string badge)
    {
        var condition = (RedDotCondition)RunningGame.Current.Put(new GameManager()).redDotManager[badge];
        ZtGameSetting.Ins.i_reddot_idx = int.MaxValue;
        condition.OnDataChanged(null);
        if (condition.status) return "forced";
        ZtGameSetting.Ins.i_reddot_idx = -1;
        condition.OnDataChanged(null);
        return condition.status ? "lit" : "out";
    }
}
