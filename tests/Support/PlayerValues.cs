/*
 * Finds each name=number pair by regex and writes it through reflection into the public field of
 * that name; a misspelt name throws.
 */
using System.Text.RegularExpressions;

namespace Tarnwick.Tests;

/// <summary>Puts a player where a test needs her: "killCount=500 essenceLevel[2]=10".</summary>
static partial class PlayerValues
{
    public static void Set(string values)
    {
        foreach (Match value in Written().Matches(values)) Set(value.Groups[1].Value, value.Groups[2], long.Parse(value.Groups[3].Value));
    }

    static void Set(string field, Group index, long number)
    {
        object value = typeof(DB_PlayerGameData).GetField(field)!.GetValue(DB_PlayerGameData.Ins)!;
        // Whatever has an index and is no Numbered family must be a DB_PrefInt array, or the cast
        // fails.
        if (index.Success) value = value is Numbered<DB_PrefInt> family ? family[int.Parse(index.Value)] : ((DB_PrefInt[])value)[int.Parse(index.Value)];
        ((ISavedAmount)value).Amount = number;
    }

    [GeneratedRegex(@"(\w+)(?:\[(\d+)\])?=(-?\d+)")]
    private static partial Regex Written();
}
