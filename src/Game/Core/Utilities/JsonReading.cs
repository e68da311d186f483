using System.Globalization;
using System.Text.Json;

namespace Tarnwick.Game.Core;

/// <summary>Reads members of what servers send: a missing or odd one counts as 0, or as the empty text.</summary>
static class JsonReading
{
    public static JsonElement Last(this JsonElement array) => array[array.GetArrayLength() - 1];

    /// <summary>The elements of a list; anything else counts as an empty one.</summary>
    public static JsonElement[] Rows(this JsonElement json) => json.ValueKind == JsonValueKind.Array ? [.. json.EnumerateArray()] : [];

    public static bool Has(this JsonElement json, string name) => json.ValueKind == JsonValueKind.Object && json.TryGetProperty(name, out _);

    public static string Text(this JsonElement json, string name) => json.Has(name) ? json.GetProperty(name).AsText() : "";

    public static int Int(this JsonElement json, string name) => (int)Math.Clamp(json.Long(name), int.MinValue, int.MaxValue);

    public static long Long(this JsonElement json, string name) => (long)Math.Clamp(
        decimal.Truncate(json.Decimal(name)), long.MinValue, long.MaxValue);

    /// <summary>Reads a number also from a text, with or without an exponent.</summary>
    public static decimal Decimal(this JsonElement json, string name) =>
        decimal.TryParse(json.Text(name), NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number) ? number : 0;

    public static string AsText(this JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Number or JsonValueKind.True or JsonValueKind.False => value.GetRawText(),
        _ => "",
    };
}
