using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Missions;

/// <summary>All missions of a board, and what comes after them.</summary>
sealed class MissionPage : Column
{
    const float Between = 7;

    /// <summary>More of them scroll, beside their bar.</summary>
    const int InView = 10;

    readonly MissionBoard _board;
    readonly (Mission Mission, Label Name, GoalRow Row)[] _rows;
    readonly ClaimFoot _foot;

    /// <param name="next">What the foot says at its left.</param>
    /// <param name="claimed">Told of each claim that the player makes.</param>
    public MissionPage(MissionBoard board, Node next, Action claimed)
    {
        _board = board;
        _rows = [.. board.Missions.Select(mission => MakeRow(mission, claimed))];
        _foot = new ClaimFoot(next, board.ClaimAll + claimed);
        Fills = true;
        Gap = Style.Gap;
        var pad = new Pad(0, 0, _rows.Length > InView ? Style.Margin : 0, 0);
        Add(new ScrollView(new Column { Gap = Between, Pad = pad, Content = _rows.Select(static row => row.Row) }) { Grow = 1, Bar = Style.Track });
        Add(_foot);
        this.Follows([.. board.Missions.SelectMany(static mission => mission.Changes)], Write);
    }

    static (Mission, Label, GoalRow) MakeRow(Mission mission, Action claimed)
    {
        var name = Words.Term(mission.Name, Style.BodyText);
        var picture = new PatchedIcon(mission.Picture, Grounds.Of(mission.Ground));
        return (mission, name, new GoalRow(picture, name, mission.Reward, (() => MissionBoard.Claim(mission)) + claimed));
    }

    void Write()
    {
        foreach (var (mission, name, row) in _rows)
        {
            string goal = Words.Whole(mission.Goal);
            if (name.Values is not [string shown] || shown != goal) name.Values = [goal];
            row.Show(mission.Done, mission.Goal, mission.State);
            row.Place.Waiting = mission.Waiting;
        }
        int waiting = _rows.Count(static row => row.Mission.State == ClaimState.Ready);
        _foot.Show(waiting, waiting > 0 || _board.Missions.Any(static mission => mission.State == ClaimState.Again));
    }
}
