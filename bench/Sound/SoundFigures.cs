using System.Diagnostics;
using Tarnwick.Art.Sounds;

namespace Tarnwick.Bench;

/// <summary>What sounds cost. They are made on other threads, and mixed on the device's own.</summary>
static class SoundFigures
{
    static readonly GameSounds Book = new();

    public static readonly Figure[] All =
    [
        new("all effects made", "ms", 150, 400, static () => Time(static () => MakeAll(Book.Effects))),
        new("the longest track made", "ms", 700, 1000, static () => Time(static () => Book.Find(Book.Tracks.MaxBy(static path => Book.Find(path)!.Seconds)!)!.Make())),
        new("a second of 24 sounds mixed", "ms", 5, 10, MixedSecond),
    ];

    static void MakeAll(IEnumerable<string> paths)
    {
        foreach (string path in paths) new SoundSource(Book.Find(path)!).PrepareHere();
    }

    static double MixedSecond()
    {
        var mixer = new Mixer();
        foreach (string path in Book.Effects.Take(24))
        {
            var source = new SoundSource(Book.Find(path)!);
            source.PrepareHere();
            mixer.Play(source, loops: true);
        }
        float[] frames = new float[2 * Clip.Rate / 100];
        return Time(() =>
        {
            for (int i = 0; i < 100; i++) mixer.Fill(frames);
        }, rounds: 40);
    }

    /// <summary>In a game that has run for a moment. The calmest round counts: what else the machine does isn't ours.</summary>
    static double Time(Action act, int rounds = 4)
    {
        double best = double.MaxValue;
        for (int i = 0; i <= rounds; i++)
        {
            var watch = Stopwatch.StartNew();
            act();
            if (i > 0) best = Math.Min(best, watch.Elapsed.TotalMilliseconds);
        }
        return best;
    }
}
