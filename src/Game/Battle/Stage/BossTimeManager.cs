namespace Tarnwick.Game.Battle.Stage;

/// <summary>The countdown of a timed fight, and what its end brings; there is none outside the main scene.</summary>
public sealed partial class BossTimeManager : Node
{
    public static BossTimeManager? instance => RunningGame.Current.Find<BossTimeManager>();

    /// <summary>Seconds left. Kills of the dice dungeon and goals of the raid set it anew.</summary>
    public float time { get; set; }

    public bool IsRunning { get; private set; }

    public void InitTimer() { }

    public void StopTimer() => IsRunning = false;

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
