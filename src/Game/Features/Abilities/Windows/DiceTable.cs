using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>The leader behind the table on which the dice fall. She is glad from SR on.</summary>
sealed class DiceTable : Node
{
    /// <summary>How high her feet stand above the picture's foot, as the tray does, so that she is behind it in tall ones, too.</summary>
    const float Feet = 250;

    readonly LivingFigure _she;
    readonly DiceTray _tray;

    /// <param name="covered">What lies over its right side.</param>
    public DiceTable(float covered)
    {
        _she = new LivingFigure { Pin = new(.5f, 1, 0, -Feet) };
        _tray = new DiceTray { Fills = true };
        Node Beside(Node shown) => new() { Fills = true, Pad = new(0, 0, covered, 0), Content = [shown] };
        Add(new RoundedView(18)
        {
            Fills = true,
            Content = [new DiceTent(covered) { Fills = true }, Beside(_she), new TableView(covered) { Fills = true }, Beside(_tray)],
        });
    }

    /// <summary>The dice as they fell last.</summary>
    public void Lay(AbilitySet set)
    {
        _she.Who = $"{CharacterInfoManager.instance.Leader.index}_idle";
        _tray.Lay(GradesOf(set));
        _she.Deed = "idle";
    }

    /// <summary>Dice that roll on and on are heard once a throw, by the best of them; what is golden always is.</summary>
    public void Throw(AbilitySet set)
    {
        int[] grades = GradesOf(set);
        int best = grades.Max();
        if (_tray.Throw(grades) || best >= AbilitySet.Golden) AbilityGrade.Sound(best);
        _she.Deed = best >= AbilitySet.Golden ? "cheer" : "idle";
    }

    static int[] GradesOf(AbilitySet set) => [.. set.Places.Where(static place => place.Rolls).Select(static place => place.Grade)];
}
