using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Forge;

/// <summary>A better anvil, material that has gathered, and what the forge's extras hold.</summary>
static class ForgeBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Forge/Anvil", static () => Forced(Anvil.CanRise), Saved.equipDust),
        // every kill brings goods, so it is looked at often enough
        new("Material", static () => Lit(MaterialRecovery.IsFull), OnGoodsChanged),
        .. Each(0, Milestones.Rewards.Rows.Count - 1, static row => new($"Forge/Extras/Milestones/{row}",
            () => Forced(Milestones.Rewards.Claimed == row && Milestones.Rewards.Waiting > 0), Milestones.Changes)),
        new("Forge/Extras/Shop", static () => Forced(Saved.forgeFreeBuyCnt.Value == 0 && Open("Forge/Shop")), Saved.forgeFreeBuyCnt),
    ];
}
