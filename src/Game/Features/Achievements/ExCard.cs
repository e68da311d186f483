using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>One EX thing to choose, and how many copies of it the player has.</summary>
sealed class ExCard : Button
{
    const float PictureSize = 160;

    readonly Sprite _picture = new() { Width = PictureSize, Height = PictureSize };
    readonly Label _name = new(Style.HeadingText, Align.Center) { Wraps = true, Height = 62 };
    readonly Label _skill = new(Style.NoteText, Align.Center) { Wraps = true, Grow = 1 };
    readonly Label _copies = new(Style.SoftText, Align.Center) { Name = "copies", Term = "New/Achievment_Have" };

    public ExCard(Action clicked) : base(Style.Card with { Lip = 5 }, clicked)
    {
        Grow = 1;
        Add(new Column { Fills = true, Pad = new(8, 14), Gap = Style.Gap, Items = Align.Center, Content = [_picture, _name, _skill, _copies] });
    }

    public void Show(HandGear gear, int item, int chosen)
    {
        Surface = (item == chosen ? Style.ChosenCard : Style.Card) with { Lip = 5 };
        _picture.Picture = Showpieces.Name(gear.PictureOf(item));
        _name.Term = gear.PlainNameOf(item);
        _skill.Text = gear.SkillOf(item);
        _copies.Values = [gear.Copies[item].Value];
    }
}
