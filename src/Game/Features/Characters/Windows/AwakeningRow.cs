using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One step of an awakening: done, ready to be taken, or still to come.</summary>
sealed class AwakeningRow : Panel
{
    readonly Label _number = new(Style.BodyLight, Align.Center) { Plain = true, Pin = new(.5f, .5f) };
    readonly IconView _star = new(Icon.Star, 46);
    readonly Label _bonus = new(Style.BodyText);
    readonly Label _value = new(Style.GainText) { Plain = true };
    readonly Label _before = new(Style.SoftText) { Plain = true };
    readonly GrowthArrow _arrow = new();

    public AwakeningRow() : base(Style.Card)
    {
        Height = 72;
        _star.Add(_number);
        Add(new Row
        {
            Fills = true,
            Pad = new(10, 4),
            Gap = Style.Gap,
            Content =
            [
                _star,
                new Column { Grow = 1, Along = Align.Center, Content = [_bonus, new Row { Gap = Style.Tight, Content = [_before, _arrow, _value] }] },
            ],
        });
    }

    public void Show(AwakeningStep step, bool done, bool ready)
    {
        Surface = ready ? Style.ChosenCard : done ? Style.Card : Style.Well;
        _number.Text = $"{step.Number}";
        _star.Picture = IconPictures.Name(done || ready ? Icon.Star : Icon.StarOff);
        _bonus.Term = step.Term;
        _bonus.Style = done || ready ? Style.BodyText : Style.SoftText;
        _before.Text = Numbers.Percent(step.Before);
        _value.Text = $"+{Numbers.Percent(step.After)}";
        _value.Style = done || ready ? Style.GainText : Style.SoftText;
        _before.Active = _arrow.Active = step.Before > 0 && !done;
    }
}
