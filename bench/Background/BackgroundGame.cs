using System.Diagnostics;
using Tarnwick.Bench.Server;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;
using Tarnwick.Server;

namespace Tarnwick.Bench;

/// <summary>What one running game takes.</summary>
readonly record struct Load(double Megabytes, double Percent);

/// <summary>The game as ./play starts it, with a window that nobody looks at and a sound device that nobody hears.</summary>
sealed class BackgroundGame : IDisposable
{
    static readonly TimeSpan UntilCalm = TimeSpan.FromMinutes(5), Watched = TimeSpan.FromMinutes(5);

    readonly TemporaryFolder _home = new();
    readonly Process _game;

    BackgroundGame(Action<string> prepare)
    {
        prepare(_home.Path);
        _game = Play("--data-dir", _home.Path, "--fight", "--behind");
    }

    /// <summary>Both play at the same time, and so it takes ten minutes in all.</summary>
    public static (Load Newcomer, Load Veteran) Measure()
    {
        using (var build = Play("--version")) build.WaitForExit();
        using var newcomer = new BackgroundGame(static _ => { });
        using var veteran = new BackgroundGame(GrowVeteran);
        Thread.Sleep(UntilCalm);
        var (before, veteranBefore) = (newcomer.Worked, veteran.Worked);
        Thread.Sleep(Watched);
        return (newcomer.LoadSince(before), veteran.LoadSince(veteranBefore));
    }

    public void Dispose()
    {
        _game.Kill();
        _game.WaitForExit();
        _game.Dispose();
        _home.Dispose();
    }

    TimeSpan Worked
    {
        get
        {
            _game.Refresh();
            return _game.TotalProcessorTime;
        }
    }

    Load LoadSince(TimeSpan before)
    {
        double percent = (Worked - before) / Watched * 100;
        return new(_game.WorkingSet64 / 1e6, percent);
    }

    static Process Play(params string[] arguments)
    {
        var start = new ProcessStartInfo("./play", arguments) { RedirectStandardOutput = true, Environment = { ["SDL_VIDEODRIVER"] = "dummy", ["SDL_AUDIODRIVER"] = "dummy" } };
        return Process.Start(start)!;
    }

    static void GrowVeteran(string folder)
    {
        using var server = new GameServer(ServerOptions.In(folder, new()));
        using var game = new TarnwickGame(new GameOptions { DataFolder = folder });
        DirectLine.SignIn(game, server, GuestIdentity.Ins.Id);
        var player = DB_PlayerGameData.Ins;
        player.currentStageIndex.Value = player.stageClearIndex.Value = Veteran.Stage;
        Veteran.Grow(player);
        DB_Pref.Store.Flush();
    }
}
