using System.Diagnostics;
using Tarnwick.Desktop;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;

var arguments = new Arguments(args);
Machine.ShareMemory();
string? folder = DataFolder.Open(arguments.DataFolder);
try
{
    GameWindow.Start();
    using var game = new TarnwickGame(new GameOptions
    {
        DataFolder = folder, Server = arguments.Server, PlaysByItself = arguments.PlaysByItself, DeviceLanguage = DeviceLanguage.Read(),
    });
    game.Scene.Failed = game.Log.Error;
    game.Load<Node>(arguments.Gallery ? new GalleryScene() : arguments.PlaysByItself ? new GuestEntry() : new StartScene());
    using var window = new GameWindow(game.Scene, "Tarnwick", Path.Combine(folder ?? Path.GetTempPath(), "window.json"), arguments.WithoutGpu);
    game.Quits += () => window.Closes = true;
    using var connection = new Connection(game, window, arguments);
    using var sound = new SoundDevice(game.Mixer);
    using var signal = Machine.CloseOnSignal(game.Scene, ZtServerAction.Ins.Close);
    game.Log.Write($"Drawing with the {window.Renderer}.");
    window.FirstDrawn += () => game.Log.Write($"First frame {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms after the start.");
    var check = arguments.Seconds is { } seconds ? new Check(window, game.Scene, seconds, arguments.Picture) : null;
    window.Run();
    return check is null ? 0 : Judge(check.Complaint ?? (game.Log.Errors > 0 ? "The game's log holds errors." : null));
}
catch (NoDisplayException e)
{
    Console.Error.WriteLine($"Tarnwick needs a screen to open its window on: {e.Message}");
    return 1;
}

static int Judge(string? complaint)
{
    if (complaint is null) return 0;
    Console.Error.WriteLine(complaint);
    return 2;
}
