using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

public sealed class RemarkTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Nobody_talks_over_how_a_fight_ended()
    {
        _game.Game.Load(new MainScene());
        _game.Find<TalkLayer>().Active = false;
        _game.Run(.5);
        var remarks = GameManager.instance.soulmessage;
        remarks.SayLater(7);
        GameEndManager.instance!.resultPanel.Shown = true;
        _game.Run(2);
        Assert.True(remarks.HasMore);
        GameEndManager.instance.resultPanel.Shown = false;
        _game.Run(1.5);
        Assert.NotNull(remarks.Now);
    }
}
