using System.Runtime;
using System.Runtime.InteropServices;

namespace Tarnwick.Desktop;

/// <summary>
/// Gives back to the system what the game still holds without need: the room that a new track was made in, what pictures
/// of another size took, and those of closed windows once she looks elsewhere.
/// </summary>
sealed partial class Thrift : IDisposable
{
    /// <summary>All else stands still for a moment. Behind other windows nobody sees it; while she looks on, only much is worth it.</summary>
    const long WorthPausing = 40 << 20, WorthDisturbing = 120 << 20;

    static readonly TimeSpan LooksEvery = TimeSpan.FromSeconds(10), GlanceAside = TimeSpan.FromSeconds(30);

    readonly Scene _scene;
    readonly SoundDevice _sound;
    readonly Timer _watch;
    volatile bool _isDue, _isWatched, _hasLeft;
    long _kept;

    public Thrift(Scene scene, SoundDevice sound)
    {
        (_scene, _sound) = (scene, sound);
        _watch = new(_ => Look(), null, LooksEvery, LooksEvery);
        scene.Tidied += AwaitNewPictures;
    }

    /// <summary>With its holes, and with what has been left since somebody last looked for it.</summary>
    static long Held => Math.Max(GC.GetGCMemoryInfo(GCKind.Any).TotalCommittedBytes, GC.GetTotalMemory(forceFullCollection: false));

    /// <summary>Who only glances at something else finds all windows as they were.</summary>
    public void TakeFocus(bool on)
    {
        (_isWatched, _hasLeft) = (on, !on);
        if (!on) _watch.Change(GlanceAside, LooksEvery);
    }

    public void Dispose() => _watch.Dispose();

    /// <summary>Those of the new size are painted first.</summary>
    void AwaitNewPictures()
    {
        _isDue = true;
        _watch.Change(LooksEvery, LooksEvery);
    }

    void Look()
    {
        if (_hasLeft)
        {
            _hasLeft = false;
            _scene.Post(_scene.Tidy);
            return;
        }
        if (!_isDue && Held - _kept < (_isWatched ? WorthDisturbing : WorthPausing)) return;
        _isDue = false;
        // Skia keeps letters and copies of all sizes that have passed
        SKGraphics.PurgeResourceCache();
        SKGraphics.PurgeFontCache();
        _sound.PlayAhead();
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // pictures that nobody disposed of, since they were still on their way
        GC.WaitForPendingFinalizers();
        Trim();
        _kept = Held;
    }

    static void Trim()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = malloc_trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // another C library
        }
    }

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint kept);
}
