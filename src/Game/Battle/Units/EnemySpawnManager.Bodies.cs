namespace Tarnwick.Game.Battle;

// The bodies on the field. They are used again, so that no wave makes new ones.
public sealed partial class EnemySpawnManager
{
    const float FirstPlace = 8, Distance = 2.5f;

    readonly Queue<Enemy> _corpses = [];
    readonly Stack<Enemy> _resting = [];

    /// <summary>The living enemies, the front one first. A kill takes its enemy out at once.</summary>
    public List<Enemy> currentWave { get; } = [];

    /// <summary>The dead, some of whom still fall, for who shows them.</summary>
    public IReadOnlyCollection<Enemy> corpses => _corpses;

    /// <summary>Takes everyone off the field.</summary>
    public void ClearEnemies()
    {
        foreach (var enemy in currentWave) _resting.Push(enemy);
        foreach (var enemy in _corpses) _resting.Push(enemy);
        currentWave.Clear();
        _corpses.Clear();
        EndSlowMotion();
    }

    /// <summary>How far from the start of its wave an enemy stands among others.</summary>
    internal static float PlaceInCrowd(int enemy) => FirstPlace + Distance * enemy;

    Enemy TakeBody()
    {
        if (_resting.TryPop(out var rested)) return rested;
        return _corpses.TryPeek(out var first) && first.HasFallen ? _corpses.Dequeue() : new Enemy(this);
    }

    void Bury(Enemy enemy)
    {
        if (!currentWave.Remove(enemy)) return;
        _corpses.Enqueue(enemy);
        for (int i = 0; i < currentWave.Count; i++) currentWave[i].StepTo(_waveStart + PlaceInCrowd(i));
    }
}
