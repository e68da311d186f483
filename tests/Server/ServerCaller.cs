using System.Text.Json.Nodes;
using Tarnwick.Protocol;

namespace Tarnwick.Server;

/// <summary>A server in memory and one player who speaks to it without a game around her.</summary>
sealed class ServerCaller : IDisposable
{
    public static readonly byte[] StoreKey = [1, 2, 3];

    readonly ConnectionKeys _keys = ConnectionKeys.Fresh();
    readonly string _uid;
    readonly ServerCaller? _owner;

    public ServerCaller(ServerOptions? options = null)
    {
        _uid = "first";
        Server = new((options ?? new()) with { Keys = _keys, StoreKey = StoreKey, Now = () => Now });
    }

    ServerCaller(ServerCaller owner, string uid) => (_owner, _uid, _keys, Server) = (owner, uid, owner._keys, owner.Server);

    /// <summary>For a server that is there already.</summary>
    public ServerCaller(GameServer server, ConnectionKeys keys, string uid) => (Server, _keys, _uid) = (server, keys, uid);

    public GameServer Server { get; }

    public DateTimeOffset Now
    {
        get => _owner?.Now ?? field;
        set;
    } = new(2026, 3, 4, 1, 0, 0, TimeSpan.Zero);

    public int No { get; private set; }
    public string LoginKey { get; set; } = "";

    public ServerCaller Another(string uid) => new(this, uid);

    public JsonObject SignIn(string newNickname = "@", int saveVer = -1)
    {
        var data = Data("game_start_check", ("saveVer", saveVer), ("newNickname", newNickname));
        if ((int)data["accountStatus"]! == 0) (No, LoginKey) = ((int)data["userNo"]!, (string)data["lk"]!);
        return data;
    }

    public JsonObject Save(int version, params (string, object)[] values) =>
        Data("account_cloud_save", [("saveVer", version), ("a1", "_"), .. values, ("a12", "_")]);

    public JsonArray Mails() => Ask("game_main_check_all")[0]!.AsArray();

    /// <summary>The last element of the reply.</summary>
    public JsonObject Data(string action, params (string Name, object Value)[] fields) => Ask(action, fields)[^1]!.AsObject();

    public string Refused(string action, params (string Name, object Value)[] fields)
    {
        var data = Data(action, fields);
        Assert.False((bool)data["RESULT"]!);
        return ((string)data["MESSAGE"]!).Split(':')[0];
    }

    public JsonArray Ask(string action, params (string Name, object Value)[] fields) => Post(Request(action, fields));

    public JsonFields Request(string action, params (string Name, object Value)[] fields)
    {
        var request = new JsonFields();
        request.Set("sr", "7");
        request.Set("cv", "1.0.0");
        request.Set("userNo", No.ToString());
        request.Set("lk", LoginKey);
        request.Set("uidGS", _uid);
        request.Set("action", action);
        foreach (var (name, value) in fields)
            if (value is int number) request.Set(name, number);
            else request.Set(name, (string)value);
        request.Set(CheckValue.Name, CheckValue.Of(request, _keys.SaltBase + "1.0.0"));
        return request;
    }

    public JsonArray Post(JsonFields request)
    {
        var cipher = _keys.Cipher();
        string sent = PayloadWrap.Wrap(cipher.encrypt(request.ToJson())!);
        string reply = Server.Answer(ServerConnection.DefaultActionPath, new Dictionary<string, string> { ["d"] = sent })!;
        return JsonNode.Parse(cipher.decrypt(PayloadWrap.Unwrap(PayloadWrap.OfReply(reply))))!.AsArray();
    }

    public void Dispose() => Server.Dispose();
}
