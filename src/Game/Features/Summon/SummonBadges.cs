using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Rewards for summon levels and for the draws of a pick-up, summons that an ad pays, and the heroine whom the friend gives.</summary>
static class SummonBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        .. Rewards("Heroines/Rewards", SummonKind.Heroines),
        .. PickUpRewards("PickUp1", SummonKind.PickUp1),
        .. PickUpRewards("PickUp2", SummonKind.PickUp2),
        .. PickUpRewards("PickUp3", SummonKind.EventPickUp),
        .. PickUpRewards("Chosen", SummonKind.ChosenPickUp),
        .. Rewards("Gear/Weapons/Rewards", SummonKind.Weapons),
        .. Rewards("Gear/Rings/Rewards", SummonKind.Rings),
        new("Summon/Gear/Weapons/Ad", static () => Lit(SummonKind.Weapons.AdDraws!.IsReady && QuestGate.IsOpen("Summon/Weapons")), OnDiamondChanged, OnSummonRewardChanged),
        new("Summon/Gear/Rings/Ad", static () => Lit(SummonKind.Rings.AdDraws!.IsReady && QuestGate.IsOpen("Summon/Rings")), OnDiamondChanged, OnSummonRewardChanged),
        new("Friend/Choice", static () => Forced(FriendsChoice.IsReady), Saved.npcDialogueCnt, Saved.npcDialogueRewardCnt),
    ];

    public static IEnumerable<TimeHerald> Heralds =>
        SummonKind.All.Select(static kind => kind.AdDraws).OfType<AdDraws>().Select(static ads => new TimeHerald(() => ads.IsReady, OnSummonRewardChanged));

    /// <summary>Mails can bring draws, too.</summary>
    static IEnumerable<RedDotCondition> PickUpRewards(string name, PickUp kind) => Rewards($"Heroines/{name}", kind, kind.Draws);

    static IEnumerable<RedDotCondition> Rewards(string name, SummonKind kind, params Watched[] alsoWatched) => Each(0, kind.Rewards!.Count - 1, row =>
        new($"Summon/{name}/{row}", () => Lit(kind.Rewards.StateOf(row) == ClaimState.Ready), [OnSummonRewardChanged, .. alsoWatched]));
}
