using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>The days at the left, the missions of the chosen one, and the stair that all of them build.</summary>
public sealed class SevenDaysPage : Row
{
    readonly DayLeaf[] _days;
    readonly DayMissions?[] _missions = new DayMissions?[SevenDayBook.Days];
    readonly Node _shown = new() { Grow = 1 };
    readonly CloudStair _stair = new();
    readonly Refresher _refresher;
    int _chosen;

    public SevenDaysPage()
    {
        Fills = true;
        Gap = 14;
        Items = Align.Stretch;
        _days = [.. Enumerable.Range(0, SevenDayBook.Days).Select(day => new DayLeaf(day + 1, () => Choose(day)))];
        Content = [new Column { Width = 236, Gap = 10, Content = _days }, _shown, _stair];
        _refresher = this.Follows([.. SevenDayBook.Ins.Changes, DataChanged.OnLanguageChanged], Write);
    }

    protected override void OnShown()
    {
        Choose(FirstOfInterest());
        QuestManager.instance.Count(EQuestType.OpenSevendayEvent);
    }

    /// <summary>Where something can be claimed, or else today.</summary>
    static int FirstOfInterest() =>
        (SevenDayBook.Ins.Missions.FirstOrDefault(static mission => mission.State == ClaimState.Ready)?.Day ?? SevenDayBook.Today) - 1;

    void Choose(int day)
    {
        if (_missions[_chosen] is { } before) before.Active = false;
        _chosen = day;
        (_missions[day] ??= _shown.Add(new DayMissions(day + 1))).Active = true;
        _refresher.Ask();
    }

    void Write()
    {
        for (int day = 0; day < _days.Length; day++) _days[day].Write(day == _chosen);
        _missions[_chosen]?.Write();
        _stair.Write();
    }
}
