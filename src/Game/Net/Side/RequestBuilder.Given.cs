namespace Tarnwick.Game.Net;

// Kept without a caller: older notes know these names.
public sealed partial class RequestBuilder
{
    public RequestBuilder RequestType(RequestBlocking type) => With(() => _packet.requestType = type);
    public RequestBuilder OnRequestBlocked(Action callback) => With(() => _packet.onRequestBlocked = callback);
}
