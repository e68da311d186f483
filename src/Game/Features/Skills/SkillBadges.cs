using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Skills;

/// <summary>Skills with enough copies for their next level.</summary>
static class SkillBadges
{
    public static IEnumerable<RedDotCondition> All => Each(0, Saved.skillLevel.Length - 1, static skill => new($"Heroines/Skills/{skill}",
        () => Lit(SkillGrowth.LevelOf(skill) < SkillGrowth.MaxLevel && SkillGrowth.CopiesOf(skill) >= SkillGrowth.Need(skill)), OnSkillCountChanged));
}
