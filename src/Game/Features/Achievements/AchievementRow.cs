using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>An achievement with its medal, its next step and what that pays.</summary>
sealed class AchievementRow : Row
{
    const float ExSize = 48;

    readonly Achievement _achievement;
    readonly Medal _medal;
    readonly GoalRow _row;

    public AchievementRow(Achievement achievement, Action claim)
    {
        _achievement = achievement;
        Name = achievement.Name;
        Height = 75;
        _medal = new Medal(achievement.Picture);
        var name = Words.Term(achievement.Name, Style.BodyText);
        _row = achievement.Reward is { } reward ? new GoalRow(_medal, name, reward, claim) : new GoalRow(_medal, name, ExThings(achievement), claim);
        if (achievement.Reward is null) _row.Place.LetsChoose();
        _row.Height = Height;
        Add(_row.Growing());
    }

    /// <summary>What can be claimed comes first, what is finished last.</summary>
    public int Place => _achievement.State switch { ClaimState.Ready => 0, ClaimState.Taken => 2, _ => 1 };

    public void Show()
    {
        var state = _achievement.State;
        _medal.Show(_achievement.Claimed.Value, state == ClaimState.Taken);
        _row.Show(_achievement.Now, _achievement.Goal, state, _achievement.Standing);
        _row.Place.Waiting = _achievement.Reward is null ? 0 : _achievement.Waiting;
    }

    static Row ExThings(Achievement achievement)
    {
        var gear = AchievementBook.GearOf(achievement);
        return new Row { Width = 104, Along = Align.End, Content = [new IconView(gear.PictureOf(24), ExSize), new IconView(gear.PictureOf(25), ExSize)] };
    }
}
