using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Platform;

public sealed class ReminderTests : IDisposable
{
    static readonly TimeZoneInfo Seoul = TimeZoneInfo.CreateCustomTimeZone("seoul", TimeSpan.FromHours(9), "", "");

    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;

    [Theory]
    [InlineData("2026-12-22T20:59:00+09:00", "2026-12-22T20:59:00+09:00")]
    [InlineData("2026-12-22T21:00:00+09:00", "2026-12-23T08:00:00+09:00")]
    [InlineData("2026-12-22T16:00:00+00:00", "2026-12-23T08:00:00+09:00")]
    [InlineData("2026-12-23T08:00:00+09:00", "2026-12-23T08:00:00+09:00")]
    public void A_quiet_night_ends_at_eight(string due, string comes) =>
        Assert.Equal(DateTimeOffset.Parse(comes), new Reminder("", "", DateTimeOffset.Parse(due)).DueByDay(Seoul));

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void The_new_day_is_told_also_after_a_restart_unless_it_would_wake_her(int isNightPush, int shown)
    {
        using (Start(isNightPush))
        {
            ZtTime.Ins.restDay_ServerSec = 600;
            ZtMobileNotification.Ins.NotificationsAllSet();
            Assert.Equal(9, ZtMobileNotification.Ins.Waiting.Count);
        }
        using var game = Start(isNightPush);
        var told = new List<Reminder>();
        ZtMobileNotification.Ins.Shown += told.Add;
        game.Clock.Pass(TimeSpan.FromMinutes(9));
        game.Run(2);
        Assert.Empty(told);
        game.Clock.Pass(TimeSpan.FromMinutes(1));
        game.Run(2);
        Assert.Equal(shown, told.Count);

        ZtMobileNotification.Ins.ClearAllNotification();
        game.Clock.Pass(TimeSpan.FromDays(1));
        game.Run(2);
        Assert.Equal(shown, told.Count);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>It is 23:55 for this player.</summary>
    HeadlessGame Start(int isNightPush)
    {
        var game = new HeadlessGame(new GameOptions { DataFolder = _folder });
        game.Clock.Set(new(2026, 12, 22, 14, 55, 0, TimeSpan.Zero));
        ZtMobileNotification.Ins.Zone = Seoul;
        DB_PlayerGameData.Ins.isNightPush.Value = isNightPush;
        return game;
    }
}
