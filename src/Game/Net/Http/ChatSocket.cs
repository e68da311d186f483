using System.Diagnostics.CodeAnalysis;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>The chat over a real socket, which works on threads of its own.</summary>
sealed class ChatSocket : IChatWire
{
    const int LongestNews = 1 << 18, MostWaiting = 100;

    static readonly TimeSpan Farewell = TimeSpan.FromSeconds(1);

    readonly CancellationTokenSource _end = new();
    readonly Channel<string> _said = Channel.CreateUnbounded<string>();

    /// <summary>While it is full nothing more is read; the server closes the line in the end.</summary>
    readonly Channel<string> _heard = Channel.CreateBounded<string>(MostWaiting);

    volatile bool _isOpen, _isOver;

    public ChatSocket(Uri address, string loginKey, HttpClient http) => Task.Run(async () =>
    {
        using var socket = new ClientWebSocket();
        socket.Options.SetRequestHeader(ServerConnection.LoginKeyHeader, loginKey);
        try
        {
            await socket.ConnectAsync(address, http, _end.Token);
            _isOpen = true;
            var speaking = Speak(socket);
            await Hear(socket);
            await speaking;
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or IOException or ObjectDisposedException)
        {
            // lines break; the game opens another one
        }
        finally
        {
            _isOpen = false;
            _isOver = true;
        }
    });

    public bool IsOpen => _isOpen;
    public bool IsOver => _isOver && !_heard.Reader.TryPeek(out _);

    public void Send(string text) => _said.Writer.TryWrite(text);

    public bool TryHear([NotNullWhen(true)] out string? text) => _heard.Reader.TryRead(out text);

    /// <summary>What was said before still goes out.</summary>
    public void Close()
    {
        _said.Writer.TryComplete();
        _end.CancelAfter(Farewell);
    }

    async Task Speak(ClientWebSocket socket)
    {
        await foreach (string text in _said.Reader.ReadAllAsync(_end.Token))
            await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, _end.Token);
        await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, _end.Token);
    }

    async Task Hear(ClientWebSocket socket)
    {
        var news = new MemoryStream();
        byte[] part = new byte[4096];
        while (news.Length < LongestNews)
        {
            var got = await socket.ReceiveAsync(part.AsMemory(), _end.Token);
            if (got.MessageType == WebSocketMessageType.Close) break;
            news.Write(part, 0, got.Count);
            if (!got.EndOfMessage) continue;
            await _heard.Writer.WriteAsync(Encoding.UTF8.GetString(news.GetBuffer(), 0, (int)news.Length), _end.Token);
            news.SetLength(0);
        }
        _said.Writer.TryComplete();
    }
}
