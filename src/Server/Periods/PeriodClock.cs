using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Periods;

/// <summary>
/// Counts days, weeks, two weeks and months in Korean time. The counters never fall, whatever happens to the
/// machine's clock: a day's step back is waited out, a larger one is made up by a lasting shift of whole 56 days, after
/// which weekdays and rotations stand where they stood.
/// </summary>
public sealed class PeriodClock(Database database)
{
    public const int KoreanSeconds = 9 * 3600;
    const int SecondsADay = 86400, WaitedOut = 1, Cycle = 56;

    public PeriodCounts At(DateTimeOffset now)
    {
        long highest = database.State("highestDay"), shift = database.State("shiftDays");
        long korean = now.ToUnixTimeSeconds() + KoreanSeconds;
        long behind = highest - shift - korean / SecondsADay;
        if (behind > WaitedOut)
        {
            shift += (behind + Cycle - 1) / Cycle * Cycle;
            database.SetState("shiftDays", shift);
        }
        long shifted = korean + shift * SecondsADay;
        if (shifted / SecondsADay > highest) database.SetState("highestDay", highest = shifted / SecondsADay);
        return new(highest, shifted);
    }
}
