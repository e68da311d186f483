using System.Net.WebSockets;
using System.Text;
using Tarnwick.Server.Chat;

namespace Tarnwick.Server.Http;

/// <summary>Carries what one member of the chat says and hears.</summary>
sealed class ChatSocket(WebSocket socket, ChatMember member)
{
    /// <summary>Holds the longest line that is passed on; what is longer loses its end.</summary>
    readonly byte[] _said = new byte[4096];

    public async Task Carry(CancellationToken closing)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(member.Ended, closing);
        Task[] ways = [Try(() => Hear(end.Token)), Try(() => Speak(end.Token))];
        await Task.WhenAny(ways);
        await end.CancelAsync();
        await Task.WhenAll(ways);
    }

    /// <summary>A connection may break at any time, and often does.</summary>
    static async Task Try(Func<Task> way)
    {
        try
        {
            await way();
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or IOException)
        {
            // the other way ends as well
        }
    }

    async Task Hear(CancellationToken end)
    {
        await foreach (byte[] news in member.Heard.ReadAllAsync(end))
            await socket.SendAsync(news, WebSocketMessageType.Text, true, end);
    }

    async Task Speak(CancellationToken end)
    {
        while (await Listen(end) is { } text) member.Take(text);
        await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end);
    }

    /// <summary>The next message, or null when the player says goodbye.</summary>
    async Task<string?> Listen(CancellationToken end)
    {
        byte[] beyond = new byte[256];
        for (int length = 0; ;)
        {
            var room = length < _said.Length ? _said.AsMemory(length) : beyond;
            var part = await socket.ReceiveAsync(room, end);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            length = Math.Min(_said.Length, length + part.Count);
            if (part.EndOfMessage) return Encoding.UTF8.GetString(_said, 0, length);
        }
    }
}
