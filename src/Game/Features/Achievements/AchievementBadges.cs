using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>One badge for all achievements: any next step that is reached lights it.</summary>
static class AchievementBadges
{
    public static IEnumerable<RedDotCondition> All =>
        [new("Menu/Achievements", static () => Forced(AchievementBook.Ins.Calls), OnChallengeChanged)];
}
