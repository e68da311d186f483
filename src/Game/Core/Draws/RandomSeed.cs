using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Tarnwick.Game.Core;

/// <summary>
/// The draws that matter to progress. Player, server and a saved pair of seed and count settle each result, so that
/// starting anew or on another device changes no luck.
/// </summary>
public static class RandomSeed
{
    const int DrawsOfOneSeed = 1000;
    const int LastSeed = 99999;

    /// <summary>What the player's name and server add to each seed.</summary>
    internal static int SeedOfPlayer
    {
        get
        {
            var she = SignedIn.Ins;
            return unchecked(she.iServerNo + GenerateSeedFromUID(she.UID_GS));
        }
    }

    /// <summary>A number from <paramref name="minValue"/> up to and, rarely, including <paramref name="maxValue"/>.</summary>
    public static float RandomSeedValue(DB_PrefInt seedValue, DB_PrefInt seedCount, float minValue, float maxValue)
    {
        var (seed, count) = (seedValue.Value, seedCount.Value);
        float drawn = (float)RunningGame.Current.Get<SeededDraws>().Draw(unchecked(SeedOfPlayer + seed), count);
        Advance(ref seed, ref count);
        seedCount.Value = count;
        if (seed != seedValue.Value) seedValue.Value = seed;
        return (maxValue - minValue) * drawn + minValue;
    }

    /// <summary>One of <paramref name="count"/> places, drawn evenly.</summary>
    public static int RandomIndex(DB_PrefInt seedValue, DB_PrefInt seedCount, int count) =>
        Math.Min((int)RandomSeedValue(seedValue, seedCount, 0, count), count - 1);

    /// <summary>
    /// How many of so many draws, from 0 up to a bound, meet a condition. The generator of the first one gives them all, even
    /// after the pair has moved on to another seed in their middle.
    /// </summary>
    public static int CountDraws(DB_PrefInt seedValue, DB_PrefInt seedCount, int draws, float bound, Predicate<float> counts)
    {
        var (seed, count) = (seedValue.Value, seedCount.Value);
        var generator = new Random(unchecked(SeedOfPlayer + seed));
        for (int i = 0; i < count; i++) generator.NextDouble();
        int counted = 0;
        for (int i = 0; i < draws; i++)
        {
            if (counts(bound * (float)generator.NextDouble())) counted++;
            Advance(ref seed, ref count);
        }
        seedCount.Value = count;
        if (seed != seedValue.Value) seedValue.Value = seed;
        return counted;
    }

    public static int GenerateSeedFromUID(string uid) =>
        BinaryPrimitives.ReadInt32LittleEndian(MD5.HashData(Encoding.UTF8.GetBytes(uid)));

    /// <summary>Moves a pair on by one draw.</summary>
    internal static void Advance(ref int seed, ref int count)
    {
        if (++count <= DrawsOfOneSeed) return;
        count = 0;
        int next = seed + 1;
        seed = next % (LastSeed + 1) == LastSeed ? 0 : next;
    }
}
