using System.Text.Json.Nodes;

namespace Tarnwick.Server.Requests;

/// <summary>Replies are arrays whose last element tells the result.</summary>
static class Reply
{
    public static JsonObject Data(params ReadOnlySpan<(string Name, JsonNode? Value)> values)
    {
        var data = new JsonObject { ["RESULT"] = true };
        foreach (var (name, value) in values) data[name] = value;
        return data;
    }

    public static JsonArray Yes(params ReadOnlySpan<(string Name, JsonNode? Value)> values) => [Data(values)];

    public static JsonArray No(Refusal refusal) => [new JsonObject { ["RESULT"] = false, ["MESSAGE"] = refusal.Text }];
}
