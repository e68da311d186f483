using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tarnwick.Game.Net;

public static class RequestBuilderStarter
{
    public static RequestBuilder New(string eventName = "") => new RequestBuilder().SetHttpPath(eventName);
}

/// <summary>Describes a request in one sentence that ends in <see cref="Send"/>.</summary>
public sealed partial class RequestBuilder
{
    readonly PacketData _packet = new();

    public RequestBuilder SetHttpPath(string path) => With(() => _packet.httpPath = path);
    public RequestBuilder SetData(JsonObject data) => With(() => _packet.data = data);
    public RequestBuilder ResponseCallback(Action<JsonElement> callback) => With(() => _packet.responseCallback = callback);
    public RequestBuilder OnError(Action callback) => With(() => _packet.onError = callback);

    public void Send() => NetworkingManager.instance.SendRequest(_packet);

    RequestBuilder With(Action change)
    {
        change();
        return this;
    }
}
