using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Forge;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>A better anvil, material that has gathered, and what the forge's extras hold.</summary>
static class ForgeBadges
{
    /// <summary>Items made; a milestone with several rewards has several rows.</summary>
    static readonly int[] Milestones = [.. GameTable.Open("forge-accumulation.csv").Rows
        .DistinctBy(static row => row.Int("index")).Select(static row => row.Int("goal"))];

    public static IEnumerable<RedDotCondition> All => [new("Forge/Anvil", static () => Forced(Anvil.CanRise), OnEquipdustChanged)];

    /// <summary>Every kill brings goods, so it is looked at often enough.</summary>
    public static IEnumerable<RedDotCondition> Material => [new("Material", static () => Lit(MaterialRecovery.IsFull), OnGoodsChanged)];

    public static IEnumerable<RedDotCondition> Shop =>
        [new("Forge/Extras/Shop", static () => Forced(Saved.forgeFreeBuyCnt.Value == 0 && Open("Forge/Shop")), OnGoodsChanged)];

    public static IEnumerable<RedDotCondition> Rewards => Each(0, Milestones.Length - 1, static row => new($"Forge/Extras/Milestones/{row}",
        () => Forced(Saved.forgeAccRwdCnt.Value == row && Saved.allCreateCount.Value >= Milestones[row]), OnForgeEventChanged));
}
