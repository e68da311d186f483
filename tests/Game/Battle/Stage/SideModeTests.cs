using Tarnwick.Game.UI;

namespace Tarnwick.Game.Battle;

public class SideModeTests : StageTest
{
    static string Rewards => string.Join(' ', ItemEarnPopup.itemEarnDataList.Select(static earned => $"{earned.item}:{earned.itemCount}"));

    [Theory]
    [InlineData(12, 30, 30, "abilityDice:130")] // as much as the best run before
    [InlineData(50, 30, 50, "abilityDice:150")]
    public void A_collecting_run_pays_the_better_of_this_and_the_best(long earned, long best, long newBest, string reward)
    {
        Data.DiceDungeonHighestDice.Value = best;
        Open();
        Enter(DungeonType.DICE_DUNGEON);
        Toughen();
        DiceDungeonUI.earnDice = earned;
        Run(10.1);
        Assert.Equal((newBest, earned, 2), (Data.DiceDungeonHighestDice.Value, Data.DiceDungeonBackDice.Value, Data.diceDungeonKey.Value));
        Assert.Equal((reward, DungeonType.NORMAL, false), (Rewards, Enemies.dungeonType, Ending.resultPanel.Shown));
        Assert.Equal(newBest + 100, Data.abilityDice.Value);
    }

    [Fact]
    public void The_treasure_is_paid_when_its_time_is_up_though_its_chest_still_shows()
    {
        Open();
        Data.money.Value = decimal.MaxValue - 5;
        Enter(DungeonType.TREASURE_ISLAND);
        Enemies.currentWave.Clear();
        TreasureForestUI.earnGold = 500;
        Run(10.05);
        Assert.Equal((decimal.MaxValue, 500m, true), (Data.money.Value, Data.treasureIslandHighestGold.Value, Countdown.ChestIsOpen));
        Enter(DungeonType.NORMAL);
        Run(5);
        Assert.Equal((2, 1, false), (Data.treasureIslandKey.Value, Data.treasureIslandEnterCount.Value, Countdown.ChestIsOpen));
    }

    [Fact]
    public void A_floor_of_the_soul_tower_is_paid_at_once_and_shown_later()
    {
        Data.soulTowerFloor.Value = 10;
        Open();
        Enter(DungeonType.SOUL_TOWER, 10);
        Enemies.CompleteStage();
        Assert.Equal(22, Data.warriorStone.Value + Data.commanderStone.Value + Data.wizardStone.Value);
        Assert.Equal((11, 2, ""), (Data.soulTowerFloor.Value, Data.soulTowerKey.Value, Rewards));
        Run(.6);
        Assert.StartsWith("warriorStone:", Rewards);
        Assert.True(Ending.isVictory && Ending.resultPanel.Shown);
    }

    [Theory]
    [InlineData(3, 10)]
    [InlineData(4, 60)]
    public void A_team_dungeon_pays_by_its_new_floor(int floor, int coins)
    {
        Data.southFloor.Value = floor;
        (Data.dailyDungeonClearCount[2].Value, Data.dailyDungeonClearSumCount[2].Value) = (5, 3);
        Open();
        Enemies.currentDailyIndex = 2;
        Enter(DungeonType.DAILY_DUNGEON, 1);
        Enemies.CompleteStage();
        Assert.Equal((floor + 1, coins, 500), (Data.southFloor.Value, Data.southCoin.Value, Data.diamond.Value));
        Assert.Equal((6, 6), (Data.dailyDungeonClearCount[2].Value, Data.dailyDungeonClearSumCount[2].Value));
    }

    [Theory]
    [InlineData(9, 0, 0)]
    [InlineData(99, 3, 4)]
    [InlineData(99, 4, 4)]
    public void The_exploration_opens_a_map_every_hundred_stages_and_hands_back_once(int cleared, int map, int next)
    {
        (Data.exploreStageClearData.Value, Data.exploreMapIndex.Value) = (cleared, map);
        Open();
        Enter(DungeonType.EXPLORE);
        Enemies.CompleteStage();
        Enemies.ExploreComplete();
        Assert.Equal((cleared + 1, next, 2000, 2), (Data.exploreStageClearData.Value, Data.exploreMapIndex.Value, Data.diamond.Value, Data.exploreKey.Value));
        Run(3);
        Assert.Equal(DungeonType.NORMAL, Enemies.dungeonType);
    }

    [Theory]
    [InlineData(1, 3)] // the leader is a warrior, whom this boss favours
    [InlineData(2, 2)]
    public void A_raid_keeps_the_best_damage_in_millions(int boss, long record)
    {
        Data.worldRaidRecords[4].Value = 10;
        Open();
        CurrentFight.Ins.currentRaidType = boss;
        Enter(DungeonType.WORLD_RAID, 101 + boss);
        Run(1.1);
        RaidFight.Ins.Damage = 2_500_000;
        Hub.doneResetWorldRaid = false;
        Run(17);
        Assert.Equal((record, record + 10), (Data.worldRaidRecords[boss].Value, Data.worldRaidRecords[0].Value));
        Assert.Equal(DungeonType.NORMAL, Enemies.dungeonType);
    }

    [Fact]
    public void A_run_borrows_its_party_and_leaves_the_players_own_as_it_is()
    {
        Data.equippedSubCharacterOne.Value = 2;
        Open();
        RunParty.Ins.Send(30, 31, -1, 33);
        Enter(DungeonType.DAILY_DUNGEON, 1);
        Assert.Equal([30, 31, -1, 33, -1], Party());
        Assert.Equal((1, 2), (DB_Pref.GetPrefInt("eHeroIdx", 0), DB_Pref.GetPrefInt("eSubCIdx0", -1)));

        NormalStage.Return();
        Assert.Equal([1, 2, -1, -1, -1], Party());
        Assert.Equal((DungeonType.NORMAL, false), (Enemies.dungeonType, Countdown.IsRunning));

        static int[] Party() => [Data.equippedCharacter.Value, .. Data.subCharacterEquipArr.Select(static place => place.Value)];
    }

    [Fact]
    public void Friends_talk_in_the_tower_and_fall_silent_outside()
    {
        Data.soulTowerFloor.Value = 5;
        Open();
        Enter(DungeonType.SOUL_TOWER, 5);
        Assert.NotNull(Hub.soulmessage.Now);
        Run(2.5);
        Assert.Null(Hub.soulmessage.Now);
        Toughen();
        Run(5);
        Assert.NotNull(Hub.soulmessage.Now);
        Enter(DungeonType.NORMAL);
        Assert.Null(Hub.soulmessage.Now);
    }
}
