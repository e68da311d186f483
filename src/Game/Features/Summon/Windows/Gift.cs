using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>How the reward of a summon shows.</summary>
static class Gift
{
    const string Heroine = "characterUR";

    /// <summary>While nobody has been chosen, it is some heroine.</summary>
    public static ItemEarnDataContainer Of(RewardRow row) => row.Reward[0] is { item: Heroine, characterIndex: < 0 } unknown
        ? new GoodsAmount(GoodsType.URCharacter, unknown.itemCount).AsReward
        : row.Reward[0];

    public static RewardLook LookOf(RewardRow row) => RewardLook.Of(Of(row));
}
