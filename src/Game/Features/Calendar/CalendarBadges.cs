using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>A gift of the 28 days, or a new round of them.</summary>
static class CalendarBadges
{
    static int Days => AttendanceCalendar.Days;

    public static IEnumerable<RedDotCondition> All =>
    [
        new("Days28/Gift", static () => Lit(Saved.attendanceDayRwdCnt.Value < Math.Min(Saved.attendanceDay.Value, Days)), OnAttendance),
        new("Days28/NewRound", static () => Forced(Saved.attendanceDayRwdCnt.Value >= Days && Saved.attendanceDay.Value >= Days), OnAttendance),
    ];
}
