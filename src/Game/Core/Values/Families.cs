/*
 * Builds the groups of saved values that the other parts of the class declare as fields. Each
 * helper joins a common key and a number for each entry; the Numbered families are addressed by
 * that number, the arrays by a position from 0. The keys made here are those of existing saves, so
 * a changed pattern would lose them.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    static Numbered<DB_PrefInt> Ints(string key, int first, int last, int initial = 0, params ReadOnlySpan<int> without) =>
        new(first, last, number => new(key + number, initial), without);

    static Numbered<DB_PrefLong> Longs(string key, int first, int last, params ReadOnlySpan<int> without) =>
        new(first, last, number => new(key + number), without);

    /// <summary>
    /// firstIndex shifts the keys only; the array itself still starts at 0.
    /// </summary>
    static DB_PrefInt[] IntArray(string key, int count, int initial = 0, int firstIndex = 0) =>
        Array(count, i => new DB_PrefInt(key + (firstIndex + i), initial));

    static DB_PrefLong[] LongArray(string key, int count) => Array(count, i => new DB_PrefLong(key + i));

    static DB_PrefFloat[] FloatArray(string key, int count) => Array(count, i => new DB_PrefFloat(key + i));

    static DB_PrefString[] TextArray(string key, int count) => Array(count, i => new DB_PrefString(key + i, ""));

    /// <summary>The leader, then four supporters.</summary>
    static DB_PrefInt[] PartyPreset(string key) => Array(5, i => new DB_PrefInt(key + i, i == 0 ? 1 : -1));

    static AbilitySlot[] AbilitySlots(string preset) => Array(7, slot => new AbilitySlot(preset, slot));

    static ForgeRecord[] ForgeRecords(string place) => Array(10, slot => new ForgeRecord(place, slot));

    /// <summary>
    /// The spread makes each element once. A bare Select would create new objects on each pass.
    /// </summary>
    static T[] Array<T>(int count, Func<int, T> element) => [.. Enumerable.Range(0, count).Select(element)];
}
