namespace Tarnwick.Game.UI;

/// <summary>The red mark that says: there is something for you here.</summary>
public sealed class Badge : Node
{
    const float Side = 30, WithThreeDigits = 44;

    static readonly Surface Disc = new(Style.Alert, Style.Alert, 15, Style.White, 3);

    readonly Label _text = new(new TextStyle(Style.Note, Style.White), Align.Center) { Plain = true, Pin = new(.5f, .5f) };

    public Badge(string text = "!")
    {
        Height = Side;
        Add(new Panel(Disc) { Fills = true });
        Add(_text);
        Text = text;
    }

    public string Text
    {
        set
        {
            _text.Text = value;
            Width = value.Length > 2 ? WithThreeDigits : Side;
        }
    }
}
