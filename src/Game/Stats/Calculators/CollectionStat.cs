using Tarnwick.Game.Core;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The collection book.</summary>
public sealed class CollectionStat : PStatCalculator
{
    static readonly Entry[] Characters = EntriesOf("character"), Skills = EntriesOf("skill"), Equipment = EntriesOf("equipment");

    public override void SumStat(PlayerStatData stats)
    {
        Add(stats, Characters, Player.characterCollectionList);
        Add(stats, Skills, Player.skillCollectionList);
        Add(stats, Equipment, Player.equipmentCollectionList);
    }

    static void Add(PlayerStatData stats, Entry[] entries, DB_PrefInt[] levels)
    {
        float effect = stats.GetCollectionEffect();
        for (int i = 0; i < entries.Length; i++)
            if (levels[i].Value >= 1) stats.Add(entries[i].Stat, entries[i].At(levels[i].Value) * effect);
    }

    static Entry[] EntriesOf(string kind) => [.. GameTable.Open("collections.csv").Rows
        .Where(row => row.Text("kind") == kind)
        .Select(static row => new Entry(row.Enum<Stat>("field"), row.Float("base"), row.Float("step", 0)))];

    readonly record struct Entry(Stat Stat, float Start, float Step)
    {
        public float At(int level) => Start + (level - 1) * Step;
    }
}
