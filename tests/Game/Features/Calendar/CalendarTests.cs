using Tarnwick.Game.Features.Quests;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Calendar;

public sealed class CalendarTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly ServerInMemory _server = new();

    public CalendarTests() => _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Gifts_are_claimed_in_turn_and_again_after_an_ad()
    {
        (Player.attendanceDay.Value, Player.attendanceDayRwdCnt.Value) = (3, 1);
        Open();
        _game.Click(_game.Find<Button>("day 3"));
        Assert.Equal(1, Player.attendanceDayRwdCnt.Value);
        _game.Click(_game.Find<Button>("day 1"));
        _game.Run(7);
        Assert.Equal((1, 500), (Player.attendanceDayAdsCnt.Value, Player.diamond.Value));
        Close();
        _game.Click(_game.Find<Button>("main"));
        Assert.Equal((2, 100, true), (Player.attendanceDayRwdCnt.Value, Player.characterSummonTicket.Value, LimitedOffer.Of(9).Runs));
    }

    [Theory]
    [InlineData(16, 15, 12)]
    [InlineData(21, 20, 20)]
    [InlineData(24, 24, 20)]
    [InlineData(28, 28, 26)]
    public void It_looks_right_on_every_day(int came, int taken, int again)
    {
        (Player.attendanceDay.Value, Player.attendanceDayRwdCnt.Value, Player.attendanceDayAdsCnt.Value) = (came, taken, again);
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            Open();
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.DailyAttendancePopup), $"calendar-{came}-{language}", 1920, 1080);
        }
    }

    [Fact]
    public void It_opens_by_itself_once_the_guide_has_come_so_far()
    {
        Player.questGuideNumber.Value = 44;
        QuestOpenings.Open(44);
        _game.Run(1);
        Assert.True(PopupManager.instance.Find(GameScenePopupIndex.DailyAttendancePopup).IsLive);
    }

    [Fact]
    public void Midnight_passes_while_it_is_open()
    {
        _server.Serve(_game, "guest");
        _game.Heartbeat();
        Open();
        int came = Player.attendanceDay.Value;
        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Heartbeat();
        Assert.Equal(came + 1, Player.attendanceDay.Value);
        Assert.Equal("Calendar/Today", _game.Find<Button>($"day {came + 1}").Find<Label>("day").Term);
    }

    void Open() => _game.Open(GameScenePopupIndex.DailyAttendancePopup);

    void Close() => _game.Close(GameScenePopupIndex.ItemEarnPopup);
}
