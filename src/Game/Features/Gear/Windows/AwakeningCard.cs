using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>The star of a thing: what it gives, and how many of the copies for it are there.</summary>
sealed class AwakeningCard : Panel
{
    readonly IconView _star = new(Icon.Star, 60);
    readonly Label _about = new(Style.NoteText with { Color = Style.Text }), _effect = new(Style.BodyText) { Name = "awakening", Wraps = true };
    readonly PipRow _copies = new(size: 19) { IsOnColour = true };

    public AwakeningCard() : base(Style.Well) => Add(new Row
    {
        Pad = new(12, 10),
        Gap = Style.Gap,
        Content = [_star, new Column { Grow = 1, Gap = 4, Content = [_about, _copies, _effect] }],
    });

    public void Show(HandGear gear, int item)
    {
        bool isAwakened = gear.IsAwakened(item);
        Surface = isAwakened ? Style.ChosenCard : Style.Well;
        _star.Picture = IconPictures.Name(isAwakened ? Icon.Star : Icon.StarOff);
        _about.Term = isAwakened ? "New/Awakening_Complete" : "Gear/AwakensWith";
        _about.Values = [GearKind.ToMerge];
        _copies.Active = !isAwakened;
        _copies.Show(Math.Min(gear.Copies[item].Value, GearKind.ToMerge), GearKind.ToMerge);
        _effect.Text = gear.AwakeningOf(item);
    }
}
