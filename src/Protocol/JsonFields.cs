using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Tarnwick.Protocol;

/// <summary>
/// A flat JSON object that keeps the order of its fields; setting a field again keeps its place. The check value
/// depends on that order.
/// </summary>
public sealed class JsonFields
{
    readonly Dictionary<string, int> _places = [];
    readonly List<Field> _fields = [];

    public IReadOnlyList<Field> All => _fields;

    public string? this[string name] => _places.TryGetValue(name, out int place) ? _fields[place].Text : null;

    public void Set(string name, string text) => Put(new(name, text, true));

    public void Set(string name, int number) => Put(new(name, number.ToString(CultureInfo.InvariantCulture), false));

    public void Set(Field field) => Put(field);

    /// <summary>Reads an object; nested values count as empty.</summary>
    public static bool TryParse(string json, [NotNullWhen(true)] out JsonFields? fields)
    {
        fields = null;
        try
        {
            using var document = JsonDocument.Parse(json);
            if (document.RootElement.ValueKind != JsonValueKind.Object) return false;
            fields = Read(document.RootElement);
            return true;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            // the latter tells of half a character
            return false;
        }
    }

    public string ToJson()
    {
        var json = new StringBuilder(_fields.Count * 24 + 64).Append('{');
        foreach (var field in _fields)
        {
            if (json.Length > 1) json.Append(',');
            Quote(json, field.Name);
            json.Append(':');
            if (field.IsText) Quote(json, field.Text);
            else json.Append(field.Text);
        }
        return json.Append('}').ToString();
    }

    static JsonFields Read(JsonElement json)
    {
        var fields = new JsonFields();
        foreach (var member in json.EnumerateObject())
        {
            var value = member.Value;
            fields.Put(value.ValueKind switch
            {
                JsonValueKind.String => new(member.Name, value.GetString()!, true),
                JsonValueKind.Object or JsonValueKind.Array => new(member.Name, "", true),
                _ => new(member.Name, value.GetRawText(), false),
            });
        }
        return fields;
    }

    void Put(Field field)
    {
        if (_places.TryGetValue(field.Name, out int place)) _fields[place] = field;
        else
        {
            _places[field.Name] = _fields.Count;
            _fields.Add(field);
        }
    }

    static void Quote(StringBuilder json, string text)
    {
        json.Append('"');
        foreach (char c in text)
            switch (c)
            {
                case '"' or '\\': json.Append('\\').Append(c); break;
                case '\b': json.Append("\\b"); break;
                case '\f': json.Append("\\f"); break;
                case '\n': json.Append("\\n"); break;
                case '\r': json.Append("\\r"); break;
                case '\t': json.Append("\\t"); break;
                case < ' ': json.Append("\\u").Append(((int)c).ToString("X4")); break;
                default: json.Append(c); break;
            }
        json.Append('"');
    }

    /// <param name="IsText">False for what JSON writes without quotes.</param>
    public readonly record struct Field(string Name, string Text, bool IsText);
}
