using System.Diagnostics;
using System.Net;
using System.Net.WebSockets;
using System.Text;
using Tarnwick.Protocol;
using Tarnwick.Server.Http;

namespace Tarnwick.Server;

/// <summary>The chat over real sockets, web pages among those who knock.</summary>
public sealed class ChatSocketTests : IDisposable
{
    /// <summary>A door that waits for its guests gives up after thirty.</summary>
    static readonly TimeSpan ShortOfWaiting = TimeSpan.FromSeconds(25);

    readonly ServerCaller _player = new();
    readonly HttpDoor _door;

    public ChatSocketTests()
    {
        _door = new(_player.Server, IPAddress.Loopback, 0, new());
        _player.SignIn("Amber");
    }

    [Fact]
    public async Task She_is_heard_and_the_door_closes_without_waiting_for_her()
    {
        using var socket = (await Open())!;
        await Send(socket, new ChatCall(ChatDeed.Join, "All"));
        await Send(socket, new ChatCall(ChatDeed.Say, "All", 3, new string('x', 9000)));
        byte[] news = new byte[2000];
        var heard = await socket.ReceiveAsync(news.AsMemory(), default);
        Assert.Equal($"All\n;Amber;{new string('x', 500)};{_player.No};3;0;1;Global", Encoding.UTF8.GetString(news, 0, heard.Count));

        var watch = Stopwatch.StartNew();
        _door.Dispose();
        Assert.True(watch.Elapsed < ShortOfWaiting);
    }

    [Fact]
    public async Task No_page_and_no_stranger_gets_in()
    {
        Assert.Null(await Open(options => options.SetRequestHeader("Origin", "http://example.org")));
        Assert.Null(await Open(options => options.SetRequestHeader("Host", "example.org")));
        Assert.Null(await Open(options => options.SetRequestHeader(ServerConnection.LoginKeyHeader, "guessed")));
        Assert.Null(await Open(path: "game/action"));
        using var socket = await Open();
        Assert.NotNull(socket);
    }

    public void Dispose()
    {
        _door.Dispose();
        _player.Dispose();
    }

    /// <summary>Null when the server refuses.</summary>
    async Task<ClientWebSocket?> Open(Action<ClientWebSocketOptions>? change = null, string path = ServerConnection.ChatPath)
    {
        var socket = new ClientWebSocket();
        socket.Options.SetRequestHeader(ServerConnection.LoginKeyHeader, _player.LoginKey);
        socket.Options.CollectHttpResponseDetails = true;
        change?.Invoke(socket.Options);
        try
        {
            await socket.ConnectAsync(new(_door.Connection.BaseAddress.Replace("http", "ws") + path), default);
            return socket;
        }
        catch (WebSocketException)
        {
            Assert.Equal(HttpStatusCode.Forbidden, socket.HttpStatusCode);
            socket.Dispose();
            return null;
        }
    }

    static Task Send(ClientWebSocket socket, ChatCall call) =>
        socket.SendAsync(Encoding.UTF8.GetBytes(call.Write()), WebSocketMessageType.Text, true, default);
}
