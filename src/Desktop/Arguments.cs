using System.Globalization;

namespace Tarnwick.Desktop;

/// <summary>What the command line may ask for.</summary>
sealed class Arguments(string[] args)
{
    /// <summary>Where saves live instead of the user's data folder.</summary>
    public string? DataFolder => Value("--data-dir");

    /// <summary>A game server elsewhere instead of the one inside.</summary>
    public string? Server => Value("--server");

    /// <summary>The file with that server's keys, where it doesn't use the usual ones.</summary>
    public string? ServerKeys => Value("--server-keys");

    public bool Gallery => args.Contains("--gallery");

    /// <summary>Straight into the fight, without a click: for checks.</summary>
    public bool PlaysByItself => args.Contains("--fight");

    /// <summary>Draw on the processor even where there is a graphics card.</summary>
    public bool WithoutGpu => args.Contains("--no-gpu");

    /// <summary>Play so many seconds, then quit: for checks.</summary>
    public double? Seconds => Value("--seconds") is { } text ? double.Parse(text, CultureInfo.InvariantCulture) : null;

    /// <summary>Save the last frame here before quitting.</summary>
    public string? Picture => Value("--picture");

    string? Value(string name)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? args[at + 1] : null;
    }
}
