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

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    HeadlessGame Start() => new(new GameOptions { DataFolder = _folder });
}
