using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Friend;

/// <summary>Gifts of the friend.</summary>
static class FriendBadges
{
    public static IEnumerable<RedDotCondition> All => AffinityGift.All.Select(static gift => new RedDotCondition($"Friend/{gift.Step}",
        () => Forced(gift.IsReady), Saved.npcDialogueCnt, Saved.npcDialogueRewardCnt));
}
