using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The icon that tells best what a heroine's skill does.</summary>
static class SkillIcons
{
    public static Icon Of(HeroineSkill skill)
    {
        if (skill.Buffs.Length > 0) return OfBuff(skill.Buffs[0].Kind);
        if (skill.Cuts.Length > 0) return skill.Cuts[0].IsArmor ? Icon.BrokenShield : Icon.Target;
        return skill.Strike switch
        {
            { Enemies: > 1 } => Icon.Meteor,
            { Shots: > 1 } => Icon.Arrows,
            _ => Icon.Slash,
        };
    }

    static Icon OfBuff(BuffTypes kind) => kind switch
    {
        BuffTypes.Accuracy => Icon.Target,
        BuffTypes.ArmorBreak => Icon.BrokenShield,
        BuffTypes.AttackRange => Icon.Bow,
        BuffTypes.AttackSpeed or BuffTypes.SkillCooldown => Icon.Bolt,
        BuffTypes.ContinuousAttack => Icon.Arrows,
        BuffTypes.MoveSpeed => Icon.Boot,
        BuffTypes.SkillDamage => Icon.Flame,
        BuffTypes.StaminaRecoveryTime or BuffTypes.StaminaMax => Icon.Reload,
        BuffTypes.CriticalDamage or BuffTypes.CriticalPercent => Icon.Clover,
        _ => Icon.Power,
    };
}
