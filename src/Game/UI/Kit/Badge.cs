namespace Tarnwick.Game.UI;

/// <summary>The red mark that says: there is something for you here. In another colour it only counts.</summary>
public sealed class Badge : Node
{
    const float Side = 30, WithThreeDigits = 44;

    readonly Label _text = new(new TextStyle(Style.Note, Style.White), Align.Center) { Plain = true, Pin = new(.5f, .5f) };

    public Badge(string text = "!", SKColor? color = null)
    {
        Height = Side;
        var disc = color ?? Style.Alert;
        Add(new Panel(new(disc, disc, 15, Style.White, 3)) { Fills = true });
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
