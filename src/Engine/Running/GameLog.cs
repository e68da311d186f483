namespace Tarnwick.Engine;

/// <summary>The game's own log. A line that says ERROR means that something must be mended; players never see it.</summary>
public sealed class GameLog : IDisposable
{
    const int MostKept = 200;

    readonly TextWriter? _file;
    readonly Queue<string> _latest = [];
    readonly Dictionary<string, int> _failures = [];
    readonly Lock _lock = new();

    /// <summary>Writes to a file where that works, and keeps the last run's beside it; the latest lines are kept in any case.</summary>
    public GameLog(string? file = null)
    {
        if (file is null) return;
        try
        {
            if (File.Exists(file)) File.Move(file, Path.ChangeExtension(file, ".before.txt"), overwrite: true);
            _file = new StreamWriter(file) { AutoFlush = true };
            Place = file;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Write($"No log file: {e.Message}");
        }
    }

    public static GameLog Current => RunningGame.Current.Find<GameLog>()!;

    /// <summary>The file, where there is one.</summary>
    public string? Place { get; }

    public int Errors { get; private set; }

    public IReadOnlyList<string> Latest
    {
        get
        {
            lock (_lock) return [.. _latest];
        }
    }

    public void Write(string line) => Add($"{DateTime.UtcNow:HH:mm:ss.fff} {line.TrimEnd()}");

    public void Error(string line)
    {
        Errors++;
        Write($"ERROR {line}");
    }

    /// <summary>What fails in every frame would fill the disk, so it is told the first, the 10th, the 100th time.</summary>
    public void Error(Exception e)
    {
        int times = Count(e);
        if (times == 1) Error(e.ToString());
        else if (Math.Log10(times) % 1 == 0) Error($"For the {times}th time: {e.GetType().Name}: {e.Message}");
        else Errors++;
    }

    int Count(Exception e)
    {
        string place = $"{e.GetType()}{e.StackTrace}";
        lock (_lock) return _failures[place] = _failures.GetValueOrDefault(place) + 1;
    }

    void Add(string line)
    {
        lock (_lock)
        {
            _latest.Enqueue(line);
            if (_latest.Count > MostKept) _latest.Dequeue();
            try
            {
                _file?.WriteLine(line);
            }
            catch (IOException)
            {
                // a full disk must not end the game
            }
        }
    }

    public void Dispose()
    {
        try
        {
            _file?.Dispose();
        }
        catch (IOException)
        {
            // what the full disk never took
        }
    }
}
