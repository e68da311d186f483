using SDL;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;

namespace Tarnwick.Desktop;

/// <summary>
/// What the game can't go on from is logged, the player's progress is saved, and the system's own message box tells her:
/// the game may not be able to draw one.
/// </summary>
/// <param name="isSilent">Nobody is there to close the box.</param>
sealed unsafe class GuardedRun(TarnwickGame game, GameWindow window, bool isSilent)
{
    readonly int _thread = Environment.CurrentManagedThreadId;
    bool _areSaid;

    /// <summary>Plays until the window closes; false when a failure has ended the game.</summary>
    public bool Play()
    {
        AppDomain.CurrentDomain.UnhandledException += TakeFromOtherThread;
        try
        {
            window.Run();
            return !_areSaid;
        }
        catch (Exception failure)
        {
            Say(failure);
            return false;
        }
        finally
        {
            AppDomain.CurrentDomain.UnhandledException -= TakeFromOtherThread;
        }
    }

    /// <summary>The system ends the program when this returns, so it waits until the game has closed.</summary>
    void TakeFromOtherThread(object sender, UnhandledExceptionEventArgs failure)
    {
        if (Environment.CurrentManagedThreadId == _thread) return;
        game.Scene.Post(() =>
        {
            Say((Exception)failure.ExceptionObject);
            window.Closes = true;
        });
        Thread.CurrentThread.IsBackground = true;
        Thread.Sleep(Timeout.Infinite);
    }

    void Say(Exception failure)
    {
        _areSaid = true;
        game.Log.Error(failure);
        string words = TD.Text("Failure/Closes") + "\n" + TD.Text(DB_Pref.Store.Flush() ? "Failure/Saved" : "Failure/NotSaved");
        if (game.Log.Place is { } place) words += "\n\n" + game.Scene.Terms.Format("Failure/Log", place);
        Console.Error.WriteLine(words);
        if (!isSilent) SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, TD.APP_NAME, words, null);
    }
}
