namespace Tarnwick.Game.Core;

/// <summary>
/// The numbers that follow from a seed. Whoever draws mostly draws again, so the latest generator is kept: another one has
/// to begin from its first number each time.
/// </summary>
sealed class SeededDraws
{
    Random _generator = new(0);
    int _seed, _drawn;

    /// <summary>The number that comes after so many others.</summary>
    public double Draw(int seed, int after)
    {
        if (seed != _seed || after < _drawn) (_generator, _seed, _drawn) = (new(seed), seed, 0);
        for (; _drawn < after; _drawn++) _generator.NextDouble();
        _drawn++;
        return _generator.NextDouble();
    }
}
