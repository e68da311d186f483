namespace Tarnwick.Game.Battle;

/// <summary>The unseeded draws of the fight. They come from one place, so that a test can repeat a fight.</summary>
public sealed class BattleRandom
{
    Random _random = new();

    public static BattleRandom Ins => RunningGame.Current.Get<BattleRandom>();

    public void Seed(int seed) => _random = new(seed);

    /// <summary>From 0 up to, but not including, 1.</summary>
    public float Share() => _random.NextSingle();

    /// <summary>Both bounds may come up.</summary>
    public float Between(float from, float to) => from + (to - from) * _random.NextSingle();

    /// <summary>From <paramref name="from"/> up to, but not including, <paramref name="to"/>.</summary>
    public int Whole(int from, int to) => _random.Next(from, to);
}
