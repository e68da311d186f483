using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle.Skills;

/// <summary>Tells what a heroine's skill does, a sentence for each effect.</summary>
static class SkillWords
{
    public static string Describe(HeroineSkill skill)
    {
        var terms = RunningGame.Current.Get<Scene>().Terms;
        IEnumerable<string> sentences = [.. skill.Cuts.Select(cut => Cut(terms, cut)), .. skill.Buffs.Select(buff => Buff(terms, buff))];
        return string.Join(' ', skill.Strike is { } strike ? sentences.Prepend(Strike(terms, strike)) : sentences);
    }

    static string Strike(TextTable terms, SkillStrike strike)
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
        return terms.Format($"Skill/{shape}", strike.Enemies, Percent(strike.Factor), times);
    }

    static string Cut(TextTable terms, SkillCut cut)
    {
        string reach = cut.Lasts ? "ForGood" : cut.Enemies > 1 ? "All" : "";
        return terms.Format($"Skill/{(cut.IsArmor ? "Armor" : "Evasion")}{reach}", cut.Enemies, Percent(1 - cut.Factor), Numbers.Text(cut.Seconds));
    }

    static string Buff(TextTable terms, SkillBuff buff)
    {
        bool isShare = buff.Multiplies || buff.Kind is BuffTypes.CriticalPercent or BuffTypes.CriticalDamage;
        return terms.Format($"Skill/Buff/{buff.Kind}", isShare ? $"{Percent(buff.Value)}%" : Numbers.Text(buff.Value), Numbers.Text(buff.Seconds));
    }

    static string Percent(float share) => Numbers.Text(MathF.Round(share * 100, 1));
}
