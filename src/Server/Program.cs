using System.Net;
using Microsoft.Data.Sqlite;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

Option inFolder = new("--data-dir", "FOLDER", "keep the data there");
Option on = new("--listen", "ADDRESS", "the network address to listen on, else 127.0.0.1") { Takes = static text => IPAddress.TryParse(text, out _) };
Option at = new("--port", "NUMBER", "the port to listen on, else 7350") { Takes = static text => ushort.TryParse(text, out _) };
Option with = new("--keys", "FILE", "the keys to speak with") { Takes = File.Exists };
Option newest = new("--newest-game", "VERSION", "tell older games of this one") { Takes = static text => Version.TryParse(text, out _) };
Option mute = new("--mute", "NUMBERS", "accounts that nobody hears, as 12,15") { Takes = static text => text.Split(',').All(static number => int.TryParse(number, out _)) };
var line = new CommandLine("Tarnwick's server", typeof(GameServer).Assembly.GetName().Version!.ToString(3), inFolder, on, at, with, newest, mute);
if (line.Read(args) is { } answer) return answer.Say();

string folder = line.Value(inFolder) ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "tarnwick-server");
var address = IPAddress.Parse(line.Value(on) ?? "127.0.0.1");
int port = int.Parse(line.Value(at) ?? "7350");
var keys = line.Value(with) is { } file ? ConnectionKeys.Read(file) : new ConnectionKeys();
var newestGame = line.Value(newest) is { } version ? Version.Parse(version) : null;
int[] muted = [.. line.Value(mute)?.Split(',').Select(int.Parse) ?? []];

try
{
    using var server = new GameServer(ServerOptions.In(folder, keys, Console.WriteLine) with { NewestGame = newestGame, Muted = muted });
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
