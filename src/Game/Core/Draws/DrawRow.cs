namespace Tarnwick.Game.Core;

/// <summary>Many draws of one saved pair, the same as <see cref="RandomSeed"/> would give one by one. The pair is written at the end.</summary>
public sealed class DrawRow : IDisposable
{
    readonly DB_PrefInt _seedValue, _seedCount;
    readonly int _player = RandomSeed.SeedOfPlayer;
    readonly SeededDraws _draws = new();
    int _seed, _count;

    public DrawRow(DB_PrefInt seedValue, DB_PrefInt seedCount)
    {
        (_seedValue, _seedCount) = (seedValue, seedCount);
        (_seed, _count) = (seedValue.Value, seedCount.Value);
    }

    /// <summary>A number from 0 up to and, rarely, including <paramref name="bound"/>.</summary>
    public float Next(float bound)
    {
        float drawn = (float)_draws.Draw(unchecked(_player + _seed), _count);
        RandomSeed.Advance(ref _seed, ref _count);
        return bound * drawn;
    }

    public void Dispose()
    {
        _seedCount.Value = _count;
        if (_seed != _seedValue.Value) _seedValue.Value = _seed;
    }
}
