/*
 * Checks how a raid record turns into a reward grade and how the records add up. Entry 0 of the
 * records holds the sum and the bosses start at 1, so asking for the grade of 0 gives -1. The
 * grades rest on the settings, which are therefore loaded before a grade is asked for.
 */
namespace Tarnwick.Game.Core;

public class RaidBossTests
{
    /// <summary>
    /// A record of 0 has no grade. Grade 2 starts at 1000 for boss 1 but at 10,000 for boss 2, and
    /// 10 is the highest grade however large the record.
    /// </summary>
    [Theory]
    [InlineData(1, 0, -1)]
    [InlineData(1, 1, 1)]
    [InlineData(1, 999, 1)]
    [InlineData(1, 1000, 2)]
    [InlineData(2, 9999, 1)]
    [InlineData(2, 10_000, 2)]
    [InlineData(6, 5000, 2)]
    [InlineData(4, 2_500_000_000_000, 10)]
    [InlineData(4, long.MaxValue, 10)]
    [InlineData(0, 10, -1)]
    public void A_boss_with_more_bodies_asks_more_for_a_grade(int boss, long record, int grade)
    {
        using var game = new HeadlessGame();
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DB_PlayerGameData.Ins.worldRaidRecords[boss].Value = record;
        Assert.Equal(grade, RaidBoss.GetRewardRank(boss));
    }

    [Fact]
    public void The_sum_of_all_records_ends_at_the_limit()
    {
        using var game = new HeadlessGame();
        // A plain sum of two such records would wrap round to -2; it has to stop at the largest
        // long.
        foreach (int boss in new[] { 1, 6 }) DB_PlayerGameData.Ins.worldRaidRecords[boss].Value = long.MaxValue;
        RaidBoss.SumUp();
        Assert.Equal(long.MaxValue, DB_PlayerGameData.Ins.worldRaidRecords[0].Value);
    }
}
