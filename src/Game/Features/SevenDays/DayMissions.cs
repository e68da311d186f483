using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>The missions of one day.</summary>
sealed class DayMissions : Column
{
    const float PictureSize = 72, RewardWidth = 92;

    readonly int _day;
    readonly (SevenDayMission Mission, GoalRow Row)[] _rows;

    public DayMissions(int day)
    {
        _day = day;
        Fills = true;
        Gap = 10;
        _rows = [.. SevenDayBook.Ins.Of(day).Select(static mission => (mission, MakeRow(mission)))];
        Content = _rows.Select(static row => row.Row);
    }

    public void Write()
    {
        string opens = SevenDayBook.WhenOpens(_day);
        foreach (var (mission, row) in _rows)
        {
            var state = mission.State;
            row.Show(mission.Done, mission.Goal, state == ClaimState.Closed ? ClaimState.Counting : state);
            if (state == ClaimState.Closed) row.Place.Show(state, opens);
        }
    }

    static GoalRow MakeRow(SevenDayMission mission)
    {
        var name = Words.Term(mission.Name, Style.BodyText, Align.Start, Words.Whole(mission.Goal));
        var row = new GoalRow(new PatchedIcon(mission.Picture, mission.Ground, PictureSize), name, MakeReward(mission), () => SevenDayBook.Claim(mission)) { Grow = 1 };
        row.Place.Height = 58;
        return row;
    }

    static Column MakeReward(SevenDayMission mission)
    {
        var look = RewardLook.Of(mission.Gift.Promised);
        return new()
        {
            Width = RewardWidth,
            Along = Align.Center,
            Items = Align.Center,
            Content = [new IconView(look.Icon, 48), Words.Plain(look.Count, Style.BodyText, Align.Center)],
        };
    }
}
