/*
 * Turns the forged items of the chosen preset into stats in the first pass. One walk over the
 * places adds each item's own lines and gathers the lowest grade and the pieces of each set. The
 * preset and set bonuses follow, since they need the whole count.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The forged items of the preset that is worn.</summary>
public sealed class RandomEquipStat : PStatCalculator
{
    const int TopGrade = 11, Sets = 6;

    /// <summary>
    /// Places is indexed by place, Kinds by the saved kind and FullPresetPercent by grade, so the
    /// row order of these tables is part of the saved data's meaning.
    /// </summary>
    static readonly Line[] Places = GameTable.Open("forge-slots.csv").Read(static row => new Line(row, "percentEffectMain"));
    static readonly Line[] Kinds = GameTable.Open("forge-sub-stats.csv").Read(static row => new Line(row, "percentEffectSub"));
    static readonly int[] FullPresetPercent = GameTable.Open("forge-grades.csv").Read(static row => row.Int("fullPresetBonus"));

    static readonly SetBonus[] SetBonuses = GameTable.Open("forge-sets.csv").Read(static row => new SetBonus(
        row.Int("set"), row.Int("pieces"), row.Enum<Stat>("field"), row.Float("baseValue"), row.Float("upgradedValue")));

    public override void SumStat(PlayerStatData stats)
    {
        var items = Player.presetForgeList[Player.nowForgePresetNum.Value];
        int lowestGrade = TopGrade;
        Span<int> pieces = stackalloc int[Sets], topPieces = stackalloc int[Sets];
        for (int place = 0; place < items.Length; place++)
        {
            int grade = items[place].Rare.Value, set = items[place].Set.Value;
            // Taken before the skip below, so that one empty place, with its negative grade,
            // denies the full preset bonus.
            lowestGrade = Math.Min(lowestGrade, grade);
            if (grade < 0) continue;
            AddItem(stats, items[place], Places[place]);
            if (set < 0) continue;
            pieces[set]++;
            if (grade == TopGrade) topPieces[set]++;
        }
        if (lowestGrade >= 0) stats.Add(Stat.multiplyDamage, FullPresetPercent[lowestGrade] / 100f);
        // Each threshold counts by itself: four pieces earn both a bonus for two and one for four.
        // With only three of them at the top grade, the first is upgraded and the second is not.
        foreach (var bonus in SetBonuses)
            if (pieces[bonus.Set] >= bonus.Pieces)
                stats.Add(bonus.Stat, (topPieces[bonus.Set] >= bonus.Pieces ? bonus.UpgradedPercent : bonus.Percent) / 100);
    }

    static void AddItem(PlayerStatData stats, ForgeRecord item, Line place)
    {
        stats.Add(Stat.multiplyDamage, item.MainN.Value / 100);
        place.Add(stats, item.PartN.Value);
        AddSub(stats, item.Sub1Stat.Value, item.Sub1StatN.Value);
        AddSub(stats, item.Sub2Stat.Value, item.Sub2StatN.Value);
        AddSub(stats, item.Sub3Stat.Value, item.Sub3StatN.Value);
    }

    static void AddSub(PlayerStatData stats, int kind, float value)
    {
        // A negative kind marks a line without a stat.
        if (kind >= 0) Kinds[kind].Add(stats, value);
    }

    /// <summary>Percents of items are whole numbers, those of the stats are fractions.</summary>
    sealed class Line(CsvRow row, string percentColumn)
    {
        readonly Stat _stat = row.Enum<Stat>("field");
        /// <summary>
        /// A value of 12 adds .12 where the column says percent, and 12 where it does not.
        /// </summary>
        readonly float _divisor = row.Bool(percentColumn) ? 100 : 1;

        public void Add(PlayerStatData stats, float value) => stats.Add(_stat, value / _divisor);
    }

    readonly record struct SetBonus(int Set, int Pieces, Stat Stat, float Percent, float UpgradedPercent);
}
