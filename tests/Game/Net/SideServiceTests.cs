/*
 * Stands in for the server line itself to check how requests to the side services are retried,
 * blocked and read. The constructor connects the client to this object, whose Post records the
 * address and hands _answer back through the scene, so a test has to run the game before a reply
 * arrives.
 */
namespace Tarnwick.Game.Net;

public sealed class SideServiceTests : IDisposable, IServerLine
{
    readonly HeadlessGame _game = new();
    readonly List<string> _posts = [];
    HttpReply _answer = new(HttpState.TimedOut);

    public SideServiceTests() => ZtServerAction.Ins.Connect(new() { BaseAddress = "http://127.0.0.1/" }, this);

    [Fact]
    public void It_tries_ten_times_and_then_frees_the_path()
    {
        // The second request meets the first on the same path and is blocked without a post. Ten
        // tries make one failure, after which the path is free and an eleventh post goes out.
        int failed = 0, blocked = 0;
        void Send() => RequestBuilderStarter.New("account/setNickname").OnError(() => failed++).OnRequestBlocked(() => blocked++).Send();
        Send();
        Send();
        _game.Run(6);
        Assert.Equal((10, 1, 1), (_posts.Count, failed, blocked));
        Send();
        Assert.Equal((11, 1), (_posts.Count, blocked));
    }

    [Theory]
    [InlineData("""{"status":true,"data":"\u0041"}""", "A")]
    [InlineData("""{"status":"true","data":"A"}""", "A")]
    [InlineData("not json", null)]
    public void Only_an_object_calls_back(string body, string? data)
    {
        _answer = new(HttpState.Finished, 200, body);
        string? got = null;
        RequestBuilderStarter.New("ranking/loadRanking").ResponseCallback(reply => got = reply.Text("data")).Send();
        _game.Run(.1);
        Assert.Equal(data, got);

        bool? posted = null;
        RankingManager.instance.PostStageRanking(success => posted = success);
        _game.Run(.1);
        // The text "true" still calls back but doesn't count as success; the search finds only the
        // bare value, as a quote follows the colon otherwise. Without an object nothing is called
        // and posted stays null.
        Assert.Equal(data is null ? null : body.Contains(":true"), posted);
    }

    void IServerLine.Post(HttpPost post, Action<HttpReply> done)
    {
        // Requests with this field are neither counted nor answered, so they don't disturb the
        // numbers above.
        if (post.Form().ContainsKey("d")) return;
        _posts.Add(post.Address);
        _game.Scene.Post(() => done(_answer));
    }

    public void Dispose() => _game.Dispose();
}
