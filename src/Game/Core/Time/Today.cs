namespace Tarnwick.Game.Core;

/// <summary>What runs now, as the server's calendar has it.</summary>
public sealed class Today
{
    /// <summary>Seconds to the next boundary.</summary>
    public float restDayTime, fishMonthTime, restTwoWeekTime, restMonthTime;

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

    /// <summary>The countdowns run with the game's time.</summary>
    public void Count(float passed)
    {
        restDayTime = Math.Max(0, restDayTime - passed);
        restTwoWeekTime = Math.Max(0, restTwoWeekTime - passed);
        restMonthTime = Math.Max(0, restMonthTime - passed);
        if (DB_PlayerGameData.Ins.fishMonthPackBuyCnt.Value > 0) fishMonthTime = Math.Max(0, fishMonthTime - passed);
    }
}
