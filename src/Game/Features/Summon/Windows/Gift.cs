using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>How the rewards of a summon show.</summary>
static class Gift
{
    const string Heroine = "characterUR";

    public static IReadOnlyList<ItemEarnDataContainer> AllOf(RewardRow row) => [.. row.Reward.Select(Known)];

    /// <summary>The best of them, which stands for all.</summary>
    public static RewardLook LookOf(RewardRow row) => RewardLook.Of(Known(row.Reward[0]));

    /// <summary>While nobody has been chosen, it is some heroine.</summary>
    static ItemEarnDataContainer Known(ItemEarnDataContainer reward) => reward is { item: Heroine, characterIndex: < 0 }
        ? new GoodsAmount(GoodsType.URCharacter, reward.itemCount).AsReward
        : reward;
}
