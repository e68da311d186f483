/*
 * Checks ZtTime: how it shifts saved ends by the server's time, holds rests within their range,
 * counts down and finds the Korean midnight. The tests move two different times: _game.Clock sets
 * or passes the time of day, while _game.Run lets game time go by, which the countdown follows.
 */
namespace Tarnwick.Game.Core;

public class ClockTests
{
    readonly HeadlessGame _game = new();

    [Fact]
    public void A_stored_end_is_measured_by_the_same_clock()
    {
        var clock = ZtTime.Ins;
        long now = clock.GetEpochTime();
        clock.ResetTimeFrom(now + 100);
        // A server 100 seconds ahead puts an end that is 60 seconds off at now - 40.
        Assert.Equal(now + 60 - 100, clock.GetEpochTimeForDBSave(60));

        long end = clock.GetEpochTimeForDBSave(3600);
        Assert.Equal(3600, clock.GetRestOfTimeSec_ToEnd(end));
        // Two hours overrun the end by 3600 seconds, yet the rest stops at 0.
        _game.Clock.Pass(TimeSpan.FromHours(2));
        Assert.Equal(0, clock.GetRestOfTimeSec_ToEnd(end));
    }

    [Fact]
    public void An_end_that_was_never_set_has_passed_in_any_year()
    {
        _game.Clock.Set(new(2060, 1, 1, 0, 0, 0, TimeSpan.Zero));
        Assert.Equal(0, ZtTime.Ins.GetRestOfTimeSec_ToEnd(-1));
        // So many seconds don't fit an int, so the rest is held at its maximum instead of
        // wrapping.
        Assert.Equal(int.MaxValue, ZtTime.Ins.GetRestOfTimeSec_ToEnd(long.MaxValue / 2));
    }

    [Fact]
    public void A_server_without_time_is_told_and_ignored()
    {
        var clock = ZtTime.Ins;
        long before = clock.GetEpochTimeForDBSave(0);
        clock.ResetTimeFrom(0);
        Assert.Equal(before, clock.GetEpochTimeForDBSave(0));
        Assert.Contains("2033", Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open).Message);
    }

    [Fact]
    public void Countdowns_tick_with_game_time_once_the_server_has_told_them()
    {
        var clock = ZtTime.Ins;
        _game.Run(2);
        Assert.Equal(-1, clock.restDay_ServerSec);
        clock.restDay_ServerSec = 100;
        clock.canTimeSet = true;
        // Three whole seconds are counted, 100 to 97; the extra tenth keeps clear of the edge.
        _game.Run(3.1);
        Assert.Equal(97, clock.restDay_ServerSec);
        _game.Scene.Clock.TimeScale = GameClock.Paused;
        _game.Run(3);
        Assert.Equal(97, clock.restDay_ServerSec);
    }

    [Fact]
    public void Days_turn_at_midnight_in_Korea()
    {
        // This is 23:59:59 in Korea, nine hours ahead, and the day's rest is measured to that very
        // second, hence zero.
        _game.Clock.Set(new(2026, 12, 22, 14, 59, 59, TimeSpan.Zero));
        Assert.Equal(TimeSpan.Zero, ZtTime.Ins.RestOfKoreanDay());
        Assert.Equal(new(23, 59, 1), ZtTime.Ins.RestUntil("2026.12.23 23:59"));
        _game.Clock.Pass(TimeSpan.FromSeconds(1));
        Assert.Equal(new(23, 59, 59), ZtTime.Ins.RestOfKoreanDay());
    }
}
