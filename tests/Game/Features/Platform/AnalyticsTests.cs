using Tarnwick.Game.App;

namespace Tarnwick.Game.Features.Platform;

public sealed class AnalyticsTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;

    string Log => File.Exists(Path.Combine(_folder, "analytics.log")) ? File.ReadAllText(Path.Combine(_folder, "analytics.log")) : "";

    [Fact]
    public void Nothing_is_written_until_she_has_agreed_and_nothing_stays_when_she_takes_it_back()
    {
        using (Start())
        {
            ZtAppServices.Ins.LogEvent("terms_disagree");
            ZtAppServices.Ins.LogEvent_Login();
            Assert.Equal("", Log);
            ZtAppServices.Ins.IsAllowed = true;
        }
        using (Start())
        {
            ZtAppServices.Ins.LogEvent("GQUEST", "DONE", 12);
            Assert.EndsWith("GQUEST DONE=12\n", Log);
            ZtGameSetting.Ins.i_firebase_analytics_log_on = 0;
            ZtAppServices.Ins.LogEvent("GQUEST", "START", 13);
            ZtAppServices.Ins.LogEvent_TutorialBegin();
            Assert.DoesNotContain("13", Log);
            Assert.EndsWith("tutorial_begin\n", Log);
            ZtAppServices.Ins.IsAllowed = false;
            ZtAppServices.Ins.LogEvent_Login();
            Assert.Equal("", Log);
        }
    }

    [Fact]
    public void The_attribution_hears_of_each_start_of_play_where_the_server_wants_it()
    {
        using var game = Start();
        ZtAppServices.Ins.IsAllowed = true;
        ZtAppServices.Ins.StartAttribution();
        var setting = ZtGameSetting.Ins;
        foreach (var (can, inEnglish) in new[] { (0, 1), (1, 0) })
        {
            (setting.i_appsflyer_can, setting.i_appsflyer_eng) = (can, inEnglish);
            game.Game.Load(new MainScene());
            game.Step();
            Assert.DoesNotContain("af_login", Log);
        }
        setting.i_appsflyer_eng = 1;
        game.Game.Load(new MainScene());
        game.Step();
        Assert.Contains("af_login\n", Log);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    HeadlessGame Start() => new(new GameOptions { DataFolder = _folder });
}
