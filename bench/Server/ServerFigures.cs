/*
 * Measures the server through saves, chat, heartbeats and kills. CloudSave builds a server, a door
 * on a loopback port and a game that talks to it over HTTP, signs in, and then saves again and
 * again. Nothing moves unless the scene is stepped, so each wait goes through StepUntil. Crowds
 * and kills are measured by their own classes, which are called from the table.
 */
using System.Diagnostics;
using System.Net;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

namespace Tarnwick.Bench.Server;

/// <summary>What the game server owes its players: quick saves, room for many, and nothing lost.</summary>
static class ServerFigures
{
    public static readonly Figure[] All =
    [
        new("cloud save of everything, there and back", "ms, median", 25, 50, () => CloudSave()),
        new("the same while 200 players chat", "ms, median", 25, 50, () => CloudSave(static server => new ChatCrowd(server))),
        new("200 players chat, slowest of 20 lines a second", "ms", 100, 100, ChatCrowd.SlowestLine),
        new("200 players for 10 s, heartbeats that failed", "heartbeats", 0, 0, () => Crowd.FailedHeartbeats(players: 200, seconds: 10)),
        new("1,000 kills, values or files lost", "losses", 0, 0, () => Kills.Losses(1000)),
    ];

    /// <summary>
    /// What beside returns lives as long as the measurement and loads the same server. Disposal
    /// runs backwards, so the line, the game, the crowd, the door and the server are gone before
    /// the folder with their files is deleted.
    /// </summary>
    static double CloudSave(Func<ServerConnection, IDisposable>? beside = null)
    {
        using var home = new TemporaryFolder();
        var keys = ConnectionKeys.Fresh();
        using var server = new GameServer(ServerOptions.In(home.Path, keys));
        using var door = new HttpDoor(server, IPAddress.Loopback, 0, keys);
        using var others = beside?.Invoke(door.Connection);
        using var game = new TarnwickGame(new GameOptions { DataFolder = home.Path });
        using var line = new HttpLine(game.Scene);
        var client = ZtServerAction.Ins;
        client.Connect(door.Connection, line);
        // Signing in waits until the client has finished its first exchange over the new
        // connection.
        StepUntil(game, () => client.isCompleteFirstSetting);
        SignedIn.Ins.UID_GS = "bench";
        SignedIn.Ins.GAME_SERVICE_LOGINED = true;
        client.game_start_check_doing();
        StepUntil(game, () => SignedIn.Ins.bLogined);

        client.ztServerGameDB.cloudSaveAll = true;
        // Of 500 saves the first 250 only warm up. The other 250 are sorted, and times[125] is the
        // upper of the two middle ones.
        double[] times = [.. Enumerable.Range(0, 500).Select(_ => Save(game, client)).Skip(250).Order()];
        return times[times.Length / 2];
    }

    static double Save(TarnwickGame game, ZtServerAction client)
    {
        // A changed value gives each save something new to carry; the change itself isn't timed.
        DB_PlayerGameData.Ins.diamond.Value++;
        var watch = Stopwatch.StartNew();
        client.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_QUEST_UNIQUE, true);
        StepUntil(game, () => !client.isCloudSavingNow);
        return watch.Elapsed.TotalMilliseconds;
    }

    /// <summary>Without sleeping: on a busy machine a sleep would be most of what is measured.</summary>
    static void StepUntil(TarnwickGame game, Func<bool> condition)
    {
        // Each wait has its own 20 seconds, so a server that is silent ends the run with an
        // exception instead of hanging it.
        var limit = Stopwatch.StartNew();
        while (!condition())
        {
            if (limit.Elapsed.TotalSeconds > 20) throw new TimeoutException("The server gave no answer.");
            game.Scene.Step();
            Thread.Yield();
        }
    }
}
