using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>Tells what a heroine's skill does: whom it strikes, what it takes from them and what it gives, a phrase for each effect.</summary>
static class SkillWords
{
    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    public static string Describe(HeroineSkill skill)
    {
        var sentences = new List<string>();
        if (skill.Strike is { } strike) sentences.Add(Strike(strike));
        if (skill.Cuts.Length > 0) sentences.Add(Weakens(skill.Cuts));
        if (skill.Buffs.Length > 0)
            sentences.Add(Terms.Format("Skill/Strengthens", Numbers.Text(skill.Buffs[0].Seconds), Terms.Join("Kit/And", skill.Buffs.Select(Gift))));
        return Terms.Join("Kit/Then", sentences);
    }

    static string Strike(SkillStrike strike)
    {
        string shape = strike switch
        {
            { AtFront: true } => "StrikesFront",
            { Enemies: > 1, Shots: > 1 } => "StrikesAll",
            { Enemies: > 1 } => "StrikeAll",
            { Shots: > 1 } => "Strikes",
            _ => "Strike",
        };
        int times = strike.AtFront ? strike.Enemies * strike.Shots : strike.Shots;
        return Terms.Format($"Skill/{shape}", strike.Enemies, Percent(strike.Factor), times);
    }

    /// <summary>All cuts of a skill meet the same enemies for the same time, as all its buffs last equally long.</summary>
    static string Weakens(SkillCut[] cuts)
    {
        var first = cuts[0];
        string reach = first.Lasts ? "ForGood" : first.Enemies > 1 ? "All" : "";
        var losses = cuts.Select(static cut => Terms.Format(cut.IsArmor ? "Skill/Armor" : "Skill/Evasion", Percent(1 - cut.Factor)));
        return Terms.Format($"Skill/Weakens{reach}", first.Enemies, Numbers.Text(first.Seconds), Terms.Join("Kit/And", losses));
    }

    static string Gift(SkillBuff buff)
    {
        bool isShare = buff.Multiplies || buff.Kind is BuffTypes.CriticalPercent or BuffTypes.CriticalDamage;
        return Terms.Format($"Skill/{buff.Kind}", isShare ? $"{Percent(buff.Value)}%" : Numbers.Text(buff.Value));
    }

    static string Percent(float share) => Numbers.Text(MathF.Round(share * 100, 1));
}
