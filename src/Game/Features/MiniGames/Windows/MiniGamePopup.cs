using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// The window around each mini game: how it is played, 3, 2, 1, clock, score and result. Who leaves before the end has played
/// for nothing.
/// </summary>
public sealed class MiniGamePopup(MiniGame game, Func<MiniGameWorld> makeWorld) : PopupObjectParent(WindowKind.Full)
{
    const int FlyingCoins = 6;

    readonly GameClockBoard _clock = new() { Pin = new(.5f, 0, 0, Style.Margin) };
    readonly GameCall _call = new();
    readonly GoodsPill _coins = new(game.Coins) { Width = 170 };
    MiniGameWorld _world = null!;
    MiniGameRound _round = null!;
    ScoreBoard _score = null!;
    GameDay _day = null!;
    GameHelp _help = null!;
    GameResult _result = null!;
    State _state;
    bool _coinsWait;

    enum State { Closed, Help, Playing, Counting, Result }

    public override bool IsPlayed => _state is State.Playing or State.Counting;

    /// <summary>The game under way.</summary>
    public MiniGameRound Round => _round;

    /// <summary>Another view of its place, for who shows the way there.</summary>
    public MiniGameWorld MakeWorld() => makeWorld();

    public override void PopupStart()
    {
        base.PopupStart();
        if (IsPlayed) return;
        Prepare(State.Help);
        BGMManager.instance.PlayBGM(_world.Music, 0, _world.MusicVolume);
    }

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        _state = State.Closed;
        BGMPlayer.PlayMainBGM();
    }

    public override void Leave()
    {
        if (_state == State.Playing && _world.LeaveQuestion is { } question) UI_PopUp.AskBeforeLoss(TD.Text(game.Title), TD.Text(question), base.Leave);
        else base.Leave();
    }

    public override bool TakeKey(KeyPress key)
    {
        if (_state == State.Playing && (!key.Repeated || _world.TakesHeldKeys)) _world.TakeKey(key.Key);
        // fingers still tap when the game is over
        return IsPlayed || _state == State.Result && key.Key is Key.Space or Key.Left or Key.Right;
    }

    protected override Node Build()
    {
        _world = makeWorld();
        _score = new ScoreBoard(_world.ScoreName) { Pin = new(1, 0, -Style.Margin, Style.Margin) };
        _day = new GameDay(game, _world.CountsDouble);
        _help = new GameHelp(_world.Hints, Start);
        _result = new GameResult(_world, Start);
        var board = new MiniGameBoard(440, _world.Board.Growing()) { Pin = new(0, 0, Style.Margin, Style.Margin) };
        var beside = new Row { Gap = 10, Content = [_day, _coins] };
        return new WindowFrame(game.Title, new Node { Fills = true, Content = [_world, board, _clock, _score, _call, _help, _result] }, Leave, beside);
    }

    protected override void OnFrame()
    {
        if (_state == State.Playing) Advance();
        else if (_state == State.Counting && _result.IsOver) _state = State.Result;
        else if (_coinsWait && _state == State.Result && !ShowsEarnings) SendCoins();
    }

    static bool ShowsEarnings =>
        PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup) || PopupManager.instance.IsAwaiting(GameScenePopupIndex.ItemEarnPopup);

    /// <summary>Once the two weeks are over, the page behind has the next game.</summary>
    void Start()
    {
        if (game == MiniGame.Running) Prepare(State.Playing);
        else Leave();
    }

    void Prepare(State state)
    {
        _state = state;
        _coinsWait = false;
        _round = _world.Begin();
        _score.Best = game.Best;
        _help.Active = state == State.Help;
        _coins.TakesClicks = state == State.Help;
        _result.Hide();
        _day.Write();
        Write();
    }

    void Advance()
    {
        _round.Advance();
        Write();
        if (_round.IsOver) End();
    }

    void End()
    {
        var score = game.Finish(_round.Score);
        _state = State.Counting;
        _coinsWait = score.Coins > 0;
        _world.End(score);
        _result.Show(score, game.Coins);
    }

    void Write()
    {
        _call.Show(_round.Call);
        _score.Score = _round.Counted;
        _clock.Show(_world.WriteTime(_round.SecondsLeft), _round.SecondsLeft, _round.TimeShare);
    }

    void SendCoins()
    {
        _coinsWait = false;
        _day.Write();
        if (_result.Coins is { } coins) GoodsMoveEffect.instance?.PlayEffect(GoodsKind.Of(game.Coins).Icon, coins, _coins, FlyingCoins);
    }
}
