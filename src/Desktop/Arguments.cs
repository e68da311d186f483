using Tarnwick.Game.Core;
using Tarnwick.Server;

namespace Tarnwick.Desktop;

/// <summary>What the command line may ask for.</summary>
sealed class Arguments
{
    public const string Program = "Tarnwick";

    static readonly Option
        InFolder = new("--data-dir", "FOLDER", "keep saves and log there"),
        OnServer = new("--server", "URL", "play on a game server elsewhere") { Takes = static url => Uri.IsWellFormedUriString(url, UriKind.Absolute) },
        WithKeys = new("--server-keys", "FILE", "the keys of that server, where they aren't the usual ones") { Takes = File.Exists },
        InGallery = new("--gallery", null, "show the controls, pictures and sounds instead of the game"),
        Fighting = new("--fight", null, "sign in as a guest and fight, without a click"),
        Behind = new("--behind", null, "play as behind another window"),
        NoGpu = new("--no-gpu", null, "draw on the processor even where there is a graphics card"),
        ForSeconds = new("--seconds", "NUMBER", "play so long, look at what the window shows, and quit") { Takes = static text => double.TryParse(text, out double seconds) && seconds >= 0 },
        AsPicture = new("--picture", "FILE", "save the last frame of these seconds there");

    readonly CommandLine _line = new(Program, OS_Support.GetGameVersion(), InFolder, OnServer, WithKeys, InGallery, Fighting, Behind, NoGpu, ForSeconds, AsPicture);

    /// <summary>Where saves live instead of the user's data folder.</summary>
    public string? DataFolder => _line.Value(InFolder);

    /// <summary>A game server elsewhere instead of the one inside.</summary>
    public string? Server => _line.Value(OnServer);

    public string? ServerKeys => _line.Value(WithKeys);
    public bool Gallery => _line.Has(InGallery);
    public bool PlaysByItself => _line.Has(Fighting);
    public bool StaysBehind => _line.Has(Behind);
    public bool WithoutGpu => _line.Has(NoGpu);
    public double? Seconds => _line.Value(ForSeconds) is { } text ? double.Parse(text) : null;
    public string? Picture => _line.Value(AsPicture);

    /// <returns>What is said instead of starting the game.</returns>
    public CommandLine.Answer? Read(string[] args) => _line.Read(args);
}
