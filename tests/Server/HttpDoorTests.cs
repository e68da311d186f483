using System.Net;
using Tarnwick.Protocol;
using Tarnwick.Server.Http;

namespace Tarnwick.Server;

public sealed class HttpDoorTests : IDisposable
{
    readonly ServerCaller _player = new();
    readonly HttpDoor _door;

    readonly HttpClient _http = new(new SocketsHttpHandler { Expect100ContinueTimeout = Timeout.InfiniteTimeSpan });

    public HttpDoorTests() => _door = new(_player.Server, IPAddress.Loopback, 0, new());

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Both_kinds_of_forms_arrive_and_nobody_else_gets_in(bool inParts)
    {
        Assert.Equal(HttpStatusCode.OK, await Post(inParts));
        Assert.Equal(HttpStatusCode.Forbidden, await Post(inParts, request => request.Headers.Add("Origin", "http://example.org")));
        Assert.Equal(HttpStatusCode.Forbidden, await Post(inParts, request => request.Headers.Host = "example.org"));
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await Post(inParts, AskFirst, value: new string('x', 2 << 20)));
        Assert.Equal(HttpStatusCode.BadRequest, await Post(inParts, path: ServerConnection.DefaultActionPath));
    }

    public void Dispose()
    {
        _http.Dispose();
        _door.Dispose();
        _player.Dispose();
    }

    /// <summary>The body waits until the server has agreed to its size. A short one must not: on a busy machine it would come too late.</summary>
    static void AskFirst(HttpRequestMessage request) => request.Headers.ExpectContinue = true;

    async Task<HttpStatusCode> Post(
        bool inParts, Action<HttpRequestMessage>? change = null, string value = "\"stage_ranking\"", string path = "ranking/loadRanking")
    {
        var request = new HttpRequestMessage(HttpMethod.Post, _door.Connection.BaseAddress + path)
        {
            Content = inParts
                ? new MultipartFormDataContent { { new StringContent(value), "rankingBoardId" } }
                : new FormUrlEncodedContent([new("rankingBoardId", value)]),
        };
        change?.Invoke(request);
        return (await _http.SendAsync(request)).StatusCode;
    }
}
