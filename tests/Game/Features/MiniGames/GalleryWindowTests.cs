using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>An average player in the real window, with the fight behind it.</summary>
public sealed class GalleryWindowTests : IDisposable
{
    const int Longest = 10_000;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;
    static MiniGamePopup Window => Windows.Find<MiniGamePopup>(GameScenePopupIndex.MiniEventPlayPopup);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_game_is_played_to_its_end_and_nothing_comes_between()
    {
        Open();
        Look("help");
        _game.Press(Key.Enter);
        _game.Run(.5);
        Look("count");
        // a run ends, and the player hits the keys of the menu
        ItemEarnPopup.ShowPopup([new("diamond", 5)]);
        foreach (var key in new[] { Key.D4, Key.Space, Key.Tab }) _game.Press(key);
        Assert.Equal([GameScenePopupIndex.MiniEventPlayPopup], Windows.popupGoStack);

        Play(Look);
        int first = Window.Round.Score;
        Assert.Equal((first, first, 500, 1), (Player.halfGameBestScore.Value, Player.halfGameAllScore.Value, Player.halfGameMoney.Value, Player.halfGameDailyReward.Value));
        Assert.False(Windows.IsOpen(GameScenePopupIndex.ItemEarnPopup));
        _game.Run(3);
        Look("result");
        Assert.Equal(["New/Item_Diamond", "New/Item_EventCoin"], _game.Find<ItemEarnPopup>().Everything().OfType<EarnItemPanel>().Select(static tile => tile.Name).Order());
    }

    [Fact]
    public void The_next_game_counts_double_and_who_leaves_has_played_for_nothing()
    {
        Player.halfGameDailyReward.Value = 1;
        Open();
        _game.Press(Key.Enter);
        Play();
        Assert.Equal((0, 0), (Player.halfGameMoney.Value, ((GalleryRound)Window.Round).ForHits % 40));
        int played = Player.halfGameAllScore.Value;
        _game.Run(3);
        _game.Click(Window.Everything().OfType<Button>().Last(static button => button is { Name: "main", IsLive: true }));
        _game.Run(6);
        Assert.True(Windows.IsPlaying);
        _game.Press(Key.Escape);
        _game.Run(1);
        Assert.Equal((0, played), (Windows.PopupActiveCount(), Player.halfGameAllScore.Value));
    }

    void Open()
    {
        _game.EnterQuietly();
        _game.Open(GameScenePopupIndex.MiniEventPlayPopup);
    }

    /// <param name="look">Looks at the fifth stage.</param>
    void Play(Action<string>? look = null)
    {
        var round = (GalleryRound)Window.Round;
        var she = new AverageShooter(new Random(3));
        var field = Window.Find<Node>("field");
        for (int i = 0; i < Longest && !round.IsOver; i++)
        {
            if (she.Shot(round) is { } at) Shoot(field.ToCanvas.MapPoint(at));
            _game.Step();
            if (round is not { StageNumber: 4, BatsLeft: 3 }) continue;
            look?.Invoke("play");
            look = null;
        }
        Assert.True(round is { IsOver: true, StageNumber: > 4 }, $"{round.StageNumber} stages, {round.Score} points");
    }

    void Shoot(SKPoint at)
    {
        _game.Scene.Input.PointerMoved(at);
        _game.Scene.Input.PointerDown(at);
        _game.Scene.Input.PointerUp(at);
    }

    void Look(string moment) => Screens.Check(_game, Window, $"gallery-{moment}", 1920, 1080);
}
