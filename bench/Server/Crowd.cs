using System.Net;
using System.Text.Json;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

namespace Tarnwick.Bench.Server;

/// <summary>Many players who speak to one server at once, without games around them.</summary>
static class Crowd
{
    public static double FailedHeartbeats(int players, int seconds)
    {
        using var home = new TemporaryFolder();
        var keys = ConnectionKeys.Fresh();
        using var server = new GameServer(ServerOptions.In(home.Path, keys));
        using var door = new HttpDoor(server, IPAddress.Loopback, 0, keys);
        using var http = new HttpClient { Timeout = TimeSpan.FromSeconds(5) };
        var crowd = Enumerable.Range(0, players).Select(i => Play(new(http, door.Connection, $"player{i}"), i * 1000 / players, seconds));
        return Task.WhenAll(crowd).GetAwaiter().GetResult().Sum();
    }

    static async Task<int> Play(BenchPlayer player, int firstDelay, int seconds)
    {
        await Task.Delay(firstDelay);
        if (!await player.SignIn()) return seconds;
        int failed = 0;
        using var second = new PeriodicTimer(TimeSpan.FromSeconds(1));
        for (int i = 0; i < seconds && await second.WaitForNextTickAsync(); i++)
            if (!await player.Heartbeat()) failed++;
        return failed;
    }
}

/// <summary>Signs in and lives on.</summary>
sealed class BenchPlayer(HttpClient http, ServerConnection server, string uid)
{
    const string Version = "1.0.0";

    readonly CS_Crypto _cipher = server.Keys.Cipher();
    string _no = "";

    public string LoginKey { get; private set; } = "";

    public async Task<bool> SignIn()
    {
        if (await Ask("game_start_check", ("newNickname", "@"), ("saveVer", "-1")) is not { } data) return false;
        (_no, LoginKey) = (data.GetProperty("userNo").GetRawText(), data.GetProperty("lk").GetString()!);
        return true;
    }

    public async Task<bool> Heartbeat() => await Ask("game_main_check_all") != null;

    async Task<JsonElement?> Ask(string action, params (string Name, string Value)[] fields)
    {
        var json = new JsonFields();
        foreach (var (name, value) in (ReadOnlySpan<(string, string)>)
            [("sr", "7"), ("cv", Version), ("userNo", _no), ("lk", LoginKey), ("uidGS", uid), ("action", action), .. fields])
            json.Set(name, value);
        json.Set(CheckValue.Name, CheckValue.Of(json, server.Keys.SaltBase + Version));
        var form = new MultipartFormDataContent { { new StringContent(PayloadWrap.Wrap(_cipher.encrypt(json.ToJson())!)), "d" } };
        try
        {
            using var response = await http.PostAsync(server.BaseAddress + server.ActionPath, form);
            string reply = _cipher.decrypt(PayloadWrap.Unwrap(PayloadWrap.OfReply(await response.Content.ReadAsStringAsync())));
            var array = JsonElement.Parse(reply);
            var data = array[array.GetArrayLength() - 1];
            return data.GetProperty("RESULT").GetBoolean() ? data : null;
        }
        catch (Exception error) when (error is HttpRequestException or TaskCanceledException or FormatException)
        {
            return null;
        }
    }
}
