namespace Tarnwick.Game.App;

public sealed class SecondGameTests
{
    [Fact]
    public void It_says_so_and_ends()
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
