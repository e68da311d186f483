namespace Tarnwick.Game.Features.MiniGames;

public sealed class GalleryTests
{
    const int CountIn = 204, ASecond = 60;

    readonly GalleryRound _round = new(static () => 2, new Random(7));

    [Fact]
    public void A_stage_pays_for_bats_for_time_and_for_friends_who_stay_up()
    {
        ClearStage();
        Assert.Equal((2000, 0), (_round.ForHits, _round.ForFriends));
        ClearStage();
        Assert.Equal((2000 + 9 * 240, 100, 2), (_round.ForHits, _round.ForFriends, _round.StageNumber));
        // half a second passes until the last bat of each stage has fallen
        Assert.InRange(_round.ForTime, 190 + 170, 195 + 175);
        Assert.Equal(_round.ForHits + _round.ForFriends + _round.ForTime, _round.Score);
    }

    [Fact]
    public void Friends_cost_lives_and_the_last_one_ends_the_game()
    {
        while (_round.StageNumber < 3) ClearStage();
        BeginStage();
        int lives = GalleryRound.Lives;
        foreach (var friend in _round.All.Where(static target => target.IsFriend).ToArray())
        {
            Run(1);
            // a bat before her would take the shot
            while (_round.Shoot(friend.At) != friend) Run(1);
            Assert.Equal(--lives, _round.LivesLeft);
            Run(2);
            Assert.Equal(lives == 0, _round.IsOver);
        }
    }

    [Fact]
    public void Misses_cost_nothing_and_time_ends_the_game_without_a_bonus()
    {
        BeginStage();
        Assert.Null(_round.Shoot(new(0, 0)));
        var bat = _round.All[0];
        Assert.Same(bat, _round.Shoot(bat.At));
        Run(ASecond);
        Assert.False(bat.IsUp);
        Run(20 * ASecond);
        Assert.Equal((true, 200, 3), (_round.IsOver, _round.Score, _round.LivesLeft));
    }

    [Fact]
    public void Targets_wander_as_fast_as_in_the_fight_and_stay_on_the_field()
    {
        BeginStage();
        var before = _round.All.Select(static target => target.At).ToArray();
        for (int i = 0; i < 10 * ASecond; i++)
        {
            Run(1);
            for (int k = 0; k < before.Length; k++)
            {
                var at = _round.All[k].At;
                Assert.InRange(SKPoint.Distance(before[k], at), 0, 2 * GalleryRound.Unit / ASecond + .01f);
                Assert.True(GalleryRound.Field.Left <= at.X && at.X <= GalleryRound.Field.Right && GalleryRound.Field.Top <= at.Y && at.Y <= GalleryRound.Field.Bottom);
                before[k] = at;
            }
        }
    }

    void Run(int steps)
    {
        for (int i = 0; i < steps; i++) _round.Advance();
    }

    void BeginStage()
    {
        for (int i = 0; i < 2 * CountIn && (_round.Waits || _round.BatsLeft == 0); i++) _round.Advance();
    }

    void ClearStage()
    {
        BeginStage();
        int stage = _round.StageNumber;
        foreach (var bat in _round.All.Where(static target => !target.IsFriend).ToArray())
            while (bat.CanBeHit) _round.Shoot(bat.At);
        while (_round.StageNumber == stage) _round.Advance();
    }
}
