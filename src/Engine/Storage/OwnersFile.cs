namespace Tarnwick.Engine;

/// <summary>Files that only the player herself may read.</summary>
public static class OwnersFile
{
    const UnixFileMode Owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>Makes the file, or takes an older one from others. SQLite gives its journal the same rights.</summary>
    public static void Prepare(string path)
    {
        if (OperatingSystem.IsWindows()) return;
        var ofOwner = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = Owner };
        if (!File.Exists(path)) new FileStream(path, ofOwner).Dispose();
        else if (File.GetUnixFileMode(path) != Owner) File.SetUnixFileMode(path, Owner);
    }
}
