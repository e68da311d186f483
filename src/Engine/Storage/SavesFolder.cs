namespace Tarnwick.Engine;

/// <summary>
/// The folder where one game keeps everything. Whoever opens it first has it alone; the system gives it free when that
/// game ends, in whatever way.
/// </summary>
public sealed class SavesFolder : IDisposable
{
    const string LockFile = "in-use";

    /// <summary>How Linux, macOS and Windows say that somebody else has the file.</summary>
    static readonly int[] HeldByAnother = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream? _lock;

    public SavesFolder(string path)
    {
        Path = path;
        try
        {
            Directory.CreateDirectory(path);
            string file = System.IO.Path.Combine(path, LockFile);
            OwnersFile.Prepare(file);
            _lock = new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            // nothing can be written here, so two games do each other no harm
        }
        catch (IOException refused)
        {
            IsTaken = HeldByAnother.Contains(refused.HResult);
        }
    }

    public string Path { get; }

    /// <summary>Another game runs on it: not one file of it may be touched.</summary>
    public bool IsTaken { get; }

    public void Dispose() => _lock?.Dispose();
}
