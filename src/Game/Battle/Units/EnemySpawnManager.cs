using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.Battle.Units;

/// <summary>Sends the enemies in waves; there is none outside the main scene.</summary>
public sealed partial class EnemySpawnManager : Node
{
    readonly Queue<Enemy> _corpses = [];

    public static EnemySpawnManager? instance => RunningGame.Current.Find<EnemySpawnManager>();

    public DungeonType dungeonType { get; set; }

    /// <summary>The chosen team dungeon, 0 to 5.</summary>
    public int currentDailyIndex { get; set; }

    /// <summary>The living enemies, the front one first. A kill takes its enemy out at once.</summary>
    public List<Enemy> currentWave { get; } = [];

    /// <summary>Those that still fall, for who shows them.</summary>
    public IReadOnlyCollection<Enemy> corpses => _corpses;

    /// <summary>Game seconds since the scene began.</summary>
    public double Time => IsInScene ? Scene.Clock.Time : 0;

    public StageDataScriptableObject? stageData { get; private set; }

    /// <summary>Waves of this fight.</summary>
    public int waveCount { get; private set; } = 7;

    /// <summary>How many waves have been sent.</summary>
    public int waveIndex { get; private set; }

    public int stageIndex { get; private set; }

    /// <summary>How many enemies the last wave began with.</summary>
    public int leftEnemyCount { get; private set; }

    public int GetWaveIndex() => waveIndex;

    public void InitStage(int stageIndex, StageDataScriptableObject stageData) { }
    public void FirstInitStage(StageDataScriptableObject stageData) { }
    public void SpawnEnemyWave(int stageIndex, float targetX, bool isRaid) { }
    public void OnEnemyKilled(Enemy target) { }
    public void ClearEnemies() { }
    public float SetEnemySpawnGap(int stage) => 15;
    public void StartFirstTalk() { }
    public int GetRandomGrade() => 0;
    public int GetRandomRankBySummonLevel(int level) => 0;

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
