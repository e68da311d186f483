using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

public enum ItemState { Owned, NotOwned, Locked }

/// <summary>
/// A thing in its frame, as large as its grid wants: picture, and below it a level or an amount. The frame's colour tells
/// rank or grade.
/// </summary>
public sealed class ItemTile : Button
{
    const float Edge = 8;

    /// <summary>So far the picture reaches behind the words; their outline keeps them readable.</summary>
    const float Overlap = 12;

    readonly Sprite _picture = new();
    readonly Label _below = new(Style.BodyLight, Align.Center) { Name = "below", Plain = true };
    readonly Label _corner = new(Style.NoteLight) { Name = "corner", Plain = true, Pin = new(1, 0, -6, 3) };
    readonly IconView _mark = new("", 32) { Pin = new(1, 0, 2, -2) };
    readonly IconView _lock = new(Icon.Lock, 38) { Active = false };
    readonly Panel _frame = Looks.ChosenRim(18);
    readonly Panel _equipped;
    readonly Badge _badge = new() { Active = false, Pin = new(1, 0, 8, -10) };
    readonly Column _foot;
    readonly Node? _under;
    SKColor _color;
    ItemState _state;
    string _words = "";

    /// <param name="under">What stands right below the picture of a thing that is owned: its copies, a gauge.</param>
    public ItemTile(SKColor color, Action? clicked = null, Node? under = null) : base(Surface.None, clicked)
    {
        Width = Height = 92;
        _under = under;
        _foot = new Column { Pin = new(.5f, 1, 0, -3), Items = Align.Center, Gap = 2, Content = [under, _below] };
        _equipped = new Panel(Style.Ribbon with { BorderWidth = 0, Radius = 10 })
        {
            Pin = new(0, 0, 6, 6),
            Pad = new(7, 0),
            Active = false,
            Content = [Words.Term("Kit/Equipped", Style.NoteLight)],
        };
        Content = [_picture, _lock, _foot, _corner, _mark, _frame, _equipped, _badge];
        Colour(color);
    }

    public ItemTile(string picture, string below, SKColor color, Action? clicked = null) : this(color, clicked) => Show(picture, below);

    public ItemState State
    {
        get => _state;
        set
        {
            _state = value;
            bool isOwned = value == ItemState.Owned;
            _picture.Color = isOwned ? default : Style.Unseen;
            _picture.Alpha = isOwned ? 1 : .5f;
            _lock.Active = value == ItemState.Locked;
            if (_under != null) _under.Alpha = isOwned ? 1 : 0;
            _below.Style = isOwned ? Style.BodyLight : Style.NoteText;
            Colour(_color);
            Tell();
        }
    }

    /// <summary>It is the one that is looked at.</summary>
    public bool IsChosen { set => _frame.Active = value; }

    public bool IsEquipped { set => _equipped.Active = value; }

    /// <summary>Something waits here for the player.</summary>
    public bool Calls { set => _badge.Active = value; }

    /// <summary>A small picture on its corner: a star, the class it belongs to.</summary>
    public string Mark { set => _mark.Picture = value; }

    /// <param name="below">Level or amount, or what opens it. What isn't owned says so by itself.</param>
    public void Show(string picture, string below = "", string corner = "")
    {
        _picture.Picture = picture;
        _corner.Text = corner;
        _words = below;
        Tell();
    }

    public void Colour(SKColor color)
    {
        _color = color;
        Surface = State == ItemState.Owned
            ? new(color.Lit(.72f), color.Lit(.1f), 16, color, 4, Lip: 4)
            : new(Style.PaperDeep, color.Lit(.62f), 16, color.Lit(.4f), 3, Lip: 4);
    }

    void Tell()
    {
        if (State == ItemState.NotOwned) _below.Term = "Kit/NotOwned";
        else _below.Text = _words;
        _below.Active = State == ItemState.NotOwned || _words != "";
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        float foot = _foot.Size.Height, height = room.Height - Surface.Lip - 2 * Edge - Math.Max(0, foot - Overlap);
        float side = Math.Min(height, room.Width - 2 * Edge), top = room.Top + Edge + (height - side) / 2;
        _picture.Arrange(room.MidX - side / 2, top, side, side);
        _lock.Arrange(room.MidX - _lock.Size.Width / 2, top + (side - _lock.Size.Height) / 2, _lock.Size.Width, _lock.Size.Height);
    }
}
