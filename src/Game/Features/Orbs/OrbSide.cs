namespace Tarnwick.Game.Features.Orbs;

/// <summary>The sun's or the moon's side of an orb in the making: five steps, and a luck of its own.</summary>
public sealed class OrbSide(DB_PrefInt steps, DB_PrefInt seed, DB_PrefInt draws)
{
    public const int MostSteps = 5;

    public DB_PrefInt Steps => steps;

    public bool IsFull => steps.Value >= MostSteps;

    internal float Draw() => RandomSeed.RandomSeedValue(seed, draws, 0, 1);
}
