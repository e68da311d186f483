using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>One connection to the chat. It listens to one channel at a time.</summary>
public sealed partial class ChatClient(IChatWire wire, IChatListener listener)
{
    string _channel = "";
    bool _hasToldOpen, _hasToldEnd;

    public bool IsConnected => _hasToldOpen && wire.IsOpen;

    /// <summary>Tells the listener what has happened since the last call.</summary>
    public void Service()
    {
        if (!_hasToldOpen && wire.IsOpen)
        {
            _hasToldOpen = true;
            listener.OnConnected();
        }
        while (wire.TryHear(out string? text))
        {
            var news = ChatNews.Read(text);
            listener.OnGetMessages(news.Channel, news.Lines);
        }
        if (!wire.IsOver || _hasToldEnd) return;
        _hasToldEnd = true;
        listener.OnDisconnected();
    }

    /// <param name="earlier">How many lines that were said before.</param>
    public void Subscribe(string channel, int earlier)
    {
        _channel = channel;
        wire.Send(new ChatCall(ChatDeed.Join, channel, earlier).Write());
    }

    /// <summary>Name, number and place are added by the server, which knows them.</summary>
    public void Publish(string words, int face) => wire.Send(new ChatCall(ChatDeed.Say, _channel, face, words).Write());

    public void Disconnect() => wire.Close();
}
