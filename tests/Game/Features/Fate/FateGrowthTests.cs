namespace Tarnwick.Game.Features.Fate;

public sealed class FateGrowthTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, 16)]
    [InlineData(9, 1_011)]
    [InlineData(17, 4_546)]
    [InlineData(113, 805_762)]
    [InlineData(119, 936_011)]
    public void A_level_takes_so_much_thread(int level, int length)
    {
        Player.fateLevel.Value = level;
        Assert.Equal(length, FateGrowth.Need);
    }

    [Fact]
    public void The_first_skein_ties_two_knots()
    {
        Player.fateMaterial[1].Value = 1;
        Assert.True(FateGrowth.Spin(Skein.All[1]));
        Assert.False(FateGrowth.Spin(Skein.All[1]));
        Assert.Equal((2, 49, 100, 0), (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateAllExp.Value, Player.fateMaterial[1].Value));
    }

    /// <summary>What lies there of the three kinds, then what is left of them and the thread that was gained.</summary>
    [Theory]
    [InlineData("0 5 0", 250, "0 2 0", 250)]
    [InlineData("0 0 5", 250, "0 0 4", 1000)]
    [InlineData("300 5 5", 250, "50 5 5", 250)]
    [InlineData("100 1 1", 250, "0 0 0", 1200)]
    [InlineData("0 2147483647 2147483647", 29_271_175, "0 2147190935 2147483647", 29_271_175)]
    public void Spinning_everything_ends_where_the_thread_does(string owned, int missing, string left, int gained)
    {
        (Player.fateLevel.Value, Player.fateAllExp.Value) = (119, FateGrowth.FullLength - missing);
        int[] skeins = [.. owned.Split(' ').Select(int.Parse)];
        for (int i = 0; i < skeins.Length; i++) Player.fateMaterial[i].Value = skeins[i];
        Assert.True(FateGrowth.SpinAll());
        Assert.Equal(left, string.Join(' ', Player.fateMaterial[0].Value, Player.fateMaterial[1].Value, Player.fateMaterial[2].Value));
        Assert.Equal((gained, 29_271_175), (Player.fateNowExp.Value, Player.fateAllExp.Value));
        Assert.False(FateGrowth.SpinAll() || FateGrowth.Spin(Skein.All[0]));
    }

    [Fact]
    public void A_star_is_paid_once_and_what_is_left_of_the_thread_counts_a_moment_later()
    {
        (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateMaterial[3].Value) = (9, 1_010, 5);
        Assert.False(FateStars.Ins.Light());
        Player.fateNowExp.Value = 100_000;
        Assert.True(FateStars.Ins.Light());
        Assert.Equal((10, 98_989, 4), (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateMaterial[3].Value));
        Assert.False(FateStars.Ins.Light());
        _game.Run(.7);
        Assert.Equal((19, 4), (Player.fateLevel.Value, Player.fateMaterial[3].Value));
        Assert.True(FateStars.Ins.Light());
        Assert.Equal((20, 0), (Player.fateLevel.Value, Player.fateMaterial[3].Value));
    }

    [Fact]
    public void The_last_star_ends_it()
    {
        (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateMaterial[3].Value, Player.fateMaterial[0].Value) = (119, 2_000_000, 80, 7);
        Assert.True(FateStars.Ins.Light());
        _game.Run(1);
        Assert.Equal(120, Player.fateLevel.Value);
        Assert.False(FateStars.Ins.Light() || FateGrowth.SpinAll() || FateGrowth.Spin(Skein.All[0]));
        Assert.Equal(7, Player.fateMaterial[0].Value);
    }
}
