using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>The way to the chat of the server that the player is signed in to.</summary>
public sealed partial class ZtServerAction
{
    /// <summary>Null before she is signed in.</summary>
    internal IChatWire? OpenChat() =>
        She.bLogined && _connection is { } server && _line is IChatLine line ? line.OpenChat(server.BaseAddress + ServerConnection.ChatPath, She.LK) : null;
}
