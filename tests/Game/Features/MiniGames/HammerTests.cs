namespace Tarnwick.Game.Features.MiniGames;

public sealed class HammerTests
{
    const int CountIn = 204, ASecond = 60, Rest = 37;

    readonly HammerRound _round = new(new Random(5));

    [Theory]
    [InlineData(.3299f, HammerStrike.Miss)]
    [InlineData(.33f, HammerStrike.Good)]
    [InlineData(.4399f, HammerStrike.Good)]
    [InlineData(.44f, HammerStrike.Perfect)]
    [InlineData(.56f, HammerStrike.Perfect)]
    [InlineData(.5601f, HammerStrike.Good)]
    [InlineData(.67f, HammerStrike.Good)]
    [InlineData(.6701f, HammerStrike.Miss)]
    public void The_edges_belong_to_the_better_zone(float mark, HammerStrike strike) => Assert.Equal(strike, HammerRound.Judge(mark));

    [Fact]
    public void After_a_strike_the_mark_rests_and_then_runs_as_fast_as_the_perfect_points_say()
    {
        Assert.Null(_round.Strike());
        Run(CountIn);
        Assert.Equal(1, Speed(), .001f);
        foreach (var (points, speed) in new[] { (400, .8f), (500, 1f), (900, 1), (1000, 1.3f) })
        {
            while (_round.ForPerfects < points) Strike(HammerStrike.Perfect);
            Assert.Equal(speed, Speed(), .001f);
        }
        Strike(HammerStrike.Good);
        Assert.Equal((1010, 10, 2), (_round.Score, _round.ForGoods, _round.Heat));
    }

    [Fact]
    public void The_fifth_miss_ends_it_and_so_does_the_time()
    {
        Run(CountIn);
        for (int i = 0; i < HammerRound.MissesAllowed; i++)
        {
            Assert.False(_round.IsOver);
            Strike(HammerStrike.Miss);
        }
        Assert.Equal((true, 0), (_round.IsOver, _round.Score));

        var idle = new HammerRound(new Random(1));
        for (int i = 0; i < CountIn + 40 * ASecond - 2; i++) idle.Advance();
        Assert.False(idle.IsOver);
        for (int i = 0; i < 4; i++) idle.Advance();
        Assert.True(idle.IsOver);
    }

    void Strike(HammerStrike wanted)
    {
        while (HammerRound.Judge(_round.Mark) != wanted) Run(1);
        Assert.Equal(wanted, _round.Strike());
        Run(Rest - 1);
        Assert.Null(_round.Strike());
        Run(1);
    }

    /// <summary>Bar lengths a second, where it doesn't turn.</summary>
    float Speed()
    {
        while (_round.Mark is < .1f or > .9f) Run(1);
        float from = _round.Mark;
        Run(1);
        return MathF.Abs(_round.Mark - from) * ASecond;
    }

    void Run(int steps)
    {
        for (int i = 0; i < steps; i++) _round.Advance();
    }
}
