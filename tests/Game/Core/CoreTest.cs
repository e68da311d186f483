namespace Tarnwick.Game.Core;

/// <summary>A running game with its services and nothing else.</summary>
public abstract class CoreTest : IDisposable
{
    RunningGame _game = null!;

    protected CoreTest() => StartGame(new PreferenceStore());

    protected static DB_PlayerGameData Data => DB_PlayerGameData.Ins;
    protected static PreferenceStore Store => DB_Pref.Store;

    public void Dispose()
    {
        _game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Ends the running game and starts the next one on what it had stored.</summary>
    protected void Restart()
    {
        var stored = Store;
        StartGame(stored);
    }

    protected static void SignIn(int region, string user)
    {
        SignedIn.Ins.iServerRegion = region;
        SignedIn.Ins.UID_GS = user;
    }

    void StartGame(PreferenceStore store)
    {
        _game = new RunningGame();
        _game.Bind();
        _game.Put(store);
        SignIn(1, "abc");
    }
}
