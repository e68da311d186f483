using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Rewards for summon levels and for the draws of a pick-up, and summons that an ad pays.</summary>
static class SummonBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        .. Rewards("Heroines/Rewards", SummonKind.Heroines),
        .. Rewards("Heroines/PickUp1", SummonKind.PickUp1),
        .. Rewards("Heroines/PickUp2", SummonKind.PickUp2),
        .. Rewards("Heroines/PickUp3", SummonKind.EventPickUp),
        .. Rewards("Heroines/Chosen", SummonKind.ChosenPickUp),
        .. Rewards("Gear/Weapons/Rewards", SummonKind.Weapons),
        .. Rewards("Gear/Rings/Rewards", SummonKind.Rings),
        new("Summon/Gear/Weapons/Ad", static () => Lit(SummonKind.Weapons.AdDraws!.IsReady), OnDiamondChanged),
        new("Summon/Gear/Rings/Ad", static () => Lit(SummonKind.Rings.AdDraws!.IsReady), OnDiamondChanged),
    ];

    static IEnumerable<RedDotCondition> Rewards(string name, SummonKind kind) => Each(0, kind.Rewards!.Count - 1, row =>
        new($"Summon/{name}/{row}", () => Lit(kind.Rewards.StateOf(row) == ClaimState.Ready), OnSummonRewardChanged, OnGoodsChanged));
}
