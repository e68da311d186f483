namespace Tarnwick.Tests;

/// <summary>The folder of a game that is played, and after each of its saves a copy of what a kill at that moment would leave.</summary>
sealed class KeptSaves : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("tarnwick-saves-").FullName;

    public int Count { get; private set; }

    public string Played => Folder("played");

    public string this[int save] => Folder($"{save}");

    public void Dispose() => Directory.Delete(_home, recursive: true);

    /// <summary>What was done so far is the first thing they hold.</summary>
    public void Begin()
    {
        // every single write is saved if nothing holds them together
        ZtGameSetting.Ins.i_pref_save_interval_count = 0;
        var store = DB_Pref.Store;
        store.Save();
        store.Flush();
        store.Delays = save =>
        {
            save();
            store.Flush();
            Copy(Played, Folder($"{Count++}"));
        };
    }

    /// <summary>What a kill of the game that plays in the first folder would leave, into the second one.</summary>
    public static void Copy(string played, string left)
    {
        Directory.CreateDirectory(left);
        foreach (string file in Directory.EnumerateFiles(played, "player.db*"))
            if (!file.EndsWith("-shm", StringComparison.Ordinal)) File.Copy(file, Path.Combine(left, Path.GetFileName(file)), overwrite: true);
    }

    /// <summary>Nothing is saved any more.</summary>
    public static void End() => DB_Pref.Store.Delays = static _ => { };

    string Folder(string name) => Path.Combine(_home, name);
}
