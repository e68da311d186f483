/*
 * Checks how waves of enemies are made up and used up: their sizes by stage and mode, how
 * survivors move up after a kill, how bodies return and how far apart waves stand. Most tests open
 * a mode with Fight, while Waves sets the type first and then calls InitStage itself. From there
 * KillFront strikes down whoever stands first, and the tests read the state that leaves in
 * Enemies.
 */
namespace Tarnwick.Game.Battle;

public class WaveTests : FightTest
{
    [Fact]
    public void A_stage_always_brings_the_same_waves_and_an_elite_at_the_end()
    {
        int[] first = Waves(stage: 7), again = Waves(stage: 7), other = Waves(stage: 8);
        Assert.Equal(first, again);
        Assert.NotEqual(first, other);
        // Seven waves, the last of a single enemy, so the check below covers the six before it.
        Assert.Equal((7, 1), (first.Length, first[^1]));
        Assert.All(first[..^1], static count => Assert.InRange(count, 6, 10));
    }

    [Theory]
    [InlineData(DungeonType.NORMAL_BOSS, 1, true)]
    [InlineData(DungeonType.TREASURE_ISLAND, 1, true)]
    [InlineData(DungeonType.MINE, 3, true)]
    [InlineData(DungeonType.SOUL_TOWER, 3, false)]
    [InlineData(DungeonType.DICE_DUNGEON, 1, false)]
    [InlineData(DungeonType.EXPLORE, 40, false)]
    public void Each_mode_has_its_crowd(DungeonType mode, int count, bool areElite)
    {
        Data.exploreStageClearData.Value = 12;
        Fight(mode);
        Assert.Equal(count, Enemies.currentWave.Count);
        Assert.All(Enemies.currentWave, enemy => Assert.Equal(areElite, enemy.isElite));
    }

    [Fact]
    public void Survivors_close_ranks_and_bodies_are_used_again()
    {
        Fight(DungeonType.NORMAL);
        var (dead, next) = (Enemies.currentWave[0], Enemies.currentWave[1]);
        Assert.Equal(14, next.X);
        KillFront();
        Run(.6);
        // The second enemy has gone from 14 to 11.5 while the body is still above -1.6, the height
        // at which it stands when it is used again.
        Assert.Equal((11.5f, true), (next.X, dead.Y > -1.6f));
        Assert.Contains(dead, Enemies.corpses);

        Run(3);
        KillFront();
        KillFront();
        Assert.Contains(dead, Enemies.currentWave);
        Assert.False(dead.isDead);
        Assert.Equal(-1.6f, dead.Y);
    }

    [Theory]
    [InlineData(0, 15)]
    [InlineData(1500, 20)]
    [InlineData(1700, 27)]
    [InlineData(3799, 30)]
    [InlineData(3850, 32)]
    [InlineData(4000, 34)]
    [InlineData(7699, 100)]
    [InlineData(9000, 100)]
    public void The_way_between_waves_grows(int stage, float gap) => Assert.Equal(gap, Enemies.SetEnemySpawnGap(stage));

    [Fact]
    public void Dice_kills_end_the_run_at_their_number()
    {
        Fight(DungeonType.DICE_DUNGEON);
        for (int i = 0; i < Settings.i_dice_stage_max; i++) KillFront();
        // After exactly i_dice_stage_max kills the counter reads 0 instead of that number, which
        // is how the end of the run shows.
        Assert.Equal(0, DiceDungeonUI.killCount);
    }

    int[] Waves(int stage)
    {
        Enemies.SetDungeonType(DungeonType.NORMAL);
        Enemies.InitStage(stage, new("field", 6, 11));
        var counts = new List<int>();
        while (Enemies.waveIndex <= Enemies.waveCount && Enemies.currentWave.Count > 0)
        {
            counts.Add(Enemies.currentWave.Count);
            // The size is taken once, because the last kill brings the next wave into currentWave
            // and a live count would run on into it.
            for (int left = Enemies.currentWave.Count; left > 0; left--) KillFront();
        }
        return [.. counts];
    }

    /// <summary>
    /// Callers count one kill a call, so the damage must exceed the health of whoever they meet,
    /// and the wave mustn't be empty.
    /// </summary>
    void KillFront() => Enemies.currentWave[0].Hit(1e27, 1, true, true, false);
}
