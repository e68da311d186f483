using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>One of the days: how many of its missions are claimed, or when it opens.</summary>
sealed class DayLeaf : Button
{
    readonly int _day;
    readonly Label _number, _words = new(Style.BodyText) { Name = "words" };
    readonly PipRow _claimed = new(size: 8);
    readonly IconView _tick = new(Icon.Taken, 32), _lock = new(Icon.Lock, 30) { Pin = new(1, 1, 4, 2) };
    readonly Painting _open = new(static (ink, _) => PaintLeaf(ink, Style.Paper, Style.Sky)) { Fills = true, Line = 2.6f };
    readonly Painting _closed = new(static (ink, _) => PaintLeaf(ink, Style.PaperDeep, Style.Idle)) { Fills = true, Line = 2.6f };

    /// <param name="day">Counted from 1.</param>
    public DayLeaf(int day, Action choose) : base(Style.Card, choose)
    {
        _day = day;
        Name = $"day {day}";
        LeadsOn = true;
        Grow = 1;
        _number = new Label($"{day}", Style.TitleText, Align.Center) { Plain = true, Pin = new(.5f, 1, 0, -4) };
        Add(new Row
        {
            Fills = true,
            Pad = new(12, 8),
            Gap = Style.Gap,
            Content =
            [
                new Node { Width = 66, Height = 72, Content = [_open, _closed, _number, _lock] },
                new Column { Grow = 1, Gap = Style.Tight, Along = Align.Center, Content = [_words, _claimed] },
                _tick,
            ],
        });
        Add(new BoundBadge($"Events/SevenDays/{day}") { Pin = new(1, 0, 8, -8) });
    }

    public void Write(bool isChosen)
    {
        var missions = SevenDayBook.Ins.Of(_day);
        int claimed = missions.Count(static mission => mission.IsClaimed), daysLeft = SevenDayBook.DaysUntil(_day);
        bool isClosed = daysLeft > 0, isDone = claimed == missions.Count();
        Surface = isChosen ? Style.ChosenCard : isClosed ? Style.DoneCard : Style.Card;
        (_open.Active, _closed.Active) = (!isClosed, isClosed);
        _number.Style = isClosed ? Style.TitleText with { Color = Style.TextSoft } : Style.TitleText;
        _words.Style = isClosed ? Style.SoftText : Style.BodyText;
        _words.Text = isClosed ? SevenDayBook.WhenOpens(_day) : $"{claimed} / {missions.Count()}";
        _claimed.Active = !isClosed;
        _claimed.Show(claimed, missions.Count());
        (_tick.Active, _lock.Active) = (isDone, isClosed);
    }

    static void PaintLeaf(Ink ink, SKColor paper, SKColor head)
    {
        ink.Shape("M6,12 Q6,6 12,6 L54,6 Q60,6 60,12 L60,62 Q60,68 54,68 L12,68 Q6,68 6,62Z", paper);
        ink.Patch("M6,12 Q6,6 12,6 L54,6 Q60,6 60,12 L60,22 L6,22Z", head);
        ink.Stroke("M20,1 L20,11 M46,1 L46,11", Style.PlumDeep, 5);
    }
}
