using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The way to more growth in another window. While that is closed, a press tells what opens it.</summary>
sealed class LinkCard : Button
{
    readonly string _gate;
    readonly Action _open;
    readonly IconView _end = new(Icon.Right, 30);

    /// <param name="gate">Its name among the openings.</param>
    /// <param name="badge">The badge that tells when something waits there, if one does.</param>
    public LinkCard(Icon icon, SKColor color, string term, string gate, Action open, string? badge = null) : base(Style.Card with { Lip = 5 })
    {
        (_gate, _open) = (gate, open);
        (Name, Height, Grow) = (term, 66, 1);
        Clicked += Go;
        Add(new Row { Fills = true, Pad = new(8, 0, 12, 0), Gap = Style.Gap, Content = [new PatchedIcon(icon, color, 48), Words.Term(term, Style.BodyText).Growing(), _end] });
        if (badge != null) Add(new BoundBadge(badge) { Pin = new(1, 0, 6, -8) });
        RefreshedBy(() => _end.Picture = IconPictures.Name(QuestGate.IsOpen(_gate) ? Icon.Right : Icon.Lock));
    }

    void Go()
    {
        if (QuestGate.ClosedBy(_gate) is { } why) UI_Controller.Ins.ShowToast(why);
        else _open();
    }
}
