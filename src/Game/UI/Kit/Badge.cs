namespace Tarnwick.Game.UI;

/// <summary>The red mark that says: there is something for you here.</summary>
public sealed class Badge : Node
{
    static readonly Surface Disc = new(Style.Alert, Style.Alert, 15, Style.White, 3);

    readonly Label _text = new(new TextStyle(Style.Note, Style.White), Align.Center) { Plain = true, Pin = new(.5f, .5f) };

    public Badge(string text = "!")
    {
        Width = Height = 30;
        Add(new Panel(Disc) { Fills = true });
        Add(_text);
        Text = text;
    }

    public string Text { set => _text.Text = value; }
}
