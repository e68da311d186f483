namespace Tarnwick.Game.Core;

/// <summary>What runs now, as the server's calendar has it.</summary>
public sealed class Today
{
    readonly Dictionary<ResetPeriod, DateTimeOffset> _ends = [];

    public static Today Ins => RunningGame.Current.Get<Today>();

    /// <summary>0 to 6, from the server's count of days.</summary>
    public int whatDay { get; set; }

    /// <summary>Which of the four mini games runs this half period, 0 to 3.</summary>
    public int miniTwoWeek { get; set; }

    /// <summary>The raid boss, the rotation event and the number of the mini games' period.</summary>
    public int worldraidTwoWeek { get; set; }
    public int rotationEvtWeek { get; set; }
    public int minirotationEvtWeek { get; set; }

    /// <summary>The notice of a newer version.</summary>
    public HudItem updateObj { get; } = new();

    /// <summary>The way into the collaboration's attendance.</summary>
    public HudItem specialEventButton { get; } = new();

    /// <summary>One of them is over, and the server hasn't told the next end yet.</summary>
    public bool HasTurned => _ends.Values.Any(static end => end <= Now);

    static DateTimeOffset Now => RunningGame.Current.Get<WallClock>().UtcNow;

    /// <summary>The server has told when this day, week or month turns.</summary>
    public void EndsIn(ResetPeriod period, int seconds) => _ends[period] = Now.AddSeconds(seconds);

    /// <summary>Seconds until it turns: 0 once it has, and before the server has told.</summary>
    public int SecondsLeft(ResetPeriod period) =>
        _ends.TryGetValue(period, out var end) ? (int)Math.Max(0, Math.Ceiling((end - Now).TotalSeconds)) : 0;
}
