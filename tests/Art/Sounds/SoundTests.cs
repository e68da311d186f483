/*
 * Makes the effects and tracks of GameSounds and measures their length, peak, loudness and ends.
 * Here a recipe makes a single clip, which Side splits into floats for one ear while PeakOf reads
 * its samples directly. Tracks are also joined end to start in thought, by BendAtSeam, to find a
 * click where they loop.
 */
using Tarnwick.Art.Sounds;
using Tarnwick.Engine.Synth;

namespace Tarnwick.Tests.Art.Sounds;

public class SoundTests
{
    /// <summary>-1 dB.</summary>
    const float HighestPeak = .891f;
    /// <summary>
    /// Eight seconds, counted in frames. A track must be at least this long, or the ranges below
    /// throw.
    /// </summary>
    const int Opening = 8 * Clip.Rate;

    static readonly GameSounds Book = new();

    [Fact]
    public void EffectsAreHeardAtOnceEvenlyLoudAndEndInSilence()
    {
        foreach (string path in Book.Effects)
        {
            var recipe = Book.Find(path)!;
            var clip = recipe.Make();
            float[] sound = Side(clip, 0);

            Assert.True(clip.Seconds > .05f && clip.Seconds <= recipe.Seconds, $"{path} lasts {clip.Seconds} s of {recipe.Seconds}");
            Assert.True(sound.Take(Clip.Rate / 50).Max(MathF.Abs) > .001f, $"{path} starts late");
            // PeakOf looks at both channels, though the other checks here use the first one only.
            Assert.True(PeakOf(clip) < HighestPeak, $"{path} is too loud");
            Assert.True(MathF.Abs(sound[^1]) < .001f, $"{path} ends with a click");
            float loudness = Loudness.Loudest(sound, sound);
            Assert.True(loudness is > -27.5f and < -17.5f, $"{path} has a loudness of {loudness}");
        }
    }

    [Fact]
    public void TracksAreEvenlyLoudFromTheirFirstBarsAndLoopWithoutASeam() =>
        Parallel.ForEach(Book.Tracks, new ParallelOptions { MaxDegreeOfParallelism = 4 }, static path =>
        {
            var recipe = Book.Find(path)!;
            var clip = recipe.Make();
            float[] left = Side(clip, 0), right = Side(clip, 1);

            Assert.Equal(recipe.Seconds, clip.Seconds, .01f);
            Assert.True(PeakOf(clip) < HighestPeak, $"{path} is too loud");
            // The opening is compared with the whole, so a slow fade-in would fail even if the
            // mean is right.
            float loudness = Loudness.Mean(left, right), start = Loudness.Mean(left[..Opening], right[..Opening]);
            Assert.True(loudness is > -23.5f and < -19.5f, $"{path} has a loudness of {loudness}");
            Assert.True(MathF.Abs(start - loudness) < 2, $"{path} starts at {start}, but is {loudness} as a whole");
            Assert.True(BendAtSeam(left) < .5f && BendAtSeam(right) < .5f, $"{path} clicks where it starts again");
        });

    [Fact]
    public void PathsThatDifferByCaseOrABlankAreSoundsOfTheirOwn()
    {
        string[] paths = ["Buff 1", "Buff1", "buff3", "BUFF3", "Buff 3", "buff7", "Buff7", "buff8", "Buff 8", "Pop", "pop"];
        var sounds = paths.Select(static path => string.Join(' ', Book.Find("Sounds/SFX/" + path)!.Make().Samples[..2000].ToArray()));
        Assert.Equal(paths.Length, sounds.Distinct().Count());
    }

    /// <summary>How sharply the wave bends from its end to its start, against the sharpest bend in its first seconds.</summary>
    static float BendAtSeam(float[] sound)
    {
        float sharpest = 0;
        for (int i = 2; i < Opening; i++) sharpest = MathF.Max(sharpest, Bend(sound[i - 2], sound[i - 1], sound[i]));
        // Two bends reach across the joint: the last two samples with the first, and the last with
        // the first two. If the opening is silent, the division gives NaN or infinity, and the
        // check for less than .5 fails.
        return MathF.Max(Bend(sound[^2], sound[^1], sound[0]), Bend(sound[^1], sound[0], sound[1])) / sharpest;
    }

    /// <summary>
    /// A straight slope gives 0, as with .1, .2, .3; a lone spike of 0, .5, 0 gives 1. So loud but
    /// smooth waves don't count as clicks.
    /// </summary>
    static float Bend(float first, float second, float third) => MathF.Abs(first - 2 * second + third);

    static float PeakOf(Clip clip)
    {
        int peak = 0;
        // The cast comes first because Math.Abs throws for the short -32768; as an int it becomes
        // 32768, a peak of 1.
        foreach (short sample in clip.Samples) peak = Math.Max(peak, Math.Abs((int)sample));
        return peak / 32768f;
    }

    static float[] Side(Clip clip, int side)
    {
        var sound = new float[clip.Frames];
        // A mono clip has only channel 0, so both sides then read the same samples.
        int channel = Math.Min(side, clip.Channels - 1);
        for (int i = 0; i < sound.Length; i++) sound[i] = clip.Samples[i * clip.Channels + channel] / 32768f;
        return sound;
    }
}
