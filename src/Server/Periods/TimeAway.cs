using Tarnwick.Server.Accounts;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Periods;

/// <summary>
/// How long a player was away: since the last heartbeat whose answer reached her. A machine's sleep counts, a clock that
/// stood back and is put right doesn't.
/// </summary>
sealed class TimeAway(Database database)
{
    /// <param name="answered">When that answer was given, as her device tells it; 0 from a device that has heard none.</param>
    public long Take(Account account, long answered, long now)
    {
        long known = database.Number("SELECT beat FROM accounts WHERE no = $1", account.No);
        // on another device she may have heard more lately; what lies ahead was told by a wrong clock
        long since = new[] { answered, known }.Where(time => time <= now).Append(0).Max();
        database.Do("UPDATE accounts SET heard = $2, beat = $3 WHERE no = $1", account.No, now, since == 0 ? now : since);
        return WasClockPutRight(now) || since == 0 ? 0 : now - since;
    }

    /// <summary>Notes the time, and tells whether it passes again what it had been behind.</summary>
    bool WasClockPutRight(long now)
    {
        long latest = database.State("latest"), before = database.State("now");
        database.SetState("now", now);
        if (now < latest) return false;
        database.SetState("latest", now);
        return before < latest;
    }
}
