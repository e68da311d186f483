using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Tarnwick.Protocol;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Http;

/// <summary>
/// Puts a game server on one address. Only requests to that very address pass, and none that a web page sent: a
/// page in the player's browser can reach this port too.
/// </summary>
public sealed class HttpDoor : IDisposable
{
    const int MostBodyBytes = 1 << 20;

    /// <summary>After this long without a sign of life a player's connection to the chat has ended.</summary>
    static readonly TimeSpan Silence = TimeSpan.FromSeconds(30);

    readonly GameServer _server;
    readonly WebApplication _web;
    readonly CancellationTokenSource _closing = new();

    /// <param name="port">0 takes a free one.</param>
    public HttpDoor(GameServer server, IPAddress address, int port, ConnectionKeys keys)
    {
        _server = server;
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = MostBodyBytes;
            kestrel.Listen(address, port);
        });
        builder.Services.AddSingleton<IHostLifetime, PlainLifetime>();
        _web = builder.Build();
        _web.UseWebSockets(new() { KeepAliveInterval = Silence, KeepAliveTimeout = Silence });
        _web.Run(Take);
        _web.StartAsync().GetAwaiter().GetResult();

        Connection = new() { BaseAddress = new Uri(_web.Urls.First()).ToString(), Keys = keys };
    }

    /// <summary>What a client needs to know.</summary>
    public ServerConnection Connection { get; }

    public void Dispose()
    {
        _closing.Cancel();
        _web.StopAsync().Wait();
        ((IDisposable)_web).Dispose();
    }

    async Task Take(HttpContext context)
    {
        var request = context.Request;
        if (!IsMeant(request) || request.Headers.Origin.Count > 0) context.Response.StatusCode = 403;
        else if (context.WebSockets.IsWebSocketRequest) await Chat(context);
        else if (request.Method != HttpMethods.Post || !request.HasFormContentType) context.Response.StatusCode = 400;
        else await Answer(context);
    }

    /// <summary>A name that leads here from elsewhere is a web page's trick.</summary>
    static bool IsMeant(HttpRequest request)
    {
        var (host, reached) = (request.Host, request.HttpContext.Connection);
        if ((host.Port ?? 80) != reached.LocalPort || reached.LocalIpAddress is not { } here) return false;
        return IPAddress.TryParse(host.Host, out var named) ? named.Equals(here) : host.Host == "localhost" && IPAddress.IsLoopback(here);
    }

    async Task Chat(HttpContext context)
    {
        if (Path(context.Request) != ServerConnection.ChatPath || _server.EnterChat(LoginKey(context.Request)) is not { } member)
        {
            context.Response.StatusCode = 403;
            return;
        }
        try
        {
            using var socket = await context.WebSockets.AcceptWebSocketAsync();
            await new ChatSocket(socket, member).Carry(_closing.Token);
        }
        finally
        {
            member.Leave();
        }
    }

    static string Path(HttpRequest request) => request.Path.Value!.TrimStart('/');

    static string LoginKey(HttpRequest request) => request.Headers[ServerConnection.LoginKeyHeader].ToString();

    async Task Answer(HttpContext context)
    {
        string path = Path(context.Request), loginKey = LoginKey(context.Request);
        var form = await Form(context.Request);
        string? answer = form is null ? null : Ask(path, form, loginKey, context.Response);
        if (answer != null) await context.Response.WriteAsync(answer);
        else if (context.Response.StatusCode == 200) context.Response.StatusCode = 400;
    }

    /// <summary>A full disk or a broken file must not look like an answer.</summary>
    string? Ask(string path, Dictionary<string, string> form, string loginKey, HttpResponse response)
    {
        try
        {
            return _server.Answer(path, form, loginKey);
        }
        catch (Exception error) when (error is SqliteException or NotKeptException)
        {
            _server.Log($"The data file failed: {error.Message}");
            response.StatusCode = 500;
            return null;
        }
    }

    /// <summary>Short forms come urlencoded, long ones in parts.</summary>
    static async Task<Dictionary<string, string>?> Form(HttpRequest request)
    {
        try
        {
            var form = await request.ReadFormAsync(new FormOptions { ValueLengthLimit = MostBodyBytes, MultipartBodyLengthLimit = MostBodyBytes });
            return form.ToDictionary(static field => field.Key, static field => field.Value.ToString());
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
