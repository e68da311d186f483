using Tarnwick.Game.Core;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Battle.Stage;

/// <summary>What the server's heartbeat tells the main scene.</summary>
public sealed partial class GameManager
{
    /// <summary>Weekday of the running day, 0 to 6.</summary>
    public int whatDay { get; set; }

    /// <summary>The raid boss, the rotation event and the number of the mini games' period.</summary>
    public int worldraidTwoWeek { get; set; }
    public int rotationEvtWeek { get; set; }
    public int minirotationEvtWeek { get; set; }

    /// <summary>Seconds to the next boundary.</summary>
    public float restDayTime, fishMonthTime, restTwoWeekTime, restMonthTime;

    /// <summary>The notice of a newer version; null until the scene has one.</summary>
    public Node? updateObj { get; set; }

    /// <summary>The buttons and decoration of the collaboration's attendance; null until the scene has them.</summary>
    public Node? specialEventButton { get; set; }
    public Node? specialEventDeco { get; set; }
    public Node? specialEventInButton { get; set; }

    protected override void OnStart() => ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_GAME_MANAGER_FIRST);

    internal void ShowUpdateNotice(bool on) => Show(updateObj, on);

    internal void ShowSpecialEvent(bool on)
    {
        Show(specialEventButton, on);
        Show(specialEventDeco, on);
        Show(specialEventInButton, on);
    }

    static void Show(Node? part, bool on)
    {
        if (part != null) part.Active = on;
    }
}
