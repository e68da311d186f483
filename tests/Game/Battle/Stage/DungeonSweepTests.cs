namespace Tarnwick.Game.Battle;

public class DungeonSweepTests : StageTest
{
    [Fact]
    public void Each_run_pays_as_the_best_did_and_the_records_stay()
    {
        (Data.DiceDungeonHighestDice.Value, Data.DiceDungeonBackDice.Value, Data.sevenCubeCnt.Value) = (150, 40, 8);
        Assert.Equal(750, new DungeonSweep(DungeonType.DICE_DUNGEON).Settle(3)!.Value.Count);
        Assert.Equal((0, 750, 3, 11), (Data.diceDungeonKey.Value, Data.abilityDice.Value, Data.cubeOfInfinityEnterCount.Value, Data.sevenCubeCnt.Value));
        Assert.Equal((150, 40), (Data.DiceDungeonHighestDice.Value, Data.DiceDungeonBackDice.Value));
    }

    [Fact]
    public void A_claimed_mission_counts_no_more()
    {
        (Data.treasureIslandHighestGold.Value, Data.dailyEnterTreasureIsland.Value) = (500, -1);
        new DungeonSweep(DungeonType.TREASURE_ISLAND).Settle(3);
        Assert.Equal((1500m, -1, 3), (Data.money.Value, Data.dailyEnterTreasureIsland.Value, Data.weeklyEnterTreasureIsland.Value));
    }

    [Theory]
    [InlineData(0, 1)] // nothing won yet
    [InlineData(1000, 4)]
    [InlineData(1000, 0)]
    [InlineData(1000, -3)]
    public void What_cannot_be_swept_changes_nothing(long best, int runs)
    {
        Data.mineHighestEnchantStone.Value = best;
        Assert.Null(new DungeonSweep(DungeonType.MINE).Settle(runs));
        Assert.Equal((3, 0L, 0), (Data.mineKey.Value, Data.enchantStone.Value, Data.mineEnterCount.Value));
    }

    [Fact]
    public void A_run_under_way_keeps_its_key()
    {
        Data.mineHighestEnchantStone.Value = 1000;
        Open();
        Enter(DungeonType.MINE);
        var sweep = new DungeonSweep(DungeonType.MINE);
        Assert.Null(sweep.Settle(3));
        Assert.NotNull(sweep.Settle(2));
        Run(30.5);
        Assert.Equal(0, Data.mineKey.Value);
    }
}
