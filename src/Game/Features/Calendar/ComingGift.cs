using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>What is worth coming back for: somebody whom nobody knows yet, and after her the last day's gift.</summary>
sealed class ComingGift : RoundedView
{
    const string Shade = "44_Illust";

    readonly Node _she;
    readonly IconView _last = new("", 210) { Pin = new(.5f, .42f) };
    readonly Label _name = new(Style.HeadingLight, Align.Center) { Name = "coming" }, _when = new(Style.BodyLight, Align.Center) { Name = "when" };

    public ComingGift() : base(18)
    {
        Grow = 1;
        _she = new Node
        {
            Fills = true,
            Content =
            [
                new Sprite { Picture = Shade, Color = Style.PlumDeep, Width = 700, Height = 900, Pin = new(.5f, 0, 0, -60) },
                new Label("?", Style.RankLight, Align.Center) { Plain = true, Pin = new(.5f, .6f) },
            ],
        };
        Add(new Panel(new(Style.SummonSky[0], Style.SummonSky[2], 0)) { Fills = true });
        Add(new Rays { Width = 620, Height = 620, Pin = new(.5f, .4f) });
        Content = [_she, _last];
        Add(new Panel(Style.Hud with { Radius = 0, BorderWidth = 0 })
        {
            Height = 84,
            Width = 304,
            Pin = new(.5f, 1),
            Content = [new Column { Fills = true, Along = Align.Center, Content = [_name, _when] }],
        });
    }

    public void Write()
    {
        int day = AttendanceCalendar.NextBest, left = day + 1 - AttendanceCalendar.Came;
        bool isHeroine = AttendanceCalendar.IsHeroine(day);
        (_she.Active, _last.Active) = (isHeroine, !isHeroine);
        if (isHeroine) _name.Term = "Calendar/Heroine";
        else
        {
            var look = RewardLook.Of(AttendanceCalendar.Gifts.Rows[day].Rewards[0]);
            _last.Picture = look.Icon;
            (_name.Term, _name.Values) = ("Calendar/Gift", [look.Count, TD.Text(look.Name)]);
        }
        _when.Values = [AttendanceCalendar.IsFull ? day + 1 : left];
        _when.Term = left switch
        {
            <= 0 => AttendanceCalendar.IsFull ? "Calendar/Day" : "Calendar/Waits",
            1 => "Calendar/Tomorrow",
            _ => "Calendar/InDays",
        };
    }
}
