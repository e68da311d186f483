using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>One badge for all achievements: any next step that is reached lights it.</summary>
static class AchievementBadge
{
    const int EXWeapon = 0, EXRing = 1, TreasureRecord = 15, MineRecord = 16, TrialRecord = 17, MonsterKill = 39;

    /// <summary>From here on the menu has the tile that leads to them.</summary>
    static readonly Kind[] Kinds = GameTable.Open("badge-achievements.csv").Read(static row => new Kind(
        row.Int("kind"), row.Text("progress"), row.Int("argument", 0), row.Int("firstGoal", 0), row.Int("goalStep", 0), row.Int("steps", int.MaxValue)));

    readonly record struct Kind(int Number, string Progress, int Argument, int FirstGoal, int GoalStep, int Steps)
    {
        /// <summary>What the step after this many asks for.</summary>
        public long Goal(int claimed) => Number switch
        {
            EXWeapon or EXRing => claimed < 3 ? 2 * claimed + 2 : 4 * claimed - 2,
            TreasureRecord => (long)Math.Pow(10, claimed + 12),
            MineRecord or TrialRecord => (long)Math.Min(Math.Pow(10, claimed), 20000) * 100_000,
            MonsterKill => (long)Math.Pow(10, claimed + 2),
            _ => FirstGoal + (long)GoalStep * claimed,
        };
    }

    public static IEnumerable<RedDotCondition> All
    {
        get
        {
            (Kind Kind, Func<long> Progress)[] watched = [.. Kinds.Select(static kind => (kind, PlayerProgress.Of(kind.Progress, kind.Argument)))];
            return [new("Menu/Achievements", () => Forced(Open("Achievements") && AnyReached(watched)), OnChallengeChanged)];
        }
    }

    static bool AnyReached((Kind Kind, Func<long> Progress)[] watched)
    {
        foreach (var (kind, progress) in watched)
        {
            int claimed = Saved.achievementRwdCnt[kind.Number].Value;
            if (claimed < kind.Steps && progress() >= kind.Goal(claimed)) return true;
        }
        return false;
    }
}
