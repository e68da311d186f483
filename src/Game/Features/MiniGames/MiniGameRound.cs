namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// One game from Start to its score, as rules alone. Its time is the player's own: it passes in equal steps, however slow
/// the fight or the machine is.
/// </summary>
public abstract class MiniGameRound
{
    /// <summary>Seconds of a step.</summary>
    public const float Step = (float)GameClock.StepSeconds;

    /// <summary>Called when play begins, a term.</summary>
    public const string Go = "MiniGame/Go";

    readonly Queue<(string Call, int Steps)> _calls = [];
    int _stepsLeft;

    protected MiniGameRound() => CallOut(("3", 1), ("2", 1), ("1", 1), (Go, .4f));

    /// <summary>What stands large in the middle: a digit or a term; nothing while the game is played.</summary>
    public string Call { get; private set; } = "";

    /// <summary>It is counted in, or rests between two stages.</summary>
    public bool Waits => _stepsLeft > 0 || _calls.Count > 0;

    public bool IsOver { get; private set; }

    public abstract int Score { get; }

    /// <summary>What the board shows while it is played, where that isn't the score yet.</summary>
    public virtual int Counted => Score;

    public abstract float SecondsLeft { get; }

    /// <summary>How full the clock's gauge is.</summary>
    public abstract float TimeShare { get; }

    public void Advance()
    {
        if (IsOver) return;
        if (_stepsLeft == 0 && _calls.TryDequeue(out var next)) (Call, _stepsLeft) = next;
        if (_stepsLeft > 0)
        {
            _stepsLeft--;
            return;
        }
        Call = "";
        Play();
    }

    /// <summary>A step while nothing is called.</summary>
    protected abstract void Play();

    /// <summary>Play rests until all of it has been called, each for so many seconds.</summary>
    protected void CallOut(params ReadOnlySpan<(string Call, float Seconds)> calls)
    {
        foreach (var (call, seconds) in calls) _calls.Enqueue((call, (int)MathF.Round(seconds / Step)));
    }

    protected void End() => IsOver = true;
}
