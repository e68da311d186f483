using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Net;
using System.Net.WebSockets;
using System.Text;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

namespace Tarnwick.Bench.Server;

/// <summary>Players in one channel who say twenty lines a second together. Each line tells when it was said.</summary>
sealed class ChatCrowd : IDisposable
{
    const int Players = 200, LinesASecond = 20;

    readonly CancellationTokenSource _end = new();
    readonly ConcurrentBag<double> _delays = [];
    readonly Task _speaking, _hearing;
    volatile bool _isOver;
    int _said;

    public ChatCrowd(ServerConnection server)
    {
        var sockets = Join(server).GetAwaiter().GetResult();
        _hearing = Task.WhenAll(sockets.Select(Hear));
        _speaking = Speak(sockets);
    }

    /// <summary>From the speaker's hand to the last listener's ear, in milliseconds; infinite when one line was lost.</summary>
    public static double SlowestLine()
    {
        using var home = new TemporaryFolder();
        var keys = ConnectionKeys.Fresh();
        using var server = new GameServer(ServerOptions.In(home.Path, keys));
        using var door = new HttpDoor(server, IPAddress.Loopback, 0, keys);
        using var crowd = new ChatCrowd(door.Connection);
        Thread.Sleep(TimeSpan.FromSeconds(10));
        int said = crowd._said;
        Thread.Sleep(TimeSpan.FromSeconds(1));
        return crowd._delays.Count >= said * Players ? crowd._delays.Max() : double.PositiveInfinity;
    }

    public void Dispose()
    {
        _isOver = true;
        _speaking.Wait();
        _end.Cancel();
        _hearing.Wait();
    }

    static async Task<ClientWebSocket[]> Join(ServerConnection server)
    {
        using var http = new HttpClient();
        var sockets = new ClientWebSocket[Players];
        for (int i = 0; i < Players; i++)
        {
            var player = new BenchPlayer(http, server, $"talker{i}");
            if (!await player.SignIn()) throw new InvalidOperationException("A player couldn't sign in.");
            var socket = sockets[i] = new();
            socket.Options.SetRequestHeader(ServerConnection.LoginKeyHeader, player.LoginKey);
            await socket.ConnectAsync(new(server.BaseAddress.Replace("http", "ws") + ServerConnection.ChatPath), default);
            await Send(socket, new(ChatDeed.Join, ChatChannels.World));
        }
        return sockets;
    }

    async Task Speak(ClientWebSocket[] sockets)
    {
        using var beat = new PeriodicTimer(TimeSpan.FromSeconds(1.0 / LinesASecond));
        while (!_isOver && await beat.WaitForNextTickAsync())
            await Send(sockets[_said++ % Players], new(ChatDeed.Say, ChatChannels.World, 1, Stopwatch.GetTimestamp().ToString(CultureInfo.InvariantCulture)));
    }

    async Task Hear(ClientWebSocket socket)
    {
        byte[] news = new byte[4096];
        try
        {
            while (true)
            {
                var got = await socket.ReceiveAsync(news.AsMemory(), _end.Token);
                string line = Encoding.UTF8.GetString(news, 0, got.Count).Split('\n')[1];
                _delays.Add(Stopwatch.GetElapsedTime(long.Parse(line.Split(';')[2], CultureInfo.InvariantCulture)).TotalMilliseconds);
            }
        }
        catch (Exception) when (_end.IsCancellationRequested)
        {
            socket.Dispose();
        }
    }

    static Task Send(ClientWebSocket socket, ChatCall call) =>
        socket.SendAsync(Encoding.UTF8.GetBytes(call.Write()), WebSocketMessageType.Text, true, default);
}
