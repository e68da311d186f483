using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>
/// A place to go to: its name on its own colour before its land, and who lives there, a head taller than the card. All of it
/// is the button; a closed one answers with what opens it.
/// </summary>
public sealed class PlaceCard : Button
{
    const float Corners = 20, Border = 4, Hop = 12, HopSeconds = .1f;

    static readonly Surface Frame = new(Style.Plum, Style.PlumDeep, Corners, Style.White, Border, Shadow: 5, Lip: 6);

    /// <summary>The light over a place where nothing is left to do today, and over one that nobody can enter yet.</summary>
    static readonly SKColor Shade = new(196, 176, 206), Night = new(128, 112, 150), Shape = new(70, 48, 92);

    readonly PlaceView _land = new(Corners - Border);
    readonly Panel _glow = new(new(Style.White.Faded(.16f), Style.White.Faded(.16f), Corners - Border)) { Fills = true, Active = false };
    readonly LivingFigure _dweller = new() { CastsShadow = true };
    readonly Sprite _shape = new() { Color = Shape, Height = 132, Width = 170, Pin = new(1, 1, -34, -10) };
    readonly Label _opens = new(Style.BodyLight) { Name = "opens" };
    readonly Row _closed;
    readonly Action _enter;
    string? _closedBy;

    /// <param name="name">A term.</param>
    /// <param name="colour">Lies behind the words.</param>
    /// <param name="about">Lines below the name, while it is open.</param>
    public PlaceCard(string name, SKColor colour, Action enter, params Node[] about) : base(Frame)
    {
        _enter = enter;
        Clicked += Press;
        About = new Column { Items = Align.Start, Gap = 5, Content = about };
        _closed = new Row { Gap = 8, Content = [new IconView(Icon.Lock, 32), _opens] };
        _land.Add(new Veil(colour) { Fills = true });
        Add(new Node { Fills = true, Keeps = true, Pad = new(Border), Content = [_land] });
        Add(new Node { Fills = true, Pad = new(Border), Content = [_glow] });
        Add(_shape);
        Add(_dweller);
        Add(new Column
        {
            Fills = true,
            Pad = new(24, 10, 20, 12),
            Along = Align.Center,
            Items = Align.Start,
            Gap = 5,
            Content = [Words.Term(name, Style.TitleLight), About, _closed],
        });
    }

    public Column About { get; }

    /// <param name="land">Which of the lands.</param>
    /// <param name="who">The name of a living figure.</param>
    /// <param name="closedBy">Why nobody can enter yet, in the player's words.</param>
    /// <param name="rests">The day's runs are used up: the land lies in shade until they come back.</param>
    public void Show(int land, string who, float size, string? closedBy = null, bool rests = false)
    {
        bool isOpen = closedBy is null;
        _closedBy = closedBy;
        _land.Land = land;
        _land.Light = !isOpen ? Night : rests ? Shade : default;
        (_dweller.Who, _dweller.Zoom, _dweller.Deed) = (who, size, rests ? "hit" : "idle");
        _dweller.Pin = new(1, 1, -120, -18);
        _shape.Picture = who;
        _opens.Text = closedBy ?? "";
        (_shape.Active, _closed.Active, About.Active, _dweller.Active) = (!isOpen, !isOpen, isOpen, isOpen);
    }

    protected override void OnHovered(bool on)
    {
        base.OnHovered(on);
        _glow.Active = on;
        if (on) _dweller.ShiftTo(0, -Hop, HopSeconds).Then(() => _dweller.ShiftTo(0, 0, HopSeconds));
    }

    protected override void OnHidden()
    {
        _glow.Active = false;
        base.OnHidden();
    }

    void Press()
    {
        if (_closedBy is { } reason) UI_Controller.Ins.ShowToast(reason);
        else _enter();
    }
}
