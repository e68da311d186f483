/*
 * Lays out sample places in two groups: wide ones for abilities, and a grid of five columns for
 * stars. Both iterators take their open places from Make and fill them with Show. Closed also
 * starts from Make, but fills the place with ShowClosed.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Rolled values in every grade. A click on one flashes it; held ones stay.</summary>
sealed class RollsPage : Row
{
    public RollsPage()
    {
        Fills = true;
        Gap = Style.Edge * 2;
        Items = Align.Start;
        Add(new Column { Width = 980, Gap = 10, Content = [.. Abilities()] });
        Add(new Grid { Width = 670, Columns = 5, CellHeight = 106, Gap = 10, Content = Stars() });
    }

    static IEnumerable<RolledPlace> Abilities()
    {
        (RolledGrade Grade, Icon Picture, string Stat, string Value, bool IsLocked)[] rolled =
        [
            (RolledGrade.UR, Icon.Power, "New/Attack_Power", "+200%", true),
            (RolledGrade.SR, Icon.Meteor, "New/Skill_Damage", "+50%", false),
            (RolledGrade.R, Icon.GoldGain, "New/Gold_Gain", "+20%", false),
            (RolledGrade.C, Icon.ExpGain, "New/Experience_Gain", "+15%", true),
            (RolledGrade.N, Icon.Boot, "New/Movement_Speed", "+0.5", false),
        ];
        foreach (var (grade, picture, stat, value, isLocked) in rolled)
        {
            var place = Make(isWide: true);
            place.Tell(IconPictures.Name(picture), stat);
            place.Show(grade, value, isLocked);
            yield return place;
        }
        // Both closed places stand at 86, one on the way to 100 and one to 150; only the first is
        // marked as next.
        yield return Closed(new("100", IsNext: true, IconPictures.Name(Icon.Star), 86, 100), isWide: true);
        yield return Closed(new("150", Picture: IconPictures.Name(Icon.Star), Now: 86, Goal: 150), isWide: true);
    }

    static IEnumerable<RolledPlace> Stars()
    {
        foreach (var grade in Enum.GetValues<RolledGrade>())
        {
            var place = Make(isWide: false);
            // The number grows with the enum's value: 0 gives +0.3%, 3 gives +2.4%. Grades above R
            // are shown locked.
            place.Show(grade, $"+{(int)grade * .7f + .3f:0.#}%", isLocked: grade > RolledGrade.R);
            yield return place;
        }
        // Four closed places, from 700 to 1000; only the first is the next.
        for (int level = 700; level <= 1000; level += 100) yield return Closed(new($"Lv. {level}", IsNext: level == 700), isWide: false);
    }

    static RolledPlace Make(bool isWide)
    {
        // The click handler needs the place that is still being made. It captures the variable,
        // which is set by the time anyone can click.
        RolledPlace place = null!;
        return place = new RolledPlace(() => place.Flash(), isWide) { Height = isWide ? 96 : float.NaN };
    }

    static RolledPlace Closed(Opening opening, bool isWide)
    {
        var place = Make(isWide);
        place.ShowClosed(opening);
        return place;
    }
}
