using System.Diagnostics.CodeAnalysis;

namespace Tarnwick.Game.Net;

/// <summary>An open line to the chat. What comes over it waits until the game asks.</summary>
public interface IChatWire
{
    bool IsOpen { get; }

    /// <summary>It has ended, or never came to be.</summary>
    bool IsOver { get; }

    void Send(string text);
    bool TryHear([NotNullWhen(true)] out string? text);
    void Close();
}

/// <summary>A way to a server that has a chat.</summary>
public interface IChatLine
{
    IChatWire OpenChat(string address, string loginKey);
}
