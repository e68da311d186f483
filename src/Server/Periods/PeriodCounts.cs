using System.Text.Json.Nodes;

namespace Tarnwick.Server.Periods;

/// <summary>The running day, week, two weeks and month, and how long each still lasts.</summary>
/// <param name="day">Days since 1970, in Korean time.</param>
/// <param name="seconds">The moment, in the same count; behind the day while a clock set back is waited out.</param>
public readonly struct PeriodCounts(long day, long seconds)
{
    const int SecondsADay = 86400;

    /// <summary>1970 began on a Thursday; weeks turn on Monday.</summary>
    const int ToMonday = 3;

    public int Day => (int)day + ToMonday;
    public int Week => Day / 7;
    public int TwoWeeks => Week / 2;
    public int Month => Date.Year * 12 + Date.Month;

    /// <summary>Where the running two weeks end, on the calendar of the machine's clock.</summary>
    public DateTimeOffset EndOfTwoWeeks(DateTimeOffset now) => now.AddSeconds(UntilDay(14 - Day % 14));

    DateTime Date => DateTime.UnixEpoch.AddDays(day);

    public void AddTo(JsonObject data)
    {
        data["reDay"] = Day;
        data["reWeek1"] = Week;
        data["reWeek2"] = TwoWeeks;
        data["reMonth"] = Month;
        data["restDay"] = UntilDay(1);
        data["restWeek1"] = UntilDay(7 - Day % 7);
        data["restWeek2"] = UntilDay(14 - Day % 14);
        data["restMonth"] = UntilDay(DateTime.DaysInMonth(Date.Year, Date.Month) - Date.Day + 1);
    }

    long UntilDay(int days) => (day + days) * SecondsADay - seconds;
}
