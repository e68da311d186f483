/*
 * A button with the icon and name of a group that runs the given action on a click. It doesn't
 * mark itself as chosen; its owner sets IsChosen on the old entry and the new one.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>A group of boards in the list at the left.</summary>
sealed class GroupEntry : Button
{
    readonly Label _name;

    public GroupEntry(string icon, string term, Action choose) : base(Style.Well, choose)
    {
        Name = term;
        Height = 74;
        _name = new Label(Style.BodyText) { Term = term, Wraps = true };
        Add(new Row { Fills = true, Pad = new(12, 4, 6, 4), Gap = 8, Content = [new IconView(icon, 46), _name.Growing()] });
    }

    public bool IsChosen
    {
        set
        {
            // Surface and words change together: light words go with the honey surface, dark ones
            // with the well.
            Surface = value ? Style.Button(Style.Honey) : Style.Well;
            _name.Style = value ? Style.BodyLight : Style.BodyText;
        }
    }
}
