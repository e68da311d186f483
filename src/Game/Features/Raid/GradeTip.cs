using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What a grade asks against a boss, and what it pays a day.</summary>
sealed class GradeTip : Panel
{
    public GradeTip(RaidGrade grade, RaidBoss boss) : base(Style.Bubble)
    {
        Pad = new(18, 12);
        double goal = boss.GoalOf(grade);
        var needs = goal > 0
            ? Words.Term("Raid/FromDamage", Style.BodyText, Align.Start, Words.Amount(goal))
            : Words.Term("Raid/AnyDamage", Style.BodyText);
        Add(new Column { Gap = 6, Content = [needs, new GoodsList(GradeReward.Of(grade), 32)] });
    }
}
