namespace Tarnwick.Game.Features.MiniGames;

/// <summary>An average player in the real window, with the fight behind it.</summary>
public sealed class TradingWindowTests : IDisposable
{
    const int Longest = 30_000;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;
    static MiniGamePopup Window => Windows.Find<MiniGamePopup>(GameScenePopupIndex.Mini3Play);

    public TradingWindowTests() => Today.Ins.miniTwoWeek = 2;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void A_game_is_played_to_its_end_with_the_mouse(string language)
    {
        _game.Scene.Terms.Language = language;
        Open();
        Look($"help-{language}");
        _game.Press(Key.Enter);
        _game.Run(2);
        Look($"count-{language}");
        Play(moment => Look($"{moment}-{language}"));
        int score = Window.Round.Score;
        Assert.Equal((score, score, 500, 1), (Player.miniGame3BestScore.Value, Player.miniGame3AllScore.Value, Player.miniGame3Money.Value, Player.miniGame3DailyReward.Value));
        _game.Run(3);
        Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
        _game.Run(2);
        Look($"result-{language}");
    }

    [Fact]
    public void Who_leaves_is_asked_first()
    {
        Open();
        _game.Press(Key.Enter);
        _game.Run(4);
        _game.Press(Key.Escape);
        _game.Answer(1);
        Assert.True(Windows.IsPlaying);
        _game.Press(Key.Escape);
        _game.Answer();
        Assert.Equal((false, 0, 0), (Windows.IsPlaying, Windows.PopupActiveCount(), Player.miniGame3AllScore.Value));
    }

    void Open()
    {
        _game.EnterQuietly();
        _game.Open(GameScenePopupIndex.Mini3Play);
    }

    void Play(Action<string> look)
    {
        var round = (TradingRound)Window.Round;
        var she = new AverageTrader();
        var seen = new HashSet<string>();
        for (int i = 0; i < Longest && !round.IsOver; i++)
        {
            _game.Step();
            if (round is { Day: 2, SecondsLeft: < 19.3f } && seen.Add("cart")) look("cart");
            if (she.Next(round) is not var (good, sells)) continue;
            string moment = sells ? "sell" : $"buy-{round.News!.Event}";
            int money = round.Money;
            _game.Click(Window.Find<Button>(sells ? good.Picture : $"good{round.Market.Index().First(offer => offer.Item == good).Index}"));
            if (seen.Add(moment))
            {
                _game.Run(.3);
                look(moment);
            }
            _game.Click(Window.Find<Button>("deed"));
            Assert.Equal(sells, round.Money > money);
        }
        Assert.True(round.IsOver);
    }

    void Look(string moment) => Screens.Check(_game, Window, $"trading-{moment}", 1920, 1080);
}
