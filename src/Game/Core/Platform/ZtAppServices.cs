using System.Globalization;

namespace Tarnwick.Game.Core;

/// <summary>
/// Analytics and attribution: a log of milestones in the data folder, which never leaves this machine. Its file exists
/// once the player has accepted that her data is used; without it nothing is written down.
/// </summary>
public sealed class ZtAppServices
{
    const int LargestBytes = 1_000_000;

    bool _attributes;

    public static ZtAppServices Ins => RunningGame.Current.Get<ZtAppServices>();

    /// <summary>Her answer outlives a logout, so it isn't kept among her preferences. Taking it back deletes the log.</summary>
    public bool IsAllowed
    {
        get;
        set
        {
            field = value;
            if (LogFile is not { } file) return;
            if (value) Write("analytics allowed");
            else File.Delete(file);
        }
    } = File.Exists(LogFile);

    static string? LogFile => GameOptions.Current.DataFolder is { } folder ? Path.Combine(folder, "analytics.log") : null;

    public void LogEvent(string name, string? parameter = null, object? value = null)
    {
        if (ZtGameSetting.Ins.i_firebase_analytics_log_on != 0) Log(name, parameter is null ? [] : [(parameter, value)]);
    }

    public void LogEvent_Login() => Log("login");
    public void LogEvent_TutorialBegin() => Log("tutorial_begin");
    public void LogEvent_TutorialComplete() => Log("tutorial_complete");

    public void StartAttribution() => _attributes = true;

    /// <summary>Tells which purchases there were.</summary>
    public void SendAttribution(string name, params ReadOnlySpan<(string Name, object? Value)> values)
    {
        if (_attributes) Log(name, values);
    }

    void Log(string name, params ReadOnlySpan<(string Name, object? Value)> values)
    {
        if (!IsAllowed) return;
        string line = name;
        foreach (var (parameter, value) in values) line += string.Create(CultureInfo.InvariantCulture, $" {parameter}={value}");
        Write(line);
    }

    static void Write(string line)
    {
        if (LogFile is not { } file) return;
        try
        {
            if (File.Exists(file) && new FileInfo(file).Length > LargestBytes) File.WriteAllText(file, "");
            File.AppendAllText(file, $"{GameOptions.Current.Clock.UtcNow:yyyy-MM-dd HH:mm:ss} {line}\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // a full disk must not stop what the player does
        }
    }
}
