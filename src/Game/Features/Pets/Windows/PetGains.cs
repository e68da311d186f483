using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>One of the two gains of a grade, now and at the next one.</summary>
sealed class PetGains : Row
{
    readonly Func<PetGrade, float> _gain;
    readonly Label _now = new(Style.HeadingText with { Color = Style.TextSoft }) { Name = "now", Plain = true };
    readonly Label _next = new(Style.HeadingText with { Color = Style.TextGain }) { Name = "next", Plain = true };

    PetGains(Icon icon, string term, Func<PetGrade, float> gain)
    {
        _gain = gain;
        Height = 48;
        Gap = Style.Gap;
        Content = [new IconView(icon, 42), Words.Term(term, Style.BodyText).Growing(), _now, new GrowthArrow(), _next];
    }

    public static PetGains Basic() => new(Icon.Slash, "New/Basic_Attack_Power", static grade => grade.Damage);
    public static PetGains Final() => new(Icon.Power, "New/Final_Attack_Power", static grade => grade.LastDamage);

    public static string Text(float gain) => $"+{Numbers.Grouped(gain * 100)}%";

    /// <param name="grade">The one that it has, or had before it grew.</param>
    public PetGains Show(int grade)
    {
        _now.Text = Text(_gain(PetGrade.Of(grade)));
        _next.Text = Text(_gain(PetGrade.Of(grade + 1)));
        return this;
    }
}
