namespace Tarnwick.Game.App;

/// <summary>Measures the pictures that are held, and gives pictures and sounds back: at once, or on its timers.</summary>
sealed class ZtManagerMemory : Node
{
    const float SecondsToAllRelease = 3;

    /// <summary>So begin the names of pictures that aren't counted.</summary>
    const string Uncounted = "d_";

    /// <summary>The first measurement comes sooner than the others.</summary>
    float accTimer = 2;
    float accTimerUnloadOne, accTimerAllUnload;

    public event Action? Measured;

    public bool isMemoryCheckerDoing { get; set; }

    /// <summary>One picture is given back again and again.</summary>
    public bool isMemoryReleaseOne { get; set; }
    public string ReleaseTextureName { get; set; } = "NULL";

    /// <summary>All pictures are about to be given back.</summary>
    public bool isMemoryAllRelease { get; set; }

    public float refreshTimer { get; init; } = 5;

    /// <summary>What all pictures took at the last measurement, in thousands of bytes.</summary>
    public long totalMemory { get; private set; }

    static SoundShelf Sounds => SoundManager.instance.Shelf;

    public IEnumerable<Held> Textures => Scene.Pictures.Held.OrderByDescending(static picture => picture.Bytes);
    public static IEnumerable<Held> AudioClips => Sounds.Held.OrderByDescending(static sound => sound.Bytes);

    public void Measure()
    {
        var counted = Scene.Pictures.Held.Where(static picture => !picture.Name.StartsWith(Uncounted, StringComparison.Ordinal));
        totalMemory = counted.Sum(static picture => picture.Bytes / 1000);
        Measured?.Invoke();
    }

    public void unloadTexture(string name) => Scene.Pictures.Free(name);

    public void unloadAll() => Scene.Pictures.Forget("");

    public static void unloadAudioClip(string name) => Sounds.Free(name);

    protected override void OnFrame()
    {
        if (isMemoryCheckerDoing && IsOver(ref accTimer, refreshTimer)) Measure();
        if (isMemoryReleaseOne && IsOver(ref accTimerUnloadOne, refreshTimer)) unloadTexture(ReleaseTextureName);
        if (!isMemoryAllRelease || !IsOver(ref accTimerAllUnload, SecondsToAllRelease)) return;
        isMemoryAllRelease = false;
        unloadAll();
    }

    bool IsOver(ref float timer, float seconds)
    {
        timer += Scene.Clock.Delta;
        if (timer <= seconds) return false;
        timer = 0;
        return true;
    }
}
