using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>The gift whose turn it is, with a large button, and below it the one that an ad brings again.</summary>
sealed class ClaimCard : Panel
{
    readonly IconView _picture = new("", 84);
    readonly Label _day = new(Style.SoftText) { Name = "whose turn" }, _gift = new(Style.HeadingText) { Name = "gift", Wraps = true };
    readonly DeedButton _claim, _newRound, _again;

    public ClaimCard() : base(Style.ChosenCard)
    {
        Height = 268;
        _claim = new DeedButton("Kit/Claim", Style.Honey, Claim, style: Style.TitleLight) { Name = "main", LeadsOn = true, Height = 68 };
        _newRound = new DeedButton("Calendar/NewRound", Style.Honey, AttendanceCalendar.BeginNewRound, style: Style.TitleLight) { Height = 68 };
        _again = new DeedButton("Calendar/DayAgain", Style.Violet, ClaimAgain, icon: Icon.Ad) { Name = "again", Height = 54 };
        Add(new Column
        {
            Fills = true,
            Pad = new(14, 12),
            Gap = 10,
            Content =
            [
                new Row { Grow = 1, Gap = 10, Content = [_picture, new Column { Grow = 1, Along = Align.Center, Content = [_day, _gift] }] },
                _claim,
                _newRound,
                _again,
            ],
        });
    }

    public void Write()
    {
        var (gifts, again) = (AttendanceCalendar.Gifts, AttendanceCalendar.Again);
        bool isFull = AttendanceCalendar.IsFull, waits = gifts.Waiting > 0;
        ShowGift(Math.Min(gifts.Claimed, AttendanceCalendar.Days - 1), isFull);
        Surface = waits || isFull ? Style.ChosenCard : Style.Card;
        (_claim.Active, _newRound.Active) = (!isFull, isFull);
        // what ends the gifts for an ad isn't what Enter means
        _newRound.Name = again.Claimed < AttendanceCalendar.Days ? "new round" : "main";
        _claim.Interactable = waits;
        _claim.Corner = gifts.Waiting > 1 ? $"{gifts.Waiting}" : "";
        _again.Active = again.Waiting > 0;
        _again.Deed.Values = [again.Claimed + 1];
    }

    static void Claim() => AttendanceCalendar.Press(AttendanceCalendar.Gifts.Claimed);

    static void ClaimAgain() => AttendanceCalendar.Press(AttendanceCalendar.Again.Claimed);

    void ShowGift(int day, bool isFull)
    {
        var look = RewardLook.Of(AttendanceCalendar.Gifts.Rows[day].Rewards[0]);
        _picture.Picture = look.Icon;
        _picture.Active = !isFull;
        _day.Values = [day + 1];
        _day.Term = isFull ? "Calendar/RoundDone" : (AttendanceCalendar.Came - day) switch
        {
            1 => "Calendar/DayToday",
            0 => "Calendar/DayTomorrow",
            _ => "Calendar/Day",
        };
        if (isFull) _gift.Term = "Calendar/FromTomorrow";
        else if (AttendanceCalendar.IsHeroine(day)) _gift.Term = "Calendar/Heroine";
        else (_gift.Term, _gift.Values) = ("Calendar/Gift", [look.Count, TD.Text(look.Name)]);
    }
}
