using SDL;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using static SDL.SDL3;

namespace Tarnwick.Desktop;

/// <summary>
/// What the game can't start with or go on from is logged, the player's progress is saved, and the system's own message
/// box tells her: the game may not be able to draw one.
/// </summary>
/// <param name="isSilent">Nobody is there to close the box.</param>
sealed unsafe class GuardedRun(bool isSilent)
{
    const int Failed = 3;

    readonly int _thread = Environment.CurrentManagedThreadId;
    TarnwickGame? _game;
    bool _areSaid;

    /// <summary>Plays until the window closes.</summary>
    /// <returns>What the program ends with.</returns>
    public int Play(Func<TarnwickGame> make, Func<TarnwickGame, int> play)
    {
        AppDomain.CurrentDomain.UnhandledException += TakeFromOtherThread;
        try
        {
            using var game = _game = make();
            int outcome = play(game);
            return _areSaid ? Failed : outcome;
        }
        // said in the filter, while window, saves and server are still there
        catch (Exception failure) when (failure is not NoDisplayException && Say(failure))
        {
            return Failed;
        }
        finally
        {
            AppDomain.CurrentDomain.UnhandledException -= TakeFromOtherThread;
        }
    }

    /// <summary>Where not even the game could be made, nobody has the words in her language.</summary>
    public static int SayWithoutGame(Exception failure, bool isSilent)
    {
        Console.Error.WriteLine(failure);
        if (!isSilent) Show(Arguments.Program, "Tarnwick can't start: a part of it is missing or damaged. Please install it again.");
        return Failed;
    }

    /// <summary>The system ends the program when this returns, so it waits until the game has closed.</summary>
    void TakeFromOtherThread(object sender, UnhandledExceptionEventArgs failure)
    {
        if (_game is not { } game || Environment.CurrentManagedThreadId == _thread) return;
        game.Scene.Post(() =>
        {
            Say((Exception)failure.ExceptionObject);
            QuitApplication.Quit();
        });
        Thread.CurrentThread.IsBackground = true;
        Thread.Sleep(Timeout.Infinite);
    }

    bool Say(Exception failure)
    {
        _areSaid = true;
        GameLog.Current.Error(failure);
        string words = WordsFor(failure);
        Console.Error.WriteLine(words);
        if (!isSilent) Show(TD.APP_NAME, words);
        return true;
    }

    static void Show(string title, string words)
    {
        if (SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, words, null)) return;
        // under Wayland the box is another program's, which may be missing; X11 needs none
        SDL_SetHintWithPriority("SDL_VIDEO_DRIVER", "x11", SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, words, null);
    }

    static string WordsFor(Exception failure)
    {
        if (failure is NoTypefaceException) return TD.Text("Failure/NoFont");
        string words = TD.Text("Failure/Closes") + "\n" + TD.Text(DB_Pref.Store.Flush() ? "Failure/Saved" : "Failure/NotSaved");
        return GameLog.Current.Place is { } place ? words + "\n\n" + RunningGame.Current.Get<Scene>().Terms.Format("Failure/Log", place) : words;
    }
}
