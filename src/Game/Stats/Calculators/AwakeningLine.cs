/*
 * Joins one row of the lines table with two rows of amounts by rank, and works out from them what
 * the line gives. AwakeningStats goes through the lines for each heroine in the party, asks IsFor
 * about her class and adds what At returns.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>A stat that an awakened heroine gives her party; it comes in two steps, each by rank.</summary>
sealed class AwakeningLine(CsvRow row, Dictionary<string, float[]> amounts)
{
    readonly CharacterClass? _class = row.Has("characterClass") ? row.Enum<CharacterClass>("characterClass") : null;
    readonly int _firstLevel = row.Int("firstLevel"), _secondLevel = row.Int("secondLevel");
    readonly float[] _first = amounts[row.Text("firstTable")], _second = amounts[row.Text("secondTable")];

    public readonly Stat Stat = row.Enum<Stat>("field");

    public static AwakeningLine[] All()
    {
        // Enum.GetNames lists the ranks by value and At indexes with (int)rank, so the ranks must
        // count up from 0 without gaps.
        var amounts = GameTable.Open("stats-awakening-ranks.csv").Rows.ToDictionary(
            static row => row.Text("table"),
            static row => Enum.GetNames<CharacterRank>().Select(rank => row.Float(rank)).ToArray());
        return GameTable.Open("stats-awakening-lines.csv").Read(row => new AwakeningLine(row, amounts));
    }

    public bool IsForAll => _class is null;

    /// <summary>Whether this step of an awakening begins or raises it.</summary>
    public bool StartsAt(int awakening) => awakening == _firstLevel || awakening == _secondLevel;

    public bool IsFor(CharacterClass character) => _class is null || _class == character;

    /// <summary>
    /// The steps add up: with .1 from level 2 and .2 from level 5, awakening 5 gives .3.
    /// </summary>
    public float At(int awakening, CharacterRank rank) =>
        (awakening >= _firstLevel ? _first[(int)rank] : 0) + (awakening >= _secondLevel ? _second[(int)rank] : 0);
}
