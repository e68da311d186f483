/*
 * Takes the three parts of the collection book in turn and adds the bonus of each set that has
 * reached level 1, scaled by the collection effect.
 */
namespace Tarnwick.Game.Stats;

/// <summary>The collection book.</summary>
public sealed class CollectionStat : PStatCalculator
{
    public override void SumStat(PlayerStatData stats)
    {
        Add(stats, CollectionEntry.Characters);
        Add(stats, CollectionEntry.Skills);
        Add(stats, CollectionEntry.Equipment);
    }

    static void Add(PlayerStatData stats, CollectionEntry[] entries)
    {
        float effect = stats.GetCollectionEffect();
        foreach (var entry in entries)
            if (entry.Level.Value is var level and >= 1) stats.Add(entry.Stat, entry.At(level) * effect);
    }
}
