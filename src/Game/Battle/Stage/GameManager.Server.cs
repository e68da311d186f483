namespace Tarnwick.Game.Battle;

// What the server's heartbeat tells the main scene.
public sealed partial class GameManager
{
    /// <summary>Weekday of the running day, 0 to 6.</summary>
    public int whatDay { get; set; }

    /// <summary>Which of the four mini games runs this half period, 0 to 3.</summary>
    public int miniTwoWeek { get; set; }

    /// <summary>The raid boss, the rotation event and the number of the mini games' period.</summary>
    public int worldraidTwoWeek { get; set; }
    public int rotationEvtWeek { get; set; }
    public int minirotationEvtWeek { get; set; }

    /// <summary>Seconds to the next boundary.</summary>
    public float restDayTime, fishMonthTime, restTwoWeekTime, restMonthTime;

    /// <summary>The notice of a newer version.</summary>
    public HudItem updateObj { get; } = new();

    /// <summary>The way into the collaboration's attendance.</summary>
    public HudItem specialEventButton { get; } = new();

    internal void ShowUpdateNotice(bool on) => updateObj.Shown = on;

    internal void ShowSpecialEvent(bool on) => specialEventButton.Shown = on;
}
