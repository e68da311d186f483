using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Skills;

/// <summary>What a skill does, in words with the numbers of a level.</summary>
static class SkillTexts
{
    readonly record struct Amount(double Base, double PerLevel)
    {
        public string At(int level) => Numbers.Text((float)Math.Round(Base + PerLevel * level, 2));
    }

    static readonly (string Kind, Amount[] Amounts)[] Skills = GameTable.Open("skills.csv").Read(static row => (
        row.Text("typeText"),
        new[] { "text0", "text1" }.Where(name => row.Has(name + "Base")).Select(name => new Amount(row.Double(name + "Base"), row.Double(name + "PerLevel"))).ToArray()));

    /// <summary>"Passive", "Buff" or "Stack".</summary>
    public static string KindOf(int skill) => Skills[skill].Kind;

    public static string Effect(int skill, int level) =>
        RunningGame.Current.Get<Scene>().Terms.Format($"New/SkillInfo{skill}", [.. Skills[skill].Amounts.Select(amount => (object)amount.At(level))]);
}
