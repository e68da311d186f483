using System.Globalization;
using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>Reads members of what servers send: a missing or odd one counts as 0, or as the empty text.</summary>
static class JsonReading
{
    public static JsonElement Last(this JsonElement array) => array[array.GetArrayLength() - 1];

    public static bool Has(this JsonElement json, string name) => json.TryGetProperty(name, out _);

    public static string Text(this JsonElement json, string name) => json.TryGetProperty(name, out var value) ? value.AsText() : "";

    public static int Int(this JsonElement json, string name) => (int)Math.Clamp(json.Long(name), int.MinValue, int.MaxValue);

    public static long Long(this JsonElement json, string name) => (long)Math.Clamp(
        decimal.Truncate(json.Decimal(name)), long.MinValue, long.MaxValue);

    /// <summary>Also from a text, with or without an exponent.</summary>
    public static decimal Decimal(this JsonElement json, string name) =>
        decimal.TryParse(json.Text(name), NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number) ? number : 0;

    public static string AsText(this JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Number or JsonValueKind.True or JsonValueKind.False => value.GetRawText(),
        _ => "",
    };
}
