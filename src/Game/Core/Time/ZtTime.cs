using System.Globalization;

namespace Tarnwick.Game.Core;

/// <summary>The game's clock: the end times that it stores, and the seconds until the server's next resets.</summary>
public sealed class ZtTime : Node
{
    const long KoreanOffset = 9 * 60 * 60;

    float _gathered;
    long _ahead = KoreanOffset;

    /// <summary>The countdowns have come from the server and tick.</summary>
    public bool canTimeSet;

    public int restDay_ServerSec = -1, restWeek1_ServerSec = -1, restWeek2_ServerSec = -1, restMonth_ServerSec = -1;

    /// <summary>It lives beside the scenes that follow each other.</summary>
    public static ZtTime Ins =>
        RunningGame.Current.Find<ZtTime>() ?? RunningGame.Current.Put(RunningGame.Current.Get<Scene>().Root.Add(new ZtTime()));

    /// <summary>The server's time when it last told it, -1 before.</summary>
    public long serverEpochTime { get; private set; } = -1;

    static DateTimeOffset Now => RunningGame.Current.Get<WallClock>().UtcNow;

    public void ResetTimeFrom(long serverTime)
    {
        if (serverTime < 1)
        {
            var texts = RunningGame.Current.Get<Scene>().Terms;
            UI_PopUp.MakePopUp_ERROR(texts["Clock/Server"], texts["Clock/NotInStep"]);
            return;
        }
        serverEpochTime = serverTime;
        _ahead = serverTime - GetEpochTime();
    }

    public long GetEpochTime() => Now.ToUnixTimeSeconds();

    /// <summary>
    /// The base of stored end times, this many seconds from now. The server's lead is taken off, not added: saves hold it so.
    /// </summary>
    public long GetEpochTimeForDBSave(int seconds) => GetEpochTime() + seconds - _ahead;

    public int GetRestOfTimeSec_ToEnd(long end) =>
        (int)Math.Clamp(end - GetEpochTimeForDBSave(0), 0, int.MaxValue);

    /// <summary>Days turn at midnight in Korea.</summary>
    public TimeSpan RestOfKoreanDay()
    {
        var now = Now.ToOffset(TimeSpan.FromSeconds(KoreanOffset)).TimeOfDay;
        return new TimeSpan(23, 59, 59) - new TimeSpan(now.Hours, now.Minutes, now.Seconds);
    }

    /// <summary>How long it is until the coming Sunday is over; on a Sunday, the one after it.</summary>
    public TimeSpan RestOfKoreanWeek() =>
        RestOfKoreanDay() + TimeSpan.FromDays(7 - (int)Now.ToOffset(TimeSpan.FromSeconds(KoreanOffset)).DayOfWeek);

    /// <summary>Time until a date that the server's settings give as Korean time, such as "2024.12.30 12:00".</summary>
    public TimeSpan RestUntil(string koreanDate) =>
        DateTime.TryParseExact(koreanDate, "yyyy.M.d HH:mm", CultureInfo.InvariantCulture, DateTimeStyles.None, out var end)
            ? new DateTimeOffset(end, TimeSpan.FromSeconds(KoreanOffset)) - Now
            : TimeSpan.Zero;

    protected override void OnFrame()
    {
        if (!canTimeSet) return;
        _gathered += Scene.Clock.Delta;
        if (_gathered < 1) return;
        _gathered--;
        restDay_ServerSec--;
        restWeek1_ServerSec--;
        restWeek2_ServerSec--;
        restMonth_ServerSec--;
    }
}
