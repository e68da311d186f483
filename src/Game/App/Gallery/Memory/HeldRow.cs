using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>One thing that is held: what it looks like, how much it takes, and the button that gives it back.</summary>
sealed class HeldRow : Panel
{
    public const float RowHeight = 62;

    readonly HeldImage? _image;
    readonly Label _name = new(Style.BodyText) { Plain = true, Grow = 1 };
    readonly Label _bytes = new(Style.NoteText, Align.End) { Plain = true, Width = 96 };
    readonly Gauge _share;
    string _held = "";

    /// <param name="color">Its gauge's; a sound has an icon in that colour in place of an image.</param>
    public HeldRow(SKColor color, bool isSound, Action<string> giveBack) : base(Style.Card)
    {
        Pad = new(8, 0);
        _share = Looks.Gauge(color, 8, groove: Style.Groove);
        Node picture = isSound ? new PatchedIcon(Icon.Music, color, 46) : _image = new HeldImage { Width = 46, Height = 46 };
        Add(new Row
        {
            Fills = true,
            Gap = Style.Gap,
            Content =
            [
                picture,
                new Column { Grow = 1, Gap = 2, Along = Align.Center, Content = [new Row { Content = [_name, _bytes] }, _share] },
                new Button(Style.Button(Style.Sky, 13), () => giveBack(_held))
                {
                    Name = "give back",
                    Width = 44,
                    Height = 42,
                    Content = [new IconView(Icon.Trash, 28)],
                },
            ],
        });
    }

    /// <param name="most">The bytes that fill the gauge.</param>
    public void Show(Held held, long most)
    {
        _held = held.Name;
        _name.Text = _image is null ? held.Name[(held.Name.LastIndexOf('/') + 1)..] : held.Name;
        _bytes.Text = $"{Words.Whole(held.Bytes / 1000)} KB";
        _share.Fill = (float)held.Bytes / most;
        if (_image != null) _image.Picture = held.Name;
    }
}
