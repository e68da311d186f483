namespace Tarnwick.Game.Net;

/// <summary>
/// Places that the server works out. They change slowly, so that after an answer a while has to pass before it is asked
/// again; after a load that failed, the next look does.
/// </summary>
public abstract class Standings : Followed
{
    /// <summary>Nobody waits longer for an answer.</summary>
    const double Patience = 10;

    double _askedAt, _cameAt;

    public StandingsState State { get; private set; }

    public long SecondsToNext => State == StandingsState.Here ? (long)Math.Ceiling(Math.Max(0, _cameAt + ZtGameSetting.Ins.i_ranking_refresh_sec - Now)) : 0;

    static Scene Scene => RunningGame.Current.Get<Scene>();

    static double Now => Scene.Clock.RealTime;

    /// <summary>To be called whenever somebody looks.</summary>
    public void Open()
    {
        if (State == StandingsState.Asked || SecondsToNext > 0) return;
        _askedAt = Now;
        Turn(StandingsState.Asked);
        Scene.Tasks.Run(GiveUpLater(_askedAt));
        Ask();
    }

    /// <summary>Something has changed them: the next look asks at once.</summary>
    public void AskAgain()
    {
        if (State == StandingsState.Here) State = StandingsState.Missing;
    }

    protected abstract void Ask();

    /// <summary>An answer has come, however late.</summary>
    protected void Arrive()
    {
        _cameAt = Now;
        Turn(StandingsState.Here);
    }

    internal void Fail()
    {
        if (State == StandingsState.Asked) Turn(StandingsState.Failed);
    }

    IEnumerator<Wait> GiveUpLater(double askedAt)
    {
        yield return Wait.RealSeconds(Patience);
        if (_askedAt == askedAt) Fail();
    }

    void Turn(StandingsState state)
    {
        State = state;
        TellChange();
    }
}
