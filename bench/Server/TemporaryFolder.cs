/*
 * Makes a new folder with a unique name, and deletes it with all its contents on disposal.
 */
namespace Tarnwick.Bench.Server;

sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("tarnwick-bench-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
