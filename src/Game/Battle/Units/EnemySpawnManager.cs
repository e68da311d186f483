namespace Tarnwick.Game.Battle;

/// <summary>Sends the enemies of a fight, wave by wave; there is none outside the main scene.</summary>
public sealed partial class EnemySpawnManager : Node
{
    public static EnemySpawnManager? instance => RunningGame.Current.Find<EnemySpawnManager>();

    // at hand, since each hit asks for the mode
    readonly CurrentFight _current = CurrentFight.Ins;

    public DungeonType dungeonType { get => _current.dungeonType; set => _current.dungeonType = value; }

    /// <summary>What is special about the mode that is played.</summary>
    public BattleMode Mode => BattleMode.Of(_current.dungeonType);

    /// <summary>The chosen team dungeon, 0 to 5.</summary>
    public int currentDailyIndex { get; set; }

    public StageDataScriptableObject? stageData { get; private set; }

    /// <summary>Waves of this fight.</summary>
    public int waveCount { get; private set; } = 7;

    /// <summary>How many waves have been sent.</summary>
    public int waveIndex { get; private set; }

    public int stageIndex { get; private set; }

    /// <summary>How many enemies the last wave was drawn with.</summary>
    public int leftEnemyCount { get; private set; }

    /// <summary>How many it takes to win, where all waves are as large as the first one and the boss comes alone.</summary>
    public int EnemiesLeft => currentWave.Count + leftEnemyCount * Math.Max(0, waveCount - waveIndex - 1) + (waveIndex < waveCount ? 1 : 0);

    /// <summary>Game seconds since the scene began.</summary>
    public double Time => IsInScene ? Scene.Clock.Time : 0;

    internal KillRewards Rewards => field ??= new();
    internal KillCounters Kills => field ??= new(this);

    /// <summary>Its time is up: whoever still swings hits nothing.</summary>
    public bool HasEnded { get; private set; }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnHidden() => EndSlowMotion();

    protected override void OnDestroyed()
    {
        dungeonType = default;
        RunningGame.Current.Remove(this);
    }

    protected override void OnFrame()
    {
        foreach (var enemy in currentWave) enemy.EndDebuffs();
        if (!HasEnded) Mode.Advance(Scene.Clock.Delta);
        RunSlowMotion();
    }
}
