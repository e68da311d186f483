namespace Tarnwick.Game.Battle;

/// <summary>What a world of normal stages or another mode is made of.</summary>
/// <param name="enemyType">The area whose monsters come.</param>
/// <param name="minEnemyWaveCount">The fewest enemies in a wave.</param>
/// <param name="maxEnemyWaveCount">One more than the most.</param>
/// <param name="stageCount">How many stages a world has.</param>
public sealed record StageDataScriptableObject(string enemyType, int minEnemyWaveCount, int maxEnemyWaveCount, int stageCount = 0);
