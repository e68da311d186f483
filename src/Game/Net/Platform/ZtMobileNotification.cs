namespace Tarnwick.Game.Net;

/// <summary>Reminds the player of each new day and of a full idle reward, as long as the game runs.</summary>
public sealed class ZtMobileNotification
{
    const int Days = 8, DaySeconds = 86400, DailyTexts = 5, IdleTexts = 4;

    /// <summary>After that, such as when the machine has slept, it is no news any more.</summary>
    static readonly TimeSpan MostLate = TimeSpan.FromHours(1);

    readonly KeptList<Reminder> _waiting = new("reminders.json");

    public static ZtMobileNotification Ins => RunningGame.Current.Get<ZtMobileNotification>();

    /// <summary>The window hands these to the desktop.</summary>
    public event Action<Reminder>? Shown;

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    public IReadOnlyList<Reminder> Waiting => _waiting.Items;

    static DateTimeOffset Now => GameOptions.Current.Clock.UtcNow;

    public void NotificationsAllSet()
    {
        int rest = ZtTime.Ins.restDay_ServerSec;
        _waiting.Replace(
        [
            .. Enumerable.Range(0, Days).Select(day => Remind("DAILY_CHECK", DailyTexts, rest + day * DaySeconds)),
            Remind("NON_PLAY_REWARD", IdleTexts, ZtGameSetting.Ins.i_non_play_reward_limit),
        ]);
    }

    public void ClearAllNotification() => _waiting.Replace([]);

    /// <summary>Whether the night is quiet is asked now, since the player may have changed her mind.</summary>
    internal void ShowDue()
    {
        if (Waiting.Count == 0) return;
        bool wakes = DB_PlayerGameData.Ins.isNightPush.Value == 1;
        var now = Now;
        foreach (var reminder in Waiting.ToArray())
        {
            var due = wakes ? reminder.Due : reminder.DueByDay(Zone);
            if (due > now) continue;
            _waiting.Remove(reminder);
            if (now - due < MostLate) Shown?.Invoke(reminder);
        }
    }

    static Reminder Remind(string kind, int texts, double afterSec)
    {
        string player = TD.SIR_MAAM_FRONT + SignedIn.Ins.NICKNAME_IN_GAME + TD.SIR_MAAM_BACK;
        string text = TD.Text($"TD/NOTIFICATION_{kind}_{Random.Shared.Next(texts) + 1}");
        return new(TD.APP_NAME, $"[ {player} ] {text}", Now.AddSeconds(Math.Max(0, afterSec)));
    }
}
