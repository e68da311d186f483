using System.Net;
using SDL;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

namespace Tarnwick.Desktop;

/// <summary>
/// Joins a game with its server: one that lives inside the game, with keys made for this run, or one elsewhere. The
/// server starts beside the window, which doesn't wait for it.
/// </summary>
sealed class Connection : IDisposable
{
    readonly CancellationTokenSource _ends = new();
    readonly Task _home = Task.CompletedTask;

    public Connection(TarnwickGame game, GameWindow window, Arguments arguments)
    {
        var line = RunningGame.Current.Put(new HttpLine(game.Scene));
        void Connect(ServerConnection server) => game.Scene.Post(() => ZtServerAction.Ins.Connect(server, line));
        if (arguments.Server is { } address) Connect(new() { BaseAddress = address.TrimEnd('/') + "/", Keys = Keys(arguments) });
        else _home = Task.Factory.StartNew(() => Host(game, Connect), TaskCreationOptions.LongRunning);

        window.CloseAsked += ZtServerAction.Ins.Close;
        window.FocusChanged += ZtServerAction.Ins.OnApplicationFocus;
        window.FocusChanged += OS_Support.Ins.OnApplicationFocus;
        OS_Support.Ins.AddressOpened += static address => SDL3.SDL_OpenURL(address.AbsoluteUri);
        ZtMobileNotification.Ins.Shown += DesktopNotifier.Show;
    }

    public void Dispose()
    {
        _ends.Cancel();
        _home.Wait();
    }

    void Host(TarnwickGame game, Action<ServerConnection> ready)
    {
        try
        {
            var keys = ConnectionKeys.Fresh();
            var options = game.Options.DataFolder is { } folder ? ServerOptions.In(folder, keys, game.Log.Write) : new() { Keys = keys, Log = game.Log.Write };
            using var server = new GameServer(options with { IsForOnePlayer = true, Damaged = () => game.Scene.Post(TellOfDamage) });
            using var door = new HttpDoor(server, IPAddress.Loopback, 0, keys);
            game.Log.Write("The game's server is ready.");
            ready(door.Connection);
            _ends.Token.WaitHandle.WaitOne();
        }
        catch (Exception error)
        {
            game.Log.Error(error);
            game.Scene.Post(static () => UI_PopUp.MakePopUp_OK_Uppest(TD.SERVER, TD.MESSAGE_HOST_ERROR, ZtServerAction.Ins.Quit));
        }
    }

    static void TellOfDamage()
    {
        bool isSafeHere = SavedOwner.Find() != null && !DB_Pref.Store.HasGaps;
        UI_PopUp.MakePopUp_ERROR(TD.Text("Storage/Title"), TD.Text(isSafeHere ? "Storage/ServerDamaged" : "Storage/BothDamaged"));
    }

    static ConnectionKeys Keys(Arguments arguments) =>
        arguments.ServerKeys is { } file ? ConnectionKeys.Read(file) : new ConnectionKeys();
}
