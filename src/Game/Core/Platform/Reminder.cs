namespace Tarnwick.Game.Core;

/// <summary>What the desktop tells the player outside the game's window.</summary>
public sealed record Reminder(string Title, string Body, DateTimeOffset Due)
{
    const int NightBegins = 21, NightEnds = 8;

    /// <summary>When it comes to somebody who doesn't want to be woken: one of the night waits for the morning.</summary>
    public DateTimeOffset DueByDay(TimeZoneInfo zone)
    {
        var local = TimeZoneInfo.ConvertTime(Due, zone);
        if (local.Hour is >= NightEnds and < NightBegins) return Due;
        var morning = local.Date.AddDays(local.Hour >= NightBegins ? 1 : 0).AddHours(NightEnds);
        return new(morning, zone.GetUtcOffset(morning));
    }
}
