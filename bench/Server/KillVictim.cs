using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;
using Tarnwick.Server;

namespace Tarnwick.Bench.Server;

/// <summary>A game with its server inside that does nothing but save, until it is killed.</summary>
static class KillVictim
{
    public const string Argument = "--kill-victim";

    const string Player = "bench";

    public static bool IsMeant(string[] args) => args is [Argument, _];

    public static void Run(string folder)
    {
        using var server = new GameServer(ServerOptions.In(folder, new()));
        using var game = new TarnwickGame(new GameOptions { DataFolder = folder });
        DirectLine.SignIn(game, server, Player);
        var player = DB_PlayerGameData.Ins;
        UI_Controller.Ins.ToastShown += _ => Tell("server", player.diamond.Value);
        Tell("ready", 0);
        while (true)
        {
            player.diamond.Value++;
            if (DB_Pref.Store.Flush()) Tell("player", player.diamond.Value);
            // only a save that the server accepted brings its toast
            ZtServerAction.Ins.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_AT_SETTING_POPUP, true);
            game.Scene.Step();
        }
    }

    /// <summary>The kill may have cut off the last line, so only whole ones count.</summary>
    public static int LastTold(string output, string who) => output.Split('\n').SkipLast(1)
        .Where(line => line.StartsWith(who, StringComparison.Ordinal)).Select(static line => int.Parse(line.Split(' ')[1])).LastOrDefault();

    /// <summary>The number that the player's file holds, and the one that a new device gets from the server.</summary>
    public static (int Player, int Server) Saved(string folder)
    {
        using var server = new GameServer(ServerOptions.In(folder, new()));
        return (NumberOf(server, folder), NumberOf(server, null));
    }

    static int NumberOf(GameServer server, string? folder)
    {
        using var game = new TarnwickGame(new GameOptions { DataFolder = folder });
        DirectLine.SignIn(game, server, Player);
        return DB_PlayerGameData.Ins.diamond.Value;
    }

    static void Tell(string what, int number)
    {
        Console.Out.Write($"{what} {number}\n");
        Console.Out.Flush();
    }
}
