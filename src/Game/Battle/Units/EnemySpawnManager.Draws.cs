/*
 * Makes the seeded draws of the exploration's reward: one percent draw from the player's stored
 * seed value and count is matched against fixed grade bounds or a summon level's rates.
 */
namespace Tarnwick.Game.Battle;

// Draws of the exploration's reward.
public sealed partial class EnemySpawnManager
{
    const int LastRow = 9, Ranks = 5;

    public int GetRandomGrade() => DrawPercent() switch
    {
        < 40 => 0,
        < 70 => 1,
        < 90 => 2,
        _ => 3,
    };

    public int GetRandomRankBySummonLevel(int level)
    {
        float drawn = DrawPercent(), sum = 0;
        float[] rates = ShopManager.instance.gachaRate[Math.Min(level, LastRow)];
        for (int rank = 0; rank < Ranks; rank++)
        {
            sum += rates[rank];
            if (drawn < sum) return rank;
        }
        // Reached when the draw is not below the sum of the five rates.
        return 0;
    }

    static float DrawPercent()
    {
        var player = DB_PlayerGameData.Ins;
        return RandomSeed.RandomSeedValue(player.exploreSeedValue, player.exploreSeedCount, 0, 100.01f);
    }
}
