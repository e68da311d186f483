namespace Tarnwick.Desktop;

/// <summary>Where saves live: the user's data folder of the system, unless another one is asked for.</summary>
static class DataFolder
{
    const string Name = "Tarnwick", Player = "player.db", Server = "server.db";

    public static SavesFolder Open(string? asked)
    {
        var folder = new SavesFolder(Path.GetFullPath(asked ?? Path.Combine(Usual(), Name)), Player, Server, "purchases.json");
        if (!folder.IsTaken) MixedUpFiles.PutRight(Path.Combine(folder.Path, Player), Path.Combine(folder.Path, Server));
        return folder;
    }

    // on macOS this is ~/Library/Application Support, on Windows %APPDATA%, elsewhere $XDG_DATA_HOME or ~/.local/share
    static string Usual() => Environment.GetFolderPath(
        OperatingSystem.IsWindows() || OperatingSystem.IsMacOS() ? Environment.SpecialFolder.ApplicationData : Environment.SpecialFolder.LocalApplicationData,
        Environment.SpecialFolderOption.DoNotVerify);
}
