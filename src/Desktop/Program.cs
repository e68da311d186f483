using System.Diagnostics;
using Tarnwick.Desktop;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;

var sinceStart = Stopwatch.StartNew();
var arguments = new Arguments();
if (arguments.Read(args) is { } answer)
{
    Machine.JoinConsole();
    return answer.Say();
}
Machine.ShareMemory();
bool isSilent = arguments.Seconds != null;
try
{
    using var saves = DataFolder.Open(arguments.DataFolder);
    GameWindow.Start(Arguments.Program, OS_Support.GetGameVersion());
    return new GuardedRun(isSilent).Play(() => MakeGame(saves), game => Play(game, saves));
}
catch (NoDisplayException e)
{
    Console.Error.WriteLine($"Tarnwick needs a screen to open its window on: {e.Message}");
    return 1;
}
catch (Exception failure)
{
    return GuardedRun.SayWithoutGame(failure, isSilent);
}

TarnwickGame MakeGame(SavesFolder saves) => new(new GameOptions
{
    DataFolder = saves.IsTaken ? null : saves.Path, Server = arguments.Server, PlaysByItself = arguments.PlaysByItself, DeviceLanguage = DeviceLanguage.Read(),
});

int Play(TarnwickGame game, SavesFolder saves)
{
    game.Scene.Failed = game.Log.Error;
    game.Load<Node>(saves.TakenBy is { } taker ? new TakenSaves(taker, saves.Path)
        : arguments.Gallery ? new GalleryScene()
        : arguments.PlaysByItself ? new GuestEntry()
        : new StartScene());
    using var window = new GameWindow(game.Scene, Arguments.Program, saves.IsTaken ? null : Path.Combine(saves.Path, "window.json"), arguments.WithoutGpu)
    {
        StaysBehind = arguments.StaysBehind,
    };
    game.Quits += () => window.Closes = true;
    game.SceneChanged += window.HoldPicture;
    using var connection = saves.IsTaken ? null : new Connection(game, window, arguments);
    using var sound = new SoundDevice(game.Mixer);
    using var thrift = new Thrift(game.Scene, sound);
    window.FocusChanged += thrift.TakeFocus;
    using var signals = new EndSignals(game.Scene, ZtServerAction.Ins.Close);
    game.Log.Write($"Drawing with the {window.Renderer}.");
    window.FirstDrawn += () => game.Log.Write($"First frame {sinceStart.Elapsed.TotalMilliseconds:0} ms after the start.");
    window.FirstDrawn += () => window.ShowIcon(GameIcon.Paint);
    var check = arguments.Seconds is { } seconds ? new Check(window, game.Scene, seconds, arguments.Picture) : null;
    window.Run();
    return check is null ? 0 : Judge(check.Complaint ?? (game.Log.Errors > 0 ? "The game's log holds errors." : null));
}

static int Judge(string? complaint)
{
    if (complaint is null) return 0;
    Console.Error.WriteLine(complaint);
    return 2;
}
