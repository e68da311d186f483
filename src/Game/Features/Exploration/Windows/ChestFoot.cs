using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>Comes with the last card: the diamonds, the way out, and how far she is at this place.</summary>
sealed class ChestFoot : Node
{
    const float Seconds = .25f, From = 60;

    readonly GoodsLabel _diamonds = new(null, 68, Style.TitleLight);
    readonly Label _place = new(Style.HeadingLight) { Grow = 1 }, _stage = new(Style.BodyLight) { Term = "Explore/Stage" };
    readonly Label _closes = new(Style.NoteLight, Align.Center) { Term = "Explore/ClosesIn", Width = 500 };
    readonly StagePips _pips = new(isDark: true) { Grow = 1 };
    readonly Panel _progress;

    public ChestFoot(Action leave)
    {
        (Width, Height, Active) = (1288, 140, false);
        _progress = new Panel(Style.Hud)
        {
            Width = 440,
            Height = 104,
            Pin = new(1, 0),
            Content = [new Column { Fills = true, Pad = new(20, 8, 20, 14), Gap = 6, Items = Align.Stretch, Content = [new Row { Content = [_place, _stage] }, _pips] }],
        };
        Add(new Panel(Style.Hud) { Width = 250, Height = 104, Pin = new(0, 0, 190, 0), Content = [_diamonds.Pinned(.5f, .5f)] });
        Add(new DeedButton("Explore/Onward", Style.Honey, leave, ButtonForm.Large) { Name = "main", LeadsOn = true, Width = 360, Pin = new(.5f, 0, 0, 6) });
        Add(_progress);
        Add(_closes.Pinned(.5f, 1, 0, 2));
    }

    public float SecondsLeft { set => _closes.Values = [(int)MathF.Ceiling(value)]; }

    public void Enter(ExplorationBox box)
    {
        int place = box.Stage / Explorer.StagesOfPlace, won = box.Stage % Explorer.StagesOfPlace + 1;
        _diamonds.Amount = box.Diamonds;
        _progress.Active = !box.IsAuto;
        _place.Term = $"New/ExploreStageName_{place}";
        _stage.Values = [won, Explorer.StagesOfPlace];
        _pips.Show(won, hasNext: false);
        Active = true;
        ShiftY = From;
        this.ShiftTo(0, 0, Seconds, Ease.OutBack);
    }
}
