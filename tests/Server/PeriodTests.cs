using System.Text.Json.Nodes;

namespace Tarnwick.Server;

public sealed class PeriodTests : IDisposable
{
    readonly ServerCaller _player = new();

    public PeriodTests() => _player.SignIn();

    [Fact]
    public void Periods_turn_at_midnight_in_Korea()
    {
        // Sunday, 5 April 2026, 23:59:30 in Korea
        _player.Now = new(2026, 4, 5, 14, 59, 30, TimeSpan.Zero);
        var before = Heartbeat();
        Assert.Equal(6, (int)before["reDay"]! % 7);
        Assert.Equal(30, (int)before["restDay"]!);
        Assert.Equal(30, (int)before["restWeek1"]!);
        Assert.Equal(30 + 25 * 86400, (int)before["restMonth"]!);
        Assert.Equal(2026 * 12 + 4, (int)before["reMonth"]!);

        _player.Now += TimeSpan.FromSeconds(30);
        var after = Heartbeat();
        Assert.Equal((int)before["reDay"]! + 1, (int)after["reDay"]!);
        Assert.Equal((int)before["reWeek1"]! + 1, (int)after["reWeek1"]!);
        Assert.Equal(86400, (int)after["restDay"]!);
        Assert.Equal(14 * 86400, (int)after["restWeek2"]!);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(400)]
    public void Counters_never_fall_and_go_on_after_the_clock_was_ahead(int days)
    {
        var start = _player.Now;
        _player.Now = start.AddDays(days);
        int highest = Day();

        _player.Now = start.AddDays(days - 1);
        Assert.Equal(highest, Day());

        _player.Now = start;
        int first = Day();
        Assert.InRange(first, highest, highest + 56);
        Assert.Equal((highest - days) % 56, first % 56);
        _player.Now = start.AddDays(1);
        Assert.Equal(first + 1, Day());
    }

    [Fact]
    public void Settings_are_served_once_and_turn_with_every_two_weeks()
    {
        var first = _player.Data("game_main_check_all", ("gsv", "0"));
        Assert.Equal(1, (int)first["gsvnew"]!);
        string version = first["gsv"]!.ToString();
        Assert.False(_player.Data("game_main_check_all", ("gsv", version)).ContainsKey("gameSettingData"));

        _player.Now += TimeSpan.FromDays(14);
        var second = _player.Data("game_main_check_all", ("gsv", version));
        Assert.Equal(1, (int)second["gsvnew"]!);
        Assert.NotEqual((int)first["gameSettingData"]!["i_pickup_idx_1"]!, (int)second["gameSettingData"]!["i_pickup_idx_1"]!);
        // the player chooses the second one in every other turn
        Assert.Single([first, second], static turn => (int)turn["gameSettingData"]!["i_pickup_idx_2"]! >= 1000);
        var end = DateTimeOffset.ParseExact(
            second["gameSettingData"]!["s_pickup_1_endtime"] + " +09:00", "yyyy.MM.dd HH:mm zzz", null);
        Assert.InRange(end, _player.Now, _player.Now.AddDays(14));
    }

    [Fact]
    public void A_collaboration_lasts_four_turns_and_the_next_one_follows()
    {
        List<(string End, int Number)> turns = [];
        for (int turn = 0; turn < 12; turn++)
        {
            var settings = _player.Data("game_main_check_all", ("gsv", "0"))["gameSettingData"]!;
            turns.Add(((string)settings["s_tavrimo_endtime"]!, (int)settings["i_seven_attendance_reset"]!));
            _player.Now += TimeSpan.FromDays(14);
        }
        var runs = turns.Distinct().ToArray();
        Assert.All(runs[1..^1], run => Assert.Equal(4, turns.Count(turn => turn == run)));
        Assert.All(runs.Zip(runs[1..]), static pair =>
        {
            Assert.NotEqual(pair.First.Number, pair.Second.Number);
            Assert.Equal(56, (Date(pair.Second.End) - Date(pair.First.End)).TotalDays);
        });

        static DateTime Date(string written) => DateTime.ParseExact(written, "yyyy.MM.dd HH:mm", null);
    }

    public void Dispose() => _player.Dispose();

    JsonObject Heartbeat() => _player.Data("game_main_check_all");

    int Day() => (int)Heartbeat()["reDay"]!;
}
