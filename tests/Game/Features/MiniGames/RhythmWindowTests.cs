namespace Tarnwick.Game.Features.MiniGames;

/// <summary>An average player in the real window, with the fight behind it.</summary>
public sealed class RhythmWindowTests : IDisposable
{
    const int Longest = 20_000;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static MiniGamePopup Window => PopupManager.instance.Find<MiniGamePopup>(GameScenePopupIndex.Mini2Play);
    static RhythmRound Round => (RhythmRound)Window.Round;

    public RhythmWindowTests() => Today.Ins.miniTwoWeek = 1;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Keys_and_clicks_play_it_to_its_end_and_all_of_it_is_written_down()
    {
        Open();
        Look("help");
        _game.Press(Key.Enter);
        PlayToItsEnd(new(new Random(3)));
        Assert.InRange(Round.BestCombo, 30, 1000);
        int score = Round.Score;
        Assert.Equal((score, score, 500, 1), (Player.miniGame2BestScore.Value, Player.miniGame2AllScore.Value, Player.miniGame2Money.Value, Player.miniGame2DailyReward.Value));
        _game.Run(3);
        Look("result");
        _game.Press(Key.Escape);
        _game.Run(.5);
        _game.Click(Window.Everything().OfType<Button>().Last(static button => button is { Name: "main", IsLive: true }));
        Assert.Equal((0, 0, 0), (Round.Score, Round.Combo, Round.Charge));
        PlayToItsEnd(new(new Random(4), slips: 0));
        Assert.Equal((0, score + Round.Score, 500), (Round.ForTaps % 4, Player.miniGame2AllScore.Value, Player.miniGame2Money.Value));
    }

    [Fact]
    public void A_key_that_is_held_taps_once()
    {
        Open();
        _game.Press(Key.Enter);
        _game.Run(4.5);
        var key = Round.Notes[0] == RhythmNote.Left ? Key.Left : Key.Right;
        for (int i = 0; i < 5; i++) _game.Scene.Input.KeyDown(new(key, Repeated: i > 0));
        _game.Step();
        Assert.Equal((1, 2), (Round.BestCombo, Round.Score));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_key_is_heard_and_seen_within_two_steps(bool isRight)
    {
        Player.playBGM.Value = false;
        var listener = new Listener(_game);
        Open();
        _game.Press(Key.Enter);
        _game.Run(4.5);
        var before = Seen();
        listener.Forget();
        _game.Scene.Input.KeyDown(new(Round.Notes[0] == RhythmNote.Left == isRight ? Key.Left : Key.Right));
        _game.Step();
        _game.Step();
        Assert.Contains(listener.Left, static sample => MathF.Abs(sample) > .01f);
        // where she hits, a quarter of the place looks different; by itself nothing moves there
        Assert.InRange(before.Zip(Seen()).Count(static pair => pair.First != pair.Second), before.Length / 4, before.Length);
    }

    void Open()
    {
        _game.EnterQuietly();
        _game.Open(GameScenePopupIndex.Mini2Play);
    }

    void PlayToItsEnd(AverageTapper she)
    {
        string seen = "";
        for (int i = 0; i < Longest && !Round.IsOver; i++)
        {
            if (she.Tap(Round) is { } side) Tap(side, byKey: i % 2 == 0);
            _game.Step();
            string moment = Round switch { { Fever: > 0 and < 4 } => "fever", { Combo: 37 } => "play", { Combo: 0, BestCombo: > 20 } => "wrong", _ => "" };
            if (moment != "" && moment != seen) Look(seen = moment);
        }
        Assert.True(Round.IsOver);
    }

    void Tap(RhythmNote side, bool byKey)
    {
        if (byKey)
        {
            _game.Scene.Input.KeyDown(new(side == RhythmNote.Left ? Key.Left : Key.Right));
            return;
        }
        var box = Window.BoundsOnCanvas;
        var at = new SKPoint(box.MidX + box.Width * (side == RhythmNote.Left ? -.3f : .3f), box.MidY);
        _game.Scene.Input.PointerDown(at);
        _game.Scene.Input.PointerUp(at);
    }

    /// <summary>The two places where notes are hit.</summary>
    SKColor[] Seen()
    {
        using var picture = _game.Picture(1280, 720);
        using var part = picture.Subset(new SKRectI(490, 500, 790, 570));
        using var pixels = SKBitmap.FromImage(part);
        return pixels.Pixels;
    }

    void Look(string moment) => Screens.Check(_game, Window, $"rhythm-{moment}", 1920, 1080);
}
