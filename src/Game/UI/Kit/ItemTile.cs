namespace Tarnwick.Game.UI;

/// <summary>A thing in its frame: picture, amount or level below, a mark above. The frame's colour tells rank or grade.</summary>
public sealed class ItemTile : Button
{
    readonly Sprite _picture;
    readonly Label _below = new(Style.BodyLight, Align.Center) { Name = "below", Plain = true, Pin = new(.5f, 1, 0, -3) };
    readonly Label _corner = new(Style.NoteLight) { Name = "corner", Plain = true, Pin = new(1, 0, -6, 3) };

    public ItemTile(SKColor color, Action? clicked = null) : base(FrameOf(color), clicked)
    {
        Width = Height = 92;
        _picture = Add(new Sprite { Width = 62, Height = 62, Pin = new(.5f, .4f) });
        Add(_below);
        Add(_corner);
    }

    public ItemTile(string picture, string below, SKColor color, Action? clicked = null) : this(color, clicked) => Show(picture, below);

    public void Show(string picture, string below, string corner = "")
    {
        _picture.Picture = picture;
        _below.Text = below;
        _corner.Text = corner;
    }

    public void Colour(SKColor color) => Surface = FrameOf(color);

    static Surface FrameOf(SKColor color) => new(color.Lit(.62f), color.Lit(.36f), 16, color, 4, Lip: 4);
}
