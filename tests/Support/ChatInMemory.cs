using System.Diagnostics.CodeAnalysis;
using System.Text;
using Tarnwick.Game.Net;
using Tarnwick.Server.Chat;

namespace Tarnwick.Tests;

/// <summary>A place in the chat without a socket; null is what the server refuses.</summary>
sealed class ChatInMemory(ChatMember? member) : IChatWire
{
    public bool IsOpen => member is { HasEnded: false };
    public bool IsOver => !IsOpen;

    public void Send(string text) => member?.Take(text);

    public bool TryHear([NotNullWhen(true)] out string? text)
    {
        text = member?.Heard.TryRead(out byte[]? news) == true ? Encoding.UTF8.GetString(news) : null;
        return text != null;
    }

    public void Close() => member?.Leave();
}
