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

    /// <summary>A number from <paramref name="minValue"/> up to and, rarely, including <paramref name="maxValue"/>.</summary>
    public static float RandomSeedValue(DB_PrefInt seedValue, DB_PrefInt seedCount, float minValue, float maxValue)
    {
        var she = SignedIn.Ins;
        int seed = unchecked(she.iServerNo + GenerateSeedFromUID(she.UID_GS) + seedValue.Value);
        float drawn = (float)RunningGame.Current.Get<SeededDraws>().Draw(seed, seedCount.Value);
        Advance(seedValue, seedCount);
        return (maxValue - minValue) * drawn + minValue;
    }

    /// <summary>One of <paramref name="count"/> places, drawn evenly.</summary>
    public static int RandomIndex(DB_PrefInt seedValue, DB_PrefInt seedCount, int count) =>
        Math.Min((int)RandomSeedValue(seedValue, seedCount, 0, count), count - 1);

    public static int GenerateSeedFromUID(string uid) =>
        BinaryPrimitives.ReadInt32LittleEndian(MD5.HashData(Encoding.UTF8.GetBytes(uid)));

    static void Advance(DB_PrefInt seedValue, DB_PrefInt seedCount)
    {
        seedCount.Value++;
        if (seedCount.Value <= DrawsOfOneSeed) return;
        seedCount.Value = 0;
        int next = seedValue.Value + 1;
        seedValue.Value = next % (LastSeed + 1) == LastSeed ? 0 : next;
    }
}
