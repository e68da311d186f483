using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tarnwick.Game.Net;

/// <summary>Which other requests wait while one runs.</summary>
public enum RequestBlocking { ALL, SELF, NONE }

/// <summary>One request to the side service.</summary>
public sealed class PacketData
{
    public string httpPath { get; set; } = "";
    public JsonObject data { get; set; } = [];
    public Action<JsonElement>? responseCallback { get; set; }
    public RequestBlocking requestType { get; set; } = RequestBlocking.SELF;

    /// <summary>Called instead of sending while another request is in the way.</summary>
    public Action? onRequestBlocked { get; set; }

    /// <summary>Called when every attempt has failed.</summary>
    public Action? onError { get; set; }
}
