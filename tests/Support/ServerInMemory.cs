using Tarnwick.Game.Net;
using Tarnwick.Protocol;
using Tarnwick.Server;

namespace Tarnwick.Tests;

/// <summary>
/// A whole game server without a socket, for one or several games. Its answers arrive with the next step.
/// </summary>
public sealed class ServerInMemory : IServerLine, IChatLine, IDisposable
{
    public static readonly byte[] StoreKey = [1, 2, 3];

    readonly ConnectionKeys _keys = ConnectionKeys.Fresh();
    readonly GameServer _server;
    HeadlessGame? _game;

    /// <param name="file">Keeps the data there, as the server inside a game does.</param>
    public ServerInMemory(string? file = null) => _server = new(new()
    {
        Keys = _keys, StoreKey = StoreKey, Now = () => _game!.Clock.UtcNow, DatabasePath = file, IsForOnePlayer = file != null, Damaged = () => IsMended = true,
    });

    /// <summary>Its file was damaged.</summary>
    public bool IsMended { get; private set; }

    /// <summary>What the game has asked for, in order.</summary>
    public List<JsonFields> Requests { get; } = [];

    public IEnumerable<string> Actions => Requests.Select(static request => request["action"]!);

    /// <summary>Stands in for the server's own answer while it is set.</summary>
    public Func<JsonFields, HttpReply?>? Instead { get; set; }

    /// <summary>The server does what these ask for, but its answer never arrives.</summary>
    public Func<JsonFields, bool>? Lost { get; set; }

    /// <summary>Whoever asks for these waits for ever.</summary>
    public Func<JsonFields, bool>? Silent { get; set; }

    /// <summary>One of the games that it serves goes on; the others rest.</summary>
    public void TurnTo(HeadlessGame game) => _game = game;

    /// <summary>Connects a game, and signs a player in when one is named.</summary>
    public void Serve(HeadlessGame game, string? player = null)
    {
        _game = game;
        var client = ZtServerAction.Ins;
        client.Connect(new() { BaseAddress = "http://127.0.0.1/", Keys = _keys }, this);
        game.Step();
        if (player is null) return;
        SignedIn.Ins.UID_GS = player;
        SignedIn.Ins.GAME_SERVICE_LOGINED = true;
        client.game_start_check_doing();
        game.Run(.1);
        Assert.True(SignedIn.Ins.bLogined);
    }

    /// <summary>Somebody else who plays there too.</summary>
    internal Server.ServerCaller Neighbour(string player) => new(_server, _keys, player);

    /// <summary>The player who signed in last does so once more on another device.</summary>
    public void SignInElsewhere()
    {
        string request = Requests.Last(static request => request["action"] == "game_start_check").ToJson();
        _server.Answer(ServerConnection.DefaultActionPath, new Dictionary<string, string> { ["d"] = PayloadWrap.Wrap(_keys.Cipher().encrypt(request)!) });
    }

    public void Post(HttpPost post, Action<HttpReply> done)
    {
        var reply = Answer(post);
        if (Silent is null || Requests.Count == 0 || !Silent(Requests[^1])) RunningGame.Current.Get<Scene>().Post(() => done(reply));
    }

    public IChatWire OpenChat(string address, string loginKey) => new ChatInMemory(_server.EnterChat(loginKey));

    /// <summary>A reply as the server would write it, for what it never says by itself.</summary>
    public HttpReply Reply(string json) =>
        new(HttpState.Finished, 200, PayloadWrap.ReplyMarker + PayloadWrap.Wrap(_keys.Cipher().encrypt(json)!));

    public void Dispose() => _server.Dispose();

    HttpReply Answer(HttpPost post)
    {
        var form = post.Form();
        bool isLost = false;
        string path = new Uri(post.Address).AbsolutePath.TrimStart('/');
        if (path == ServerConnection.DefaultActionPath)
        {
            Assert.True(JsonFields.TryParse(_keys.Cipher().decrypt(PayloadWrap.Unwrap(form["d"])), out var request));
            Requests.Add(request);
            if (Instead?.Invoke(request) is { } other) return other;
            isLost = Lost?.Invoke(request) == true;
        }
        string? answer = _server.Answer(path, form, post.LoginKey);
        if (isLost) return new(HttpState.Error);
        return answer is null ? new(HttpState.Finished, 400) : new(HttpState.Finished, 200, answer);
    }
}
