namespace Tarnwick.Game.Core;

/// <summary>Something the player has received, by its reward key.</summary>
/// <param name="characterIndex">Which heroine, ring, weapon or skill it is; -1 when the key tells all.</param>
public sealed record ItemEarnDataContainer(string item, double itemCount, int characterIndex = -1)
{
    /// <summary>Each thing once, with all that there is of it, in the order in which they came.</summary>
    public static IEnumerable<ItemEarnDataContainer> Sum(IEnumerable<ItemEarnDataContainer> rewards) => rewards
        .Select(static reward => GoodsAmount.Of(reward)?.AsReward ?? reward)
        .GroupBy(static reward => (reward.item, reward.characterIndex))
        .Select(static same => same.First() with { itemCount = same.Sum(static reward => reward.itemCount) });
}
