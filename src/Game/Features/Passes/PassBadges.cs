using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Passes;

/// <summary>The next reward on each track of the passes.</summary>
static class PassBadges
{
    /// <summary>They call from a quest on, the others at once.</summary>
    static readonly HashSet<string> Later = ["Attendance", "Awakening", "Essence", "Kills", "Level", "Stage"];

    /// <summary>They stay quiet for new players.</summary>
    static readonly HashSet<string> Quiet = ["Level", "DailyKills", "HeroineSummon", "SkillSummon", "WeaponSummon", "RingSummon"];

    /// <summary>Their free reward calls one summon after it can be claimed.</summary>
    static readonly HashSet<string> Slow = ["HeroineSummon", "SkillSummon"];

    public static IEnumerable<RedDotCondition> All => PassBook.All.SelectMany(static pass => new[]
    {
        Of(pass, "Free", pass.Free, Slow.Contains(pass.Name) ? 1 : 0),
        Of(pass, "Paid", pass.Paid, 0),
    });

    static RedDotCondition Of(Pass pass, string name, RewardTrack track, int beyond)
    {
        Func<bool, BadgeState> say = Quiet.Contains(pass.Name) ? Lit : Forced;
        return new($"Pass/{pass.Name}/{name}", () => say(Waits()), [OnPassChanged, .. pass.Changes]);

        bool Waits() => !pass.IsHidden() && (!Later.Contains(pass.Name) || Open("Pass")) && track.Claimed < track.Rows.Count
            && track.StateOf(track.Claimed) == ClaimState.Ready && track.Progress(track.Claimed) >= track.Rows[track.Claimed].Goal + beyond;
    }
}
