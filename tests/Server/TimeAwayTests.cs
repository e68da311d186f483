namespace Tarnwick.Server;

public sealed class TimeAwayTests : IDisposable
{
    readonly ServerCaller _player = new();
    int _answered;

    public TimeAwayTests()
    {
        _player.SignIn();
        Assert.Equal(0, Away());
    }

    [Fact]
    public void It_counts_from_the_last_answer_that_arrived()
    {
        Pass(hours: 2);
        Assert.Equal(7200, Away(arrives: false));
        Assert.Equal(7200, Away());
        Assert.Equal(0, Away());
        // the machine slept, and another device has no answer to name
        Pass(hours: 1);
        _player.SignIn();
        _answered = 0;
        Assert.InRange(Away(), 3600, 3600 + 7200);
    }

    [Fact]
    public void A_clock_that_stood_back_and_is_put_right_makes_none()
    {
        Pass(hours: -90 * 24);
        Assert.Equal(0, Away());
        Pass(hours: 1);
        Assert.Equal(3600, Away());
        Pass(hours: 90 * 24);
        Assert.Equal(0, Away());
        Pass(hours: 1);
        Assert.Equal(3600, Away());
    }

    public void Dispose() => _player.Dispose();

    void Pass(int hours) => _player.Now += TimeSpan.FromHours(hours);

    int Away(bool arrives = true)
    {
        var answer = _player.Data("game_main_check_all", ("lastEpoTime", _answered));
        if (arrives) _answered = (int)answer["epoTime"]!;
        return (int)answer["npt"]!;
    }
}
