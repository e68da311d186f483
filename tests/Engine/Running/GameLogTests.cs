namespace Tarnwick.Engine;

public sealed class GameLogTests
{
    [Fact]
    public void What_fails_in_every_frame_takes_a_few_lines()
    {
        using var log = new GameLog();
        for (int i = 0; i < 1000; i++) log.Error(Fail($"in frame {i}"));
        log.Error(new InvalidOperationException("elsewhere"));
        Assert.Equal((1001, 5), (log.Errors, log.Latest.Count));
    }

    [Fact]
    public void The_last_runs_log_stays()
    {
        string folder = Directory.CreateTempSubdirectory("tarnwick-").FullName, file = Path.Combine(folder, "log.txt");
        foreach (string run in (string[])["first", "second", "third"])
            using (var log = new GameLog(file)) log.Write(run);
        Assert.EndsWith("third", File.ReadAllText(file).TrimEnd());
        Assert.EndsWith("second", File.ReadAllText(Path.Combine(folder, "log.before.txt")).TrimEnd());
        Directory.Delete(folder, recursive: true);
    }

    static Exception Fail(string message)
    {
        try
        {
            throw new FormatException(message);
        }
        catch (FormatException e)
        {
            return e;
        }
    }
}
