namespace Tarnwick.Game.Net;

/// <summary>Knows which requests are under way and what they keep from being sent.</summary>
public sealed partial class RequestBlockingManager
{
    readonly HashSet<string> _underWay = [];
    bool _all;

    public bool IsRequestBlocked(string eventName) => _all || _underWay.Contains(eventName);

    public void AddBlocking(PacketData packet)
    {
        if (packet.requestType == RequestBlocking.ALL) _all = true;
        if (packet.requestType == RequestBlocking.SELF) _underWay.Add(packet.httpPath);
    }

    public void ReleaseBlocking(PacketData packet)
    {
        if (packet.requestType == RequestBlocking.ALL) _all = false;
        if (packet.requestType == RequestBlocking.SELF) _underWay.Remove(packet.httpPath);
    }
}
