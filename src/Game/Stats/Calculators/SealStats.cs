/*
 * Adds the lines of one class's seal to the stats, scaled by the seal effect, and words them for
 * display. SumStat picks the leader's class and level, and SealLine works out each line's value.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The seal of the leader's class.</summary>
public sealed class SealStats : PStatCalculator
{
    public static readonly SealLine[] Lines = GameTable.Open("seals.csv").Read(static row => new SealLine(row));

    public override void SumStat(PlayerStatData stats)
    {
        var leader = Leader.characterClass;
        int level = LevelOf(leader);
        // Read in the middle of the first pass, so a calculator that raises the seal effect must
        // run before this one.
        float effect = stats.GetSealEffect();
        foreach (var line in Lines)
        {
            if (line.Class != leader || level < line.Line) continue;
            float value = line.At(level) * effect;
            // Accuracy is rounded down after the effect is applied: 7.8 adds 7.
            stats.Add(line.Stat, line.Stat == Stat.originalPlusAccuracy ? MathF.Floor(value) : value);
        }
    }

    int LevelOf(CharacterClass leader) => leader switch
    {
        CharacterClass.Warrior => Player.warriorSealLev.Value,
        CharacterClass.Commander => Player.commanderSealLev.Value,
        _ => Player.wizardSealLev.Value,
    };
}

/// <summary>One of a seal's ten lines. The first opens at level 1, the second at 2 and so on; each grows every ten levels.</summary>
public sealed class SealLine(CsvRow row)
{
    readonly float _start = row.Float("base"), _step = row.Float("step");
    readonly string _shownAs = row.Text("shownAs");

    public readonly CharacterClass Class = row.Enum<CharacterClass>("characterClass");
    public readonly int Line = row.Int("line");
    public readonly string Term = row.Text("term");
    public readonly Stat Stat = row.Enum<Stat>("field");

    public float At(int level) => level < Line ? 0 : _start + (level - Line) / 10 * _step;

    /// <summary>
    /// Shows the plain value, without the seal effect that SumStat multiplies in.
    /// </summary>
    public string TextAt(int level) => _shownAs switch
    {
        "amount" => Numbers.Text(At(level)),
        "percentWhole" => Numbers.Grouped(At(level) * 100) + "%",
        _ => Numbers.Grouped(At(level) * 100, 2) + "%",
    };
}
