namespace Tarnwick.Game.Net;

/// <summary>Hears from a <see cref="ChatClient"/>, and only while that is serviced.</summary>
public interface IChatListener
{
    void OnConnected();
    void OnDisconnected();
    void OnGetMessages(string channel, IReadOnlyList<string> lines);
}
