using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>A day: what it brings, and a stamp for each time that it was taken.</summary>
sealed class CalendarCell : Button
{
    const float Paled = .6f;

    static readonly Surface Golden = Style.Strike with { Radius = 16, Lip = 0, Shadow = 5 };

    readonly int _day;
    readonly bool _isBest;
    readonly Label _name = new(Style.HeadingText, Align.Center) { Name = "day" }, _count = new(Style.HeadingText, Align.Center) { Name = "count" };
    readonly Label _again = new(Style.SoftText) { Name = "again", Plain = true };
    readonly IconView _picture = new IconView("", 78).Pinned(.5f, .5f);
    readonly Panel _forAd = new(Surface.None) { Height = 44 };
    readonly Stamp _small, _large, _star;

    /// <param name="day">Counted from 0.</param>
    public CalendarCell(int day) : base(Style.Card, () => AttendanceCalendar.Press(day))
    {
        _day = day;
        Name = $"day {day + 1}";
        var gift = AttendanceCalendar.Gifts.Rows[day].Rewards[0];
        var look = RewardLook.Of(gift);
        _isBest = AttendanceCalendar.IsHeroine(day);
        _picture.Picture = look.Icon;
        _again.Text = _isBest ? "1" : look.Count;
        if (_isBest) _count.Term = "Calendar/HeroineShort";
        else _count.Text = look.Count;
        _forAd.Add(new Row { Pin = new(.5f, .5f), Gap = 5, Content = [new IconView(Icon.Ad, 26), _again] });
        _small = new(day, 50) { Pin = new(0, 0, 4, 26) };
        _large = new(day, 88) { Pin = new(.5f, .5f, -10, 2) };
        _star = new(day + 9, 62, isStar: true) { Pin = new(1, 1, -6, -10) };
        var goods = new Node { Grow = 1, Content = [_picture] };
        Content = [new Column { Fills = true, Pad = new(8, 6, 8, 8), Gap = 2, Content = [_name, goods, _count, _forAd] }, _large, _star, _small];
    }

    public void Write()
    {
        var (gifts, again) = (AttendanceCalendar.Gifts, AttendanceCalendar.Again);
        bool isTaken = _day < gifts.Claimed, isTwice = _day < again.Claimed, isNext = _day == gifts.Claimed && _day < AttendanceCalendar.Came;
        bool isToday = !isTaken && _day + 1 == AttendanceCalendar.Came, isNextAd = isTaken && _day == again.Claimed, isGolden = _isBest && !isTaken;
        // once its gift is taken, a press asks for an ad
        Subject = isTaken;
        Surface = isGolden ? Golden : isNext ? Style.ChosenCard : isTaken ? Style.DoneCard : Style.Card;
        _name.Style = isGolden ? Style.HeadingLight : isTaken ? Style.SoftText : Style.HeadingText;
        _count.Style = isGolden ? Style.BodyLight : Style.HeadingText;
        if (isToday) _name.Term = "Calendar/Today";
        else (_name.Term, _name.Text) = (null, $"{_day + 1}");
        _picture.Active = !isTwice;
        _picture.Alpha = isTaken ? Paled : 1;
        _count.Active = !isTaken;
        _forAd.Active = isTaken && !isTwice;
        _forAd.Surface = isNextAd ? Style.Button(Style.Violet, 12) : Surface.None;
        _again.Style = isNextAd ? Style.BodyLight : Style.SoftText;
        _small.Show(isTaken && !isTwice);
        _large.Show(isTwice);
        _star.Show(isTwice);
    }
}
