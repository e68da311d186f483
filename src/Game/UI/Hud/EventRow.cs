using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.UI;

/// <summary>What runs today, in one row that grows to the left.</summary>
public sealed class EventRow : Row
{
    /// <summary>Menu entries 4 and up; those without one are always there once their window is built.</summary>
    static readonly (Icon Icon, string Term, string Badge, int Entry, GameScenePopupIndex Window)[] Marks =
    [
        (Icon.Calendar, "Hud/SevenDays", "Events/SevenDays", 15, GameScenePopupIndex.EventPopup),
        (Icon.Wheel, "Hud/Roulette", "Roulette", 14, GameScenePopupIndex.RoulettePopup),
        (Icon.Calendar, "Hud/Days28", "Days28", 10, GameScenePopupIndex.DailyAttendancePopup),
        (Icon.Trophy, "Hud/Ranking", "Menu/Ranking", 11, GameScenePopupIndex.Ranking_Popup),
        (Icon.Mail, "Hud/Mail", "Mail", 4, GameScenePopupIndex.MailPopup),
    ];

    readonly RoundMark[] _marks;

    public EventRow(Action<GameScenePopupIndex> open)
    {
        Width = 920;
        Height = 88;
        Along = Align.End;
        _marks = [.. Marks.Select(mark => new RoundMark(mark.Icon, mark.Term, mark.Badge, () => open(mark.Window)))];
        foreach (var mark in _marks) Add(mark);
    }

    protected override void OnFrame()
    {
        if (GameManager.instance is not { } hub) return;
        for (int i = 0; i < _marks.Length; i++) _marks[i].Active = hub.unlockMenuGoArr[Marks[i].Entry].Shown;
    }
}
