using System.Net;
using System.Net.Sockets;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>Real requests over HTTP.</summary>
/// <param name="proxy">Instead of the one that the player's system names.</param>
public sealed class HttpLine(Scene scene, IWebProxy? proxy = null) : IServerLine, IChatLine, IDisposable
{
    const int SecondsToConnect = 20;

    /// <summary>A longer field makes a form of parts.</summary>
    const int LongestPlainField = 256;

    readonly HttpClient _http = new(new SocketsHttpHandler
    {
        ConnectTimeout = TimeSpan.FromSeconds(SecondsToConnect),
        Proxy = new ProxyForOthers(proxy ?? HttpClient.DefaultProxy),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    public void Post(HttpPost post, Action<HttpReply> done) => Task.Run(async () =>
    {
        var reply = await Send(post);
        scene.Post(() => done(reply));
    });

    /// <summary>It goes the way of the requests: past the proxy when the server is on this machine.</summary>
    public IChatWire OpenChat(string address, string loginKey) =>
        new ChatSocket(new UriBuilder(address) { Scheme = address.StartsWith("https", StringComparison.Ordinal) ? "wss" : "ws" }.Uri, loginKey, _http);

    public void Dispose() => _http.Dispose();

    async Task<HttpReply> Send(HttpPost post)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(post.Seconds));
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, post.Address) { Content = Content(post.Form()) };
            if (post.LoginKey.Length > 0) request.Headers.Add(ServerConnection.LoginKeyHeader, post.LoginKey);
            using var response = await _http.SendAsync(request, limit.Token);
            return new(HttpState.Finished, (int)response.StatusCode, await response.Content.ReadAsStringAsync(limit.Token));
        }
        catch (Exception error)
        {
            return new(StateOf(error, limit.IsCancellationRequested), Detail: error.Message);
        }
    }

    static HttpState StateOf(Exception error, bool limitReached) => error switch
    {
        OperationCanceledException when limitReached => HttpState.TimedOut,
        OperationCanceledException { InnerException: TimeoutException } => HttpState.ConnectionTimedOut,
        HttpRequestException { InnerException: SocketException { SocketErrorCode: SocketError.TimedOut } } => HttpState.ConnectionTimedOut,
        ObjectDisposedException => HttpState.Aborted,
        _ => HttpState.Error,
    };

    static HttpContent Content(IReadOnlyDictionary<string, string> form)
    {
        if (form.Values.All(static value => value.Length <= LongestPlainField)) return new FormUrlEncodedContent(form);
        var parts = new MultipartFormDataContent();
        foreach (var (name, value) in form) parts.Add(new StringContent(value), name);
        return parts;
    }

    /// <summary>No proxy leads to the server inside the game.</summary>
    sealed class ProxyForOthers(IWebProxy usual) : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => usual.Credentials;
            set => usual.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => usual.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || usual.IsBypassed(host);
    }
}
