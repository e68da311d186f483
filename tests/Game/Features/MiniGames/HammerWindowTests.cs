namespace Tarnwick.Game.Features.MiniGames;

/// <summary>An average player in the real window, with the fight behind it.</summary>
public sealed class HammerWindowTests : IDisposable
{
    const int Longest = 4000;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static MiniGamePopup Window => PopupManager.instance.Find<MiniGamePopup>(GameScenePopupIndex.Mini4Play);
    static HammerRound Round => (HammerRound)Window.Round;

    public HammerWindowTests() => Today.Ins.miniTwoWeek = 3;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Space_and_clicks_play_it_to_its_end_and_all_of_it_is_written_down()
    {
        _game.EnterQuietly();
        _game.Open(GameScenePopupIndex.Mini4Play);
        Look("help");
        _game.Press(Key.Enter);
        Play();
        Assert.True(Round is { IsOver: true, Score: > 500 }, $"{Round.Score} points");
        Assert.Equal((Round.Score, Round.Score, 500, 1), (Player.miniGame4BestScore.Value, Player.miniGame4AllScore.Value, Player.miniGame4Money.Value, Player.miniGame4DailyReward.Value));
        _game.Run(3);
        _game.Press(Key.Escape);
        _game.Run(1);
        Look("result");
    }

    void Play()
    {
        var she = new AverageSmith(new Random(3));
        var seen = new HashSet<HammerStrike>();
        for (int i = 0; i < Longest && !Round.IsOver; i++)
        {
            // the first one comes much too early
            bool strikes = she.Strikes(Round) || Round is { Waits: false, Misses: 0, Mark: > .1f and < .2f };
            var strike = HammerRound.Judge(Round.Mark);
            if (strikes) Strike(byKey: i % 2 == 0);
            _game.Step();
            if (!strikes || !seen.Add(strike)) continue;
            _game.Run(.05);
            Look($"{strike}");
        }
    }

    void Strike(bool byKey)
    {
        if (byKey)
        {
            _game.Scene.Input.KeyDown(new(Key.Space));
            return;
        }
        var box = Window.BoundsOnCanvas;
        _game.Scene.Input.PointerDown(new(box.MidX, box.MidY));
        _game.Scene.Input.PointerUp(new(box.MidX, box.MidY));
    }

    void Look(string moment) => Screens.Check(_game, Window, $"hammer-{moment}", 1920, 1080);
}
