using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>A round icon with its name below and, when something waits there, a red mark.</summary>
public class RoundMark : Button
{
    protected const float DiscSize = 64;

    readonly string _term;
    readonly Label _name;
    readonly Badge _count = new() { Active = false, Pin = new(1, 0, -6, -6) };

    /// <param name="badge">The badge that tells when something waits there, if one does.</param>
    public RoundMark(Icon icon, string term, string? badge, Action clicked) : base(Surface.None, clicked)
    {
        _term = term;
        Width = 92;
        Height = 88;
        Add(new Panel(Style.Hud with { Radius = 32 }) { Width = DiscSize, Height = DiscSize, Pin = new(.5f, 0), Content = [new IconView(icon, 46).Pinned(.5f, .5f)] });
        _name = Add(new Label(Style.NoteLight with { OutlineWidth = 3 }, Align.Center) { Term = term, Pin = new(.5f, 1) });
        Add(_count);
        if (badge != null) Add(new BoundBadge(badge) { Pin = new(1, 0, -6, -6) });
    }

    /// <summary>What stands in place of its name: time left, or how far the player is. Nothing brings the name back.</summary>
    public string? Below
    {
        set
        {
            if (value is null) _name.Term = _term;
            else _name.Text = value;
        }
    }

    /// <summary>How many there are, where no badge counts them.</summary>
    public int Count
    {
        set
        {
            _count.Active = value > 0;
            _count.Text = $"{value}";
        }
    }
}
