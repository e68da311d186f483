using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>Sends requests to the side service and tries again when no answer comes.</summary>
public sealed class NetworkingManager
{
    const int Attempts = 10;
    const double SecondsAnAttempt = 5, SecondsBetween = .5;

    public static NetworkingManager instance => RunningGame.Current.Get<NetworkingManager>();

    public RequestBlockingManager requestBlockingManager { get; } = new();

    public void SendRequest(PacketData packet)
    {
        if (requestBlockingManager.IsRequestBlocked(packet.httpPath))
        {
            packet.onRequestBlocked?.Invoke();
            return;
        }
        requestBlockingManager.AddBlocking(packet);
        RunningGame.Current.Get<Scene>().Tasks.Run(Post(packet));
    }

    IEnumerator<Wait> Post(PacketData packet)
    {
        var form = packet.data.ToDictionary(static field => field.Key, static field => JsonSerializer.Serialize(field.Value));
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            HttpReply? reply = null;
            ZtServerAction.Ins.PostPlain(packet.httpPath, form, SecondsAnAttempt, answer => reply = answer);
            yield return Wait.Until(() => reply != null);
            if (reply!.Succeeded)
            {
                requestBlockingManager.ReleaseBlocking(packet);
                if (ParsePacketString(reply.Text) is { } json) packet.responseCallback?.Invoke(json);
                yield break;
            }
            yield return Wait.Seconds(SecondsBetween);
        }
        requestBlockingManager.ReleaseBlocking(packet);
        packet.onError?.Invoke();
    }

    /// <summary>Nobody is called back for a reply that isn't a JSON object.</summary>
    static JsonElement? ParsePacketString(string text)
    {
        try
        {
            var json = JsonElement.Parse(text);
            return json.ValueKind == JsonValueKind.Object ? json : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
