using Tarnwick.Game.App;

namespace Tarnwick.Tests.App;

public sealed class SecondGameTests
{
    [Fact]
    public void ItSaysSoAndEnds()
    {
        using var game = new HeadlessGame(new() { DeviceLanguage = "ko-KR" });
        int quits = 0;
        game.Game.Quits += () => quits++;
        game.Game.Load(new SecondGame());
        game.Run(.5);
        Assert.Contains("이미 켜져", Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open).Message);
        game.Press(Key.Enter);
        Assert.Equal(1, quits);
    }
}
