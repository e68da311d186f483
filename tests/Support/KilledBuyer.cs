using System.Diagnostics;
using Tarnwick.Game.Net;

namespace Tarnwick.Tests;

/// <summary>A game with its server in a process of its own. The player buys something, and on its way to her the process is killed.</summary>
static class KilledBuyer
{
    public const string Sku = "vardolin_dia_01";

    /// <summary>Begins a game in this folder, which ends before the named one of all that write.</summary>
    public static void Run(string folder, string next)
    {
        using var buyer = Process.Start("dotnet", [typeof(KilledBuyer).Assembly.Location, folder, next]);
        buyer.WaitForExit();
        Assert.NotEqual(0, buyer.ExitCode);
        // where the store couldn't write, it can now
        if (Directory.Exists(Blocked(folder))) Directory.Delete(Blocked(folder));
    }

    static void Main(string[] args)
    {
        if (args[0] == KilledAngler.Argument) KilledAngler.Fish(args[1], int.Parse(args[2]));
        else Buy(args[0], args[1]);
    }

    static void Buy(string folder, string next)
    {
        using var server = new ServerInMemory(Path.Combine(folder, "server.db"));
        using var game = new HeadlessGame(new GameOptions { DataFolder = folder });
        server.Serve(game, "guest");
        ZtServerAction.Ins.payload_generate_doing(Sku);
        game.Run(.5);
        server.Instead = request =>
        {
            if (request["action"] != "payload_verify_v2") return null;
            if (next == "the server") Die();
            if (next == "the store") Directory.CreateDirectory(Blocked(folder));
            return null;
        };
        game.Stepped = () =>
        {
            bool isHers = DB_PlayerGameData.Ins.vip.Value > 0;
            if (isHers || next == "the game" && server.Actions.Last() == "payload_verify_v2") Die();
        };
        game.Click(game.Find<Button>("buy"));
        game.Run(3);
    }

    internal static void Die()
    {
        Process.GetCurrentProcess().Kill();
        Thread.Sleep(Timeout.Infinite);
    }

    /// <summary>A folder in the place of the file that the store writes aside: its list stays as it was.</summary>
    static string Blocked(string folder) => Path.Combine(folder, "purchases.json.new");
}
