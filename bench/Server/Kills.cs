using System.Diagnostics;

namespace Tarnwick.Bench.Server;

/// <summary>
/// Kills games with their servers at random moments. Each is a process of its own that saves a rising number and tells
/// what was confirmed; afterwards both files must hold at least that.
/// </summary>
sealed class Kills
{
    const int AtOnce = 8, LongestLifeMs = 500;

    int _losses, _confirmed;

    public static double Losses(int kills)
    {
        var all = new Kills();
        Parallel.For(0, AtOnce, worker => all.Work(new Random(worker), kills / AtOnce));
        return all._confirmed > 0 ? all._losses : throw new InvalidOperationException("No game lived long enough to save.");
    }

    /// <summary>The same files again and again: a damage may show only later.</summary>
    void Work(Random random, int kills)
    {
        using var home = new TemporaryFolder();
        for (int i = 0; i < kills; i++) KillOne(home.Path, random.Next(LongestLifeMs));
    }

    void KillOne(string folder, int lifeMs)
    {
        string program = typeof(KillVictim).Assembly.Location;
        using var victim = Process.Start(new ProcessStartInfo("dotnet", [program, KillVictim.Argument, folder]) { RedirectStandardOutput = true })!;
        if (victim.StandardOutput.ReadLine() is null) throw new InvalidOperationException("A game ended before it was killed.");
        var told = victim.StandardOutput.ReadToEndAsync();
        Thread.Sleep(lifeMs);
        victim.Kill();
        victim.WaitForExit();

        var saved = KillVictim.Saved(folder);
        Judge(told.Result, "player", saved.Player);
        Judge(told.Result, "server", saved.Server);
    }

    void Judge(string told, string who, int saved)
    {
        int confirmed = KillVictim.LastTold(told, who);
        if (confirmed > 0) Interlocked.Increment(ref _confirmed);
        if (saved < confirmed) Interlocked.Increment(ref _losses);
    }
}
