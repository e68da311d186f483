/*
 * Makes the game's sound effects and measures them as samples from -1 to 1. An effect can have
 * several takes, each a list of clips whose first is examined here. Side turns such a clip into
 * the floats that the checks for level, start and end work on. The tests share one GameSounds.
 */
using Tarnwick.Engine.Synth;

namespace Tarnwick.Art.Sounds;

public class EffectTests
{
    /// <summary>-1 dB.</summary>
    const float HighestPeak = .891f;

    static readonly GameSounds Book = new();

    [Fact]
    public void Effects_are_heard_at_once_evenly_loud_and_end_in_silence()
    {
        foreach (string path in Book.Effects)
        {
            var recipe = Book.Find(path)!;
            // MakeRun is optional; without it only the takes of Make are checked.
            Clip[] takes = [.. recipe.Make().Concat(recipe.MakeRun?.Invoke() ?? []).Select(static take => take[0])];
            foreach (var clip in takes)
            {
                float[] sound = Side(clip);
                Assert.True(clip.Seconds > .04f && clip.Seconds <= recipe.Seconds, $"{path} lasts {clip.Seconds} s of {recipe.Seconds}");
                // Clip.Rate / 50 frames are the first 20 ms. Only the first take has to be heard
                // that early.
                Assert.True(clip != takes[0] || sound.Take(Clip.Rate / 50).Max(MathF.Abs) > .001f, $"{path} starts late");
                Assert.True(sound.Max(MathF.Abs) < HighestPeak, $"{path} is too loud");
                Assert.True(MathF.Abs(sound[^1]) < .001f, $"{path} ends with a click");
                // The one side stands for both left and right.
                float loudness = Loudness.Loudest(sound, sound);
                Assert.True(loudness is > -29.5f and < -13.5f, $"{path} has a loudness of {loudness}");
            }
        }
    }

    [Theory]
    [InlineData("hit", 4, .15)]
    [InlineData("Magic_hit", 4, .15)]
    [InlineData("Gun_hit", 4, .15)]
    [InlineData("Buff 3", 4, .3)]
    [InlineData("buff7", 4, .3)]
    [InlineData("Pet_SFX", 4, .25)]
    [InlineData("Forging", 3, .4)]
    [InlineData("New_charge", 2, .4)]
    [InlineData("guard", 3, .4)]
    [InlineData("Fishing_get", 3, .4)]
    [InlineData("Fishing_catch", 4, .4)]
    [InlineData("Skill_Char", 3, .4)]
    [InlineData("Skill_Supporter", 3, .4)]
    public void What_comes_often_is_short_and_never_the_same_twice_in_turn(string name, int takes, double mostSeconds)
    {
        var made = Book.Find("Sounds/SFX/" + name)!.Make();
        // Silence at the start is skipped, so takes that differ only in their delay count as the
        // same. The next 1500 samples decide.
        Assert.Equal(takes, made.Select(static take => string.Join(' ', take[0].Samples.ToArray().SkipWhile(static sample => sample == 0).Take(1500))).Distinct().Count());
        Assert.All(made, take => Assert.InRange(take[0].Seconds, 0, mostSeconds));
    }

    [Fact]
    public void Paths_that_differ_by_case_or_a_blank_are_sounds_of_their_own()
    {
        string[] paths = ["Buff 1", "Buff1", "buff3", "BUFF3", "Buff 3", "buff7", "Buff7", "buff8", "Buff 8", "Pop", "pop"];
        // The range needs at least 2000 samples in each of these clips and throws if there are
        // fewer.
        var sounds = paths.Select(static path => string.Join(' ', Book.Find("Sounds/SFX/" + path)!.Make()[0][0].Samples[..2000].ToArray()));
        Assert.Equal(paths.Length, sounds.Distinct().Count());
    }

    static float[] Side(Clip clip)
    {
        float[] sound = new float[clip.Frames];
        // Samples of the channels alternate, so frame 3 of a stereo clip is read from sample 6;
        // the second channel is left out.
        for (int i = 0; i < sound.Length; i++) sound[i] = clip.Samples[i * clip.Channels] / 32768f;
        return sound;
    }
}
