using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Window = Tarnwick.Game.Core.GameScenePopupIndex;

namespace Tarnwick.Game.Features.PowerSaving;

public sealed class PowerSavingTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public PowerSavingTests()
    {
        _game.Game.Load(new MainScene());
        _game.Run(.1);
        _game.Open(Window.EnergySavingPanel);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_fight_goes_on_unseen_and_its_earnings_are_told()
    {
        decimal before = DB_PlayerGameData.Ins.money.Value;
        _game.Run(60);
        Assert.True(EnergySavingParent.energySaveMode);
        Assert.Equal(0, SoundManager.instance.GetVolumeByGroup("BGM"));
        Assert.Equal(DB_PlayerGameData.Ins.money.Value - before, EnergySaving.getGold);
        Assert.NotEqual(0, EnergySaving.getGold);
        Assert.Equal("00 : 01 : 00", _game.Find<Label>("time").Text);
        Screens.Check(_game, PopupManager.instance.Find(Window.EnergySavingPanel), "Resting", 1280, 720);
    }

    [Theory]
    [InlineData(99, true)]
    [InlineData(100, false)]
    public void Only_a_long_drag_wakes_the_game(float way, bool rests)
    {
        GControl.Ins.SetSpecNormal();
        GControl.Ins.SetSpecFrameRate(3);
        var input = _game.Scene.Input;
        input.PointerDown(new(400, 400));
        input.PointerMoved(new(420, 400));
        input.PointerMoved(new(420 + way, 400));
        input.PointerUp(new(420 + way, 400));
        _game.Run(.1);
        Assert.Equal(rests, EnergySavingParent.energySaveMode);
        Assert.Equal(rests ? 20 : 30, _game.Scene.View.FramesPerSecond);
    }
}

public sealed class FrameRateTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_chosen_frame_rate_holds_at_the_next_start()
    {
        using (var game = Start())
        {
            game.Open(Window.SettingPopup);
            game.Find<Tabs>("frames").Next();
        }
        using var next = Start();
        Assert.Equal(30, next.Scene.View.FramesPerSecond);
    }

    HeadlessGame Start()
    {
        var game = new HeadlessGame(new() { DataFolder = _folder });
        game.Game.Load(new MainScene());
        game.Run(.1);
        return game;
    }
}
