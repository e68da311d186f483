namespace Tarnwick.Game.UI;

/// <summary>A row of a list: a picture, a name with a line below it, and what can be done at the right.</summary>
public sealed class SlotRow : Panel
{
    readonly Label _name = new(Style.BodyText) { Name = "name" };
    readonly Label _below = new(Style.NoteText) { Name = "below" };

    public SlotRow(Node picture, Node? right = null) : base(Style.Card)
    {
        Height = 76;
        Add(new Row
        {
            Fills = true,
            Pad = new(10, 6),
            Gap = Style.Gap,
            Content = [picture, new Column { Grow = 1, Along = Align.Center, Content = [_name, _below] }, right],
        });
    }

    public void Show(string name, string below)
    {
        _name.Text = name;
        _below.Text = below;
        _below.Active = below != "";
    }
}
