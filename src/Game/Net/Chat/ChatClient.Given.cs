using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

// Kept without a caller: older notes know these names.
public sealed partial class ChatClient
{
    public void Unsubscribe()
    {
        if (_channel != "") wire.Send(new ChatCall(ChatDeed.Leave, _channel).Write());
        _channel = "";
    }
}
