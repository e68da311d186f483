using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>A card with 28 days, which fills with stamps.</summary>
public sealed class DailyAttendancePopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int DaysOfWeek = 7;

    public override string TakesBy => "main";

    protected override Node Build()
    {
        CalendarCell[] cells = [.. Enumerable.Range(0, AttendanceCalendar.Days).Select(static day => new CalendarCell(day))];
        var (coming, claim) = (new ComingGift(), new ClaimCard());
        this.Follows([.. AttendanceCalendar.Changes, DataChanged.OnLanguageChanged], () =>
        {
            foreach (var cell in cells) cell.Write();
            coming.Write();
            claim.Write();
        });
        var days = new Grid { Columns = DaysOfWeek, Gap = 8, CellHeight = 179, Grow = 1, Content = cells };
        var next = new TimeLeft(static () => (long)ZtTime.Ins.RestOfKoreanDay().TotalSeconds, "Calendar/NextDay", inTitle: true);
        return new WindowFrame("Hud/Days28",
            new Row { Gap = Style.Margin, Items = Align.Stretch, Content = [days, new Column { Width = 304, Gap = Style.Gap, Content = [coming, claim] }] }, Leave, next, Explain);
    }

    static void Explain() => UI_PopUp.MakePopUp_OK(TD.Text("Hud/Days28"), TD.Text("Calendar/Help"), false);
}
