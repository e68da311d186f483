using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>A pass in the list: how far the player is on the way to its next goal, and whether she owns it.</summary>
sealed class PassEntry : Button
{
    const float Paled = .55f;

    readonly PatchedIcon _picture;
    readonly Label _name, _count = new(Style.NoteText, Align.End) { Name = "count", Plain = true };
    readonly IconView _medal = new(Icon.Pass, 24), _tick = new(Icon.Taken, 34);
    readonly Gauge _progress = Looks.Gauge(Style.Sky, 12, groove: Style.Groove);

    public PassEntry(Pass pass, Action choose) : base(Style.Card, choose)
    {
        Pass = pass;
        Height = 62;
        Name = pass.Name;
        LeadsOn = true;
        var look = PassLook.Of(pass);
        _picture = new PatchedIcon(look.Icon, look.Ground, 48);
        _name = Words.Term($"Passes/{pass.Name}", Style.BodyText);
        Add(new Row
        {
            Fills = true,
            Pad = new(8, 4, 14, 4),
            Gap = Style.Gap,
            Content =
            [
                _picture,
                new Column { Grow = 1, Gap = 4, Content = [new Row { Gap = Style.Tight, Content = [_name, _medal, new Node { Grow = 1 }, _count] }, _progress] },
                _tick,
            ],
        });
        Add(new BoundBadge($"Pass/{pass.Name}") { Pin = new(0, 0, -8, -8) });
    }

    public Pass Pass { get; }

    public void Show(bool isChosen)
    {
        bool isOver = Pass.IsOver;
        int next = Math.Min(Pass.Reached, Pass.Free.Rows.Count - 1);
        long goal = Pass.Free.Rows[next].Goal;
        Active = !Pass.IsHidden();
        Surface = isChosen ? Style.ChosenCard : isOver ? Style.DoneCard : Style.Card;
        _picture.Alpha = isOver ? Paled : 1;
        _name.Style = isOver ? Style.SoftText : Style.BodyText;
        _medal.Active = Pass.IsBought;
        _tick.Active = isOver;
        _count.Active = _progress.Active = !isOver;
        _count.Text = $"{Words.Whole(Math.Min(goal, Pass.Free.Progress(next)))} / {Words.Whole(goal)}";
        _progress.Fill = Pass.ShareOf(next);
        _progress.Filled = Looks.Bar(isChosen ? Style.Honey : Style.Sky);
    }
}
