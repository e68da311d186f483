namespace Tarnwick.Game.Features.Fishing;

/// <summary>
/// One throw of the line. All that it costs and brings is decided and saved at once; what the player sees afterwards only
/// shows it.
/// </summary>
/// <param name="Water">Where it fell.</param>
/// <param name="Fish">Nothing if it got away.</param>
/// <param name="Pace">1, or less where the boost shortens it.</param>
/// <param name="RodHasGrown">The catch brought the rod a level.</param>
public sealed record Cast(Water Water, Fish? Fish, float Pace, bool RodHasGrown)
{
    const float SecondsOfMiss = 6, QuickPace = .5f;

    /// <summary>Four of the water, and the one that bites everywhere.</summary>
    const int KindsOfRarity = 5;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>How long the fish fights.</summary>
    public float Seconds => Pace * (Fish?.Rarity.Seconds ?? SecondsOfMiss);

    public static bool IsQuick => Player.fishBoostPackBuyCnt.Value != 0;

    /// <summary>What is missing for a cast with this bait, a term.</summary>
    public static string? Lacks(Bait bait) => FishingEnergy.Now < 1 ? "Fishing/NoEnergy" : bait.IsThere ? null : "Fishing/NoBait";

    /// <summary>Nothing happens where something is missing.</summary>
    public static Cast? Throw(Water water, Bait bait)
    {
        if (Lacks(bait) != null) return null;
        Cast? cast = null;
        DB_Pref.SaveTogether(() =>
        {
            Player.fishDay.Value--;
            bait.Use();
            cast = Draw(water, bait);
        });
        return cast;
    }

    /// <summary>All three are drawn every time, so that a miss moves the sequences on too.</summary>
    static Cast Draw(Water water, Bait bait)
    {
        float[] weights = bait.Weights();
        float pace = IsQuick ? QuickPace : 1;
        float luck = RandomSeed.RandomSeedValue(Player.fishingMissSeedValue, Player.fishingMissSeedCount, 0, 1);
        float rank = RandomSeed.RandomSeedValue(Player.fishingRaritySeedValue, Player.fishingRaritySeedCount, 0, weights.Aggregate(static (sum, weight) => sum + weight));
        int kind = RandomSeed.RandomIndex(Player.fishingNumSeedValue, Player.fishingNumSeedCount, KindsOfRarity);
        if (luck < bait.MissChance) return new(water, null, pace, false);
        var rarity = RarityOf(rank, weights);
        var fish = kind == KindsOfRarity - 1 ? Water.All[0].Fish[rarity.Number] : water.Fish[rarity.Number * (KindsOfRarity - 1) + kind];
        fish.SavedCopies.Amount++;
        return new(water, fish, pace, Rod.Learn(rarity.Experience));
    }

    static FishRarity RarityOf(float drawn, float[] weights)
    {
        float sum = 0;
        for (int i = 0; i < weights.Length; i++)
            if (drawn < (sum += weights[i])) return FishRarity.All[i];
        return FishRarity.All[0];
    }
}
