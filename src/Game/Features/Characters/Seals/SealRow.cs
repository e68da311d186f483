using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One line of a seal: what it gives now and after it has risen again. The next to rise is green.</summary>
sealed class SealRow : Row
{
    readonly Label _name = new(Style.BodyText) { Grow = 1 };
    readonly Label _now = new(Style.SoftText, Align.End) { Plain = true, Width = 120 };
    readonly Label _next = new(Style.GainText, Align.End) { Plain = true, Width = 120 };
    readonly GrowthArrow _arrow = new();

    public SealRow()
    {
        Grow = 1;
        Gap = Style.Tight;
        Content = [_name, _now, _arrow, _next];
    }

    public void Show(SealLine line, int level, bool isNext)
    {
        _name.Term = line.Term;
        _now.Text = line.TextAt(level);
        _next.Text = line.TextAt(level + ClassSeal.Lines);
        _next.Style = isNext ? Style.GainText : Style.SoftText;
        _arrow.Alpha = isNext ? 1 : .3f;
    }
}
