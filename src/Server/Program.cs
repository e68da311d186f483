using System.Net;
using Microsoft.Data.Sqlite;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

string folder = Option("--data-dir") ?? Path.Combine(
    Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "tarnwick-server");
var address = IPAddress.Parse(Option("--listen") ?? "127.0.0.1");
int port = int.Parse(Option("--port") ?? "7350");
var keys = Option("--keys") is { } file ? ConnectionKeys.Read(file) : new ConnectionKeys();
var newest = Option("--newest-game") is { } version ? Version.Parse(version) : null;
int[] muted = [.. (Option("--mute") ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

try
{
    using var server = new GameServer(ServerOptions.In(folder, keys, Console.WriteLine) with { NewestGame = newest, Muted = muted });
    using var door = new HttpDoor(server, address, port, keys);
    Console.WriteLine($"Tarnwick's server listens on {door.Connection.BaseAddress} and keeps its data in {folder}.");

    var stop = new ManualResetEventSlim();
    Console.CancelKeyPress += (_, press) =>
    {
        press.Cancel = true;
        stop.Set();
    };
    AppDomain.CurrentDomain.ProcessExit += (_, _) => stop.Set();
    stop.Wait();
    return 0;
}
catch (IOException taken)
{
    Console.Error.WriteLine($"The server can't listen on {address}:{port}: {taken.Message}");
}
catch (SqliteException unusable)
{
    Console.Error.WriteLine($"The server can't use its data in {folder}: {unusable.Message}");
}
return 1;

string? Option(string name)
{
    int at = Array.IndexOf(args, name);
    return at >= 0 && at + 1 < args.Length ? args[at + 1] : null;
}
