using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>A better anvil, and the rewards for all that was made on it.</summary>
static class ForgeBadges
{
    /// <summary>Dust for the level after each; the last one has none.</summary>
    static readonly int[] Dust = GameTable.Open("forge-anvil-levels.csv").Read(static row => row.Int("dustToNext", int.MaxValue));

    /// <summary>Items made; a milestone with several rewards has several rows.</summary>
    static readonly int[] Milestones = [.. GameTable.Open("forge-accumulation.csv").Rows
        .DistinctBy(static row => row.Int("index")).Select(static row => row.Int("goal"))];

    public static IEnumerable<RedDotCondition> All =>
    [
        new("Forge/Anvil", static () => Forced(Anvil < Dust.Length && Saved.equipDust.Value >= Dust[Math.Max(Anvil - 1, 0)]), OnEquipdustChanged),
        new("Forge/Extras/Shop", static () => Forced(Saved.forgeFreeBuyCnt.Value == 0 && Open("Forge/Shop")), OnGoodsChanged),
        .. Each(0, Milestones.Length - 1, static row => new($"Forge/Extras/Milestones/{row}",
            () => Forced(Saved.forgeAccRwdCnt.Value == row && Saved.allCreateCount.Value >= Milestones[row]), OnForgeEventChanged)),
    ];

    static int Anvil => Saved.anvilLevel.Value;
}
