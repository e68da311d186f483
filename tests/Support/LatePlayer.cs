/*
 * Fills the current DB_PlayerGameData with a well-advanced player: plain numbers go in through
 * PlayerValues, while heroines, gear and growth come from loops whose remainders vary the values
 * from item to item. Begin is the way in, and its order matters. The level is set before the
 * experience that is a share of its maximum, and the purse is set near the end, because OwnGrowth
 * overwrites three of its amounts to pay for its rolls. CharacterInfoManager must already know its
 * heroines when Begin is called.
 */
using Tarnwick.Game.Features.Abilities;
using Tarnwick.Game.Features.Forge;

namespace Tarnwick.Tests;

/// <summary>
/// A player of two months: nearly everything is open and half grown, numbers are long, and her goods pay for one thing
/// and not for another.
/// </summary>
static class LatePlayer
{
    /// <summary>
    /// Heroines is an upper limit, as Take yields fewer where fewer qualify. Grade is a place in
    /// ForgeGrade.All counted from zero, so 7 is the eighth.
    /// </summary>
    const int Heroines = 64, Grade = 7;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static void Begin()
    {
        PlayerValues.Set("""
            questGuideNumber=320 questGuideCount=7 questLogDone=320 playerLevel=940 usedStatPoints=880 tPlayDay=61 tPlaySec=620000
            stageClearIndex=903 currentStageIndex=903 bfBestStgClear=896 killCount=874312 dailyKillCount=2360
            attendanceDay=61 attendanceDayRwdCnt=17 attendanceCount=61 noobDailyCount=61 noobDailyRewardCount=7 repeatDailyCount=4 repeatDailyRwdCount=3 repeatDailyTimer=42
            goldDmg=2000 goldCR=400 goldCD=200 goldAS=87 goldCA=74 goldSR=91 goldAR=100 goldMS=66 goldDmg2=7420
            statDamageLevel=260 statAccuracyLevel=100 statArmorBreakLevel=80 statEarnExpLevel=50 statEarnGoldLevel=50
            warriorSealLev=41 commanderSealLev=38 wizardSealLev=12 forestTeamLevel=24 eastTeamLevel=31 southTeamLevel=18 mercenaryTeamLevel=9 empireTeamLevel=27 otherWorldTeamLevel=3
            treeGrowthLev=400 treeStone=2140 treeStoneLimit=800 puriGrowthLev=170 purificationSoul=18
            exploreMapIndex=1 exploreStageClearData=164 soulTowerFloor=214 forestFloor=38 eastFloor=41 southFloor=12 mercenaryFloor=27 empireFloor=33 otherWorldFloor=4
            treasureIslandBackGold=918273645546372819 treasureIslandHighestGold=1203948576657483920 mineBackEnchantStone=48200000 mineHighestEnchantStone=51300000
            landOfTrialsBackHeroCoin=2740000 landOfTrialsHighestHeroCoin=2910000 DiceDungeonBackDice=1460 DiceDungeonHighestDice=1620
            anvilLevel=17 hammerLevel=22 allCreateCount=18420 nowCreateCount=340 equipDust=61240 equipMaterial=318 setChangeTicket=3
            characterSummonLevel=6 characterSummonExp=12400 weaponSummonLevel=9 weaponSummonExp=4300 ringSummonLevel=7 ringSummonExp=2200
            sumCharacterDiamondSummonCount=21000 sumCharacterTicketSummonCount=15100 sumWeaponTicketSummonCount=8300 sumRingTicketSummonCount=3900 sumSkillTicketSummonCount=2750
            buyLevelPass=1 cntLevelPassFreeRwd=20 cntLevelPassPaidRwd=18 cntStagePassFreeRwd=22 cntAwakenFreeRwd=12 cntTreasurePassFreeRwd=3 cntCharacterSummonFreeRwd=22
            petGrade=4 petObtainList[0]=1 petObtainList[2]=1 petEquip=1 petMissionList[0]=1
            fishingLev=18 fishingExp=340 fishFood1=46 fishFood2=9 fishFood3=1 fishDay=63 fishMap=1
            fateGuide=2 fateLevel=24 fateNowExp=130 fateMaterial[0]=340 fateMaterial[1]=81 fateMaterial[2]=12 fateMaterial[3]=3
            rotationEventGoods=1380 halfGameMoney=845 miniGame2Money=845 miniGame3Money=845 miniGame4Money=845 halfGameBestScore=3120 miniGame2BestScore=48200 miniGame3BestScore=8200 miniGame4BestScore=215
            dailyMonsterKill=2360 dailySummonCharacter=4 dailyClearSoulTower=1 dailyEnterTenMinute=1 weeklyMonsterKill=18400 weeklySummonCharacter=75 repeatMonsterKill=2300
            worldraidGoods=740 questLikeAbilityNumber=9 npcDialogueCnt=12 vip=6400
            sevenMonsterKillCnt=42000 sevenAttendanceCnt=6 sevenEnterGameTime=5400 sevenCharacterSumCnt=900 sevenWeaponSumCnt=700 sevenGoalRewardCnt=2
            damageBuffCount=2 goldBuffCount=1 getDamageBuffTime=1240 getGoldBuffTime=520
            mileageBuyCntAcc[0]=2
            """);
        Player.nickname.Value = "Marigold";
        // This needs the playerLevel set above if the maximum follows the level; 62% leaves the
        // bar partly filled.
        Player.playerExp.Value = PlayerLevel.GetExpMax() * .62m;
        OwnHeroines();
        OwnGear();
        OwnGrowth();
        // These amounts replace what OwnGrowth left of abilityDice, heroCoin and enchantStone.
        // Moved before that call, they would be overwritten by its large sums.
        PlayerValues.Set("""
            diamond=48260 heroCoin=3418000000 enchantStone=91250000000
            warriorStone=18450 commanderStone=920 wizardStone=7310 warriorSoul=42 commanderSoul=7 wizardSoul=118 heroSoul=263 luckyBox=14
            forestCoin=8120 eastCoin=350 southCoin=12480 mercenaryCoin=2260 empireCoin=6940 otherWorldCoin=75
            characterSummonTicket=1284 characterPickUpTicket=87 weaponSummonTicket=640 accessorySummonTicket=12 skillSummonTicket=233 abilityDice=12860
            soulTowerKey=2 treasureIslandKey=5 mineKey=0 landOfTrialsKey=1 diceDungeonKey=3 exploreKey=2
            """);
        // Set on its own as a decimal, because PlayerValues parses a long, which ends near 9.2
        // quintillion, and this is about 48 quintillion.
        Player.money.Value = 48_213_907_114_822_913_406m;
    }

    static void OwnHeroines()
    {
        // Of every nine indices the first five are kept: 0 to 4 are drawn, 5 to 8 are not, 9 to 13
        // are again. So the collection has gaps all the way through, not just at its end.
        int[] drawn = [.. CharacterInfoManager.instance.characters.Where(static heroine => heroine.IsReleased).Select(static heroine => heroine.index).Where(static index => index % 9 < 5)];
        foreach (int index in drawn.Take(Heroines))
        {
            // The remainders keep copies within 1 to 60, levels within 20 to 100 and awakenings
            // within 0 to 6. Index 10 gets 11 copies, level 66 and awakening 1.
            CharacterGrant.Record(index, 1 + index * 7 % 60);
            Player.characterLevelArr[index].Value = 20 + index * 37 % 81;
            Player.characterAwakeningArr[index].Value = index * 5 % 7;
        }
        // The same Take as above means that only heroines recorded in the loop can join. The sort
        // is stable, so among equal ranks the one drawn earlier goes first. The lookup relies on a
        // heroine's index being her place in the list.
        int[] party = [.. drawn.Take(Heroines).OrderByDescending(static index => CharacterInfoManager.instance.characters[index].characterRank).Take(5)];
        Player.equippedCharacter.Value = party[0];
        Player.equippedCharacterGrade.Value = (int)CharacterRank.UR;
        for (int place = 0; place < party.Length; place++) Player.characterPresetOne[place].Value = party[place];
        // The leader, party[0], is left out here, so everyone moves down by one: party[1] goes to
        // place 0. The preset above holds the whole party.
        for (int place = 1; place < party.Length; place++) Player.subCharacterEquipArr[place - 1].Value = party[place];
        Player.currentCharacterPreset.Value = 0;
        // Both sums are set after the loop, when the heroines' levels are already written.
        LevelSums.ClassTotalLevelSet();
        LevelSums.TeamTotalLevelSet();
    }

    static void OwnGear()
    {
        for (int item = 0; item < 22; item++)
        {
            Grow(item, Player.weaponCount, Player.weaponLevel, Player.weaponAwakening);
            Grow(item, Player.ringCount, Player.ringLevel, Player.ringAwakening);
        }
        // The loop above fills items 0 to 21, so both worn pieces are among those owned.
        Player.equippedWeapon.Value = 21;
        Player.equippedRing.Value = 20;
        for (int skill = 0; skill < 20; skill++)
        {
            // Levels run from 1 to 9 and copies stay below 40. Skill 0 has level 1 and no copies,
            // so a skill with nothing to spare is shown too.
            Player.skillLevel[skill].Value = 1 + skill * 7 % 9;
            Player.skillCount[skill].Value = skill * 11 % 40;
        }
        // The six places take skills 0, 3, 6, 9, 12 and 15, which the loop above has given a
        // level.
        for (int place = 0; place < 6; place++) Player.skillInventory[0][place].Value = 3 * place;
        // The three places get weapons 12, 11, 10, accessories 6, 8, 10 and slot levels 4, 7, 10.
        for (int place = 0; place < 3; place++) (Player.equipClassWeapon[place].Value, Player.equipClassAccessory[place].Value, Player.classEquipSlotLevel[place].Value) = (12 - place, 6 + 2 * place, 4 + 3 * place);
        Player.classEquipReinforce.Value = 640;
        for (int item = 0; item < 14; item++) (Player.classWeaponList[item].Value, Player.classAccessoryList[item].Value) = (1 + item % 5, item % 4);
        foreach (var place in ForgePlace.All) ForgeRoll.Fill(RandomEquipManager.WornAt(place).Record, place, ForgeGrade.All[Grade]);
    }

    /// <summary>
    /// Earlier items are stronger: the level falls from 200 for item 0 to 95 for item 21. An item
    /// past 39 would reach level 0 or less. Copies stay within 1 to 30, so nothing grown here is
    /// without a copy.
    /// </summary>
    static void Grow(int item, DB_PrefInt[] copies, DB_PrefInt[] level, DB_PrefInt[] awakening) =>
        (copies[item].Value, level[item].Value, awakening[item].Value) = (1 + item * 13 % 30, 200 - 5 * item, item % 4);

    static void OwnGrowth()
    {
        foreach (var mission in Player.sevenMissionRwdCnts.Take(15)) mission.Value = 1;
        // The two run against each other: world 1 has level 9 and 40 items, world 9 has level 1
        // and 360. Place 0 is left alone.
        for (int world = 1; world <= 9; world++) (Player.essenceLevel[world].Value, Player.vardolinItemCount[world].Value) = (10 - world, 40 * world);
        // Enough to pay for the rolls below; Begin puts the final amounts in afterwards.
        PlayerValues.Set("abilityDice=100000 heroCoin=100000000000 enchantStone=100000000000");
        foreach (var set in AbilitySet.All.Take(2)) set.Roll();
        foreach (var board in WorldGrowth.Boards)
        {
            // The call in the condition does the work: stars are lit until LightStar returns
            // false, and only then is the board rerolled.
            while (board.LightStar()) { }
            board.Reroll();
        }
        // Whole division lowers the level by one every three fish, from 10 for fish 0 to 2 down to
        // 3 for fish 21 to 23.
        for (int fish = 0; fish < 24; fish++)
        {
            (Player.fishCnt_Eden[fish].Value, Player.fishLev_Eden[fish].Value) = (fish * 7 % 30, 10 - fish / 3);
            if (fish % 3 == 0) Player.fishCnt_Selene[fish].Value = 3;
        }
    }
}
