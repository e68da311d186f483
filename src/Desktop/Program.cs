using Tarnwick.Desktop;
using Tarnwick.Game;

var arguments = new Arguments(args);
string? folder = DataFolder.Open(arguments.DataFolder);
try
{
    GameWindow.Start();
    using var game = new TarnwickGame(new GameOptions { DataFolder = folder, Server = arguments.Server });
    game.Scene.Failed = game.Log.Error;
    using var window = new GameWindow(game.Scene, "Tarnwick", Path.Combine(folder ?? Path.GetTempPath(), "window.json"), arguments.WithoutGpu);
    using var sound = new SoundDevice(game.Mixer);
    game.Log.Write($"Drawing with the {window.Renderer}.");
    Check.Attach(window, game.Scene, arguments);
    window.Run();
    return 0;
}
catch (NoDisplayException e)
{
    Console.Error.WriteLine($"Tarnwick needs a screen to open its window on: {e.Message}");
    return 1;
}
