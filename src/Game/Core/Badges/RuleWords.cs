namespace Tarnwick.Game.Core;

/// <summary>The words that the rules are written in.</summary>
static class RuleWords
{
    public static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;
    public static ZtGameSetting Setting => ZtGameSetting.Ins;

    public static bool Open(string name) => QuestGate.IsOpen("Badge/" + name);

    public static int Stage => Saved.stageClearIndex.Value;

    public static BadgeState Lit(bool waits) => waits ? BadgeState.Lit : BadgeState.Out;
    public static BadgeState Forced(bool waits) => waits ? BadgeState.Forced : BadgeState.Out;

    /// <summary>Badges that differ by a number.</summary>
    public static IEnumerable<RedDotCondition> Each(int first, int last, Func<int, RedDotCondition> badge) =>
        Enumerable.Range(first, last - first + 1).Select(badge);
}
