using Tarnwick.Game.Features.Forge;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>A better anvil, material that has gathered, and what the forge's extras hold.</summary>
static class ForgeBadges
{
    public static IEnumerable<RedDotCondition> All => [new("Forge/Anvil", static () => Forced(Anvil.CanRise), Saved.equipDust)];

    /// <summary>Every kill brings goods, so it is looked at often enough.</summary>
    public static IEnumerable<RedDotCondition> Material => [new("Material", static () => Lit(MaterialRecovery.IsFull), OnGoodsChanged)];

    public static IEnumerable<RedDotCondition> Shop =>
        [new("Forge/Extras/Shop", static () => Forced(Saved.forgeFreeBuyCnt.Value == 0 && Open("Forge/Shop")), Saved.forgeFreeBuyCnt)];

    public static IEnumerable<RedDotCondition> Rewards => Each(0, Milestones.Rewards.Rows.Count - 1, static row => new($"Forge/Extras/Milestones/{row}",
        () => Forced(Milestones.Rewards.Claimed == row && Milestones.Rewards.Waiting > 0), Milestones.Changes));
}
