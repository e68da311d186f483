namespace Tarnwick.Game.Core;

/// <summary>Spans of time in seconds, a clock that follows a server's, and a countdown's text.</summary>
public sealed class SCGlobal
{
    public const double INFINITY_TIME_SEC = 32503680000;
    public const double ONE_WEEK_SECOND = 604800;
    public const double THREE_DAY_SECOND = 259200;
    public const double ONE_DAY_SECOND = 86400;
    public const double EIGHT_HOUR_SECOND = 28800;
    public const double ONE_HOUR_SECOND = 3600;
    public const double ONE_HALF_SECOND = 1800;
    public const double ONE_MINITE_SECOND = 60;

    double _ahead;
    long _dailyRewardDay = -1;

    public static SCGlobal Ins => RunningGame.Current.Get<SCGlobal>();

    public long getailyRewardDay => _dailyRewardDay;
    public long setDailyRewardDay { set => _dailyRewardDay = value; }

    public long getDailyRewardDay() => _dailyRewardDay;

    public double getTimeInfinitySec() => INFINITY_TIME_SEC;

    public double getTimeNowSec()
    {
        var local = RunningGame.Current.Get<WallClock>().UtcNow.ToLocalTime();
        return (local.DateTime - DateTime.UnixEpoch).TotalSeconds - _ahead;
    }

    /// <summary>From now on the clock shows the server's time.</summary>
    public void setDiffServerClientTimeSec(double SERVER_TIME_SEC) => _ahead += getTimeNowSec() - SERVER_TIME_SEC;

    /// <summary>
    /// A countdown with colour tags. The form asks for days (0), hours (2), hours in words (3, 4) or minutes in words (5);
    /// more than a day always shows days. Null when there is nothing left to show.
    /// </summary>
    public string? Timer(float Sec, int timerStatus)
    {
        if (timerStatus == 0 || Sec > ONE_DAY_SECOND) return Days(Sec);
        if (timerStatus < 0 && Sec < 0) return null;
        int hours = Floor(Sec / 3600), minutes = Floor(Sec / 60 % 60), seconds = Floor(Sec % 60);
        return timerStatus switch
        {
            2 when hours >= 1 => $"[B]{hours:D2}:{minutes:D2}:{seconds:D2}",
            3 when hours >= 0 => Text("Countdown/Hours", hours, minutes, seconds),
            4 => Text("Countdown/Hours", hours, minutes, seconds),
            _ when hours >= 1 => Text("Countdown/Hours", hours, minutes, seconds),
            5 when minutes >= 0 => Text("Countdown/Minutes", minutes, seconds),
            _ when minutes >= 1 => $"[B]{minutes:D2}:{seconds:D2}",
            _ when seconds >= 1 => Text("Countdown/Seconds", seconds),
            _ => null,
        };
    }

    static string Days(float seconds)
    {
        int days = Floor(seconds / (float)ONE_DAY_SECOND), rest = (int)(seconds % ONE_DAY_SECOND);
        return Text("Countdown/Days", days, rest / 3600, rest / 60 % 60);
    }

    static string Text(string term, params ReadOnlySpan<object?> values) =>
        "[B]" + RunningGame.Current.Get<Scene>().Terms.Format(term, values);

    static int Floor(float value) => (int)MathF.Floor(value);
}
