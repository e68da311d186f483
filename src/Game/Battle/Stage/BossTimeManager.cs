using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>The countdown of a timed fight; there is none outside the main scene.</summary>
public sealed class BossTimeManager : Node
{
    const float SecondsOfTenth = .2f;

    TimedTask? _afterwards;
    float _full;

    public static BossTimeManager? instance => RunningGame.Current.Find<BossTimeManager>();

    /// <summary>Seconds left. Kills of the dice dungeon and goals of the raid set it anew.</summary>
    public float time { get; set; }

    /// <summary>The same as a share of what it began with.</summary>
    public float Share => _full > 0 ? Math.Clamp(time / _full, 0, 1) : 0;

    public bool IsRunning { get; private set; }

    /// <summary>The time of the treasure island is up, and its chest stands open.</summary>
    public bool ChestIsOpen { get; internal set; }

    static EnemySpawnManager Enemies => EnemySpawnManager.instance!;

    public void InitTimer()
    {
        time = _full = Enemies.Mode.Seconds;
        IsRunning = true;
    }

    /// <summary>The fight ended otherwise: nothing follows, and the display keeps its last value.</summary>
    public void StopTimer()
    {
        IsRunning = ChestIsOpen = false;
        _afterwards?.Stop();
    }

    protected override void OnWake()
    {
        RunningGame.Current.Put(this);
        GlobalEventModule.AddEvent(InGameEvent.OnEnemyHpChanged, _ => GainTenth());
    }

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    protected override void OnFrame()
    {
        if (!IsRunning) return;
        time = Math.Max(0, time - Scene.Clock.Delta);
        if (time <= 0) End();
    }

    /// <summary>In the soul tower each tenth of an enemy drives the end back.</summary>
    void GainTenth()
    {
        if (IsRunning) time = Math.Min(time + SecondsOfTenth, _full);
    }

    void End()
    {
        IsRunning = false;
        Enemies.End();
        Player.instance?.StopAttack();
        var hub = GameManager.instance;
        hub.isStageChange = true;
        hub.needRandgeTextGo.Shown = false;
        if (Enemies.Mode.EndByTime() is { } afterwards) _afterwards = Run(afterwards);
    }
}
