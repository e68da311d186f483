using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>What fills the pass, how far the player is, and how much the next goal still asks for.</summary>
sealed class PassHead : Panel
{
    const float PictureSize = 68;

    readonly Node _place = new() { Width = PictureSize, Height = PictureSize };
    readonly Label _name = new(Style.TitleText) { Name = "pass" }, _about = new(Style.SoftText);
    readonly Label _standing = new(Style.TitleText, Align.End) { Name = "standing", Plain = true }, _next = new(Style.SoftText, Align.End) { Name = "next" };
    Pass? _shown;

    public PassHead() : base(Style.Card with { Shadow = 6 })
    {
        Height = 88;
        Add(new Row
        {
            Fills = true,
            Pad = new(14, 8, 20, 8),
            Gap = Style.Margin,
            Content =
            [
                _place,
                new Column { Grow = 1, Along = Align.Center, Content = [_name, _about] },
                new Column { Along = Align.Center, Items = Align.End, Content = [_standing, _next] },
            ],
        });
    }

    public void Show(Pass pass)
    {
        if (_shown != pass) Enter(pass);
        int reached = pass.Reached;
        bool isThere = reached == pass.Free.Rows.Count;
        int row = isThere ? reached - 1 : reached;
        long now = pass.Free.Progress(row);
        _standing.Text = pass.Standing() is { Length: > 0 } written ? written : Words.Whole(now);
        _next.Term = isThere ? "Passes/AllReached" : "Passes/More";
        _next.Values = isThere ? [] : [Words.Whole(pass.Free.Rows[row].Goal - now)];
    }

    void Enter(Pass pass)
    {
        _shown = pass;
        var look = PassLook.Of(pass);
        _place.Refill(new PatchedIcon(look.Icon, look.Ground, PictureSize));
        _name.Term = $"Passes/{pass.Name}";
        _about.Term = $"Passes/{pass.Name}/About";
    }
}
