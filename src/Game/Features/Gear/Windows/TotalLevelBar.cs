/*
 * Shows the summed level of the classes as a line of ten steps, with the attack bonus reached so
 * far beside it. Show reads the total from ClassPlace and has to be called when it changes; it
 * stores the level, from which the bonus, the tip and the painting are worked out.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>The levels of all classes together: ten steps, each with more attack.</summary>
sealed class TotalLevelBar : Panel
{
    const int Steps = 10;

    readonly Label _total = new(Style.BodyText) { Name = "total" }, _bonus = new(Style.BodyText);
    readonly Painting _steps;
    int _level;

    public TotalLevelBar() : base(Style.Well)
    {
        Height = 62;
        _steps = new Painting(PaintSteps, 6) { Grow = 1, Height = 34 };
        Tip = MakeTip;
        Add(new Row { Fills = true, Pad = new(16, 0), Gap = 12, Content = [_total, _steps, new IconView(Icon.Sword, 30), _bonus] });
    }

    /// <summary>
    /// Whole steps, since the division drops the rest: were a step 50 levels, level 120 would give
    /// 2. Levels past the last step add nothing.
    /// </summary>
    int Reached => Math.Min(Steps, _level / ClassEquipStats.LevelsPerStep);

    public void Show()
    {
        int level = ClassPlace.TotalLevel;
        // Compared with the old level, so the line is painted anew just when it would differ.
        if (level != _level) _steps.PaintAnew();
        _level = level;
        (_total.Term, _total.Values) = ("New/ClassEquipTotalLV", [_level]);
        (_bonus.Term, _bonus.Values) = ("Gear/TotalBonus", [Words.Whole(Reached * ClassEquipStats.DamagePerStep)]);
    }

    Panel MakeTip()
    {
        // With the last step reached, the tip goes on showing that one.
        int next = Math.Min(Steps, Reached + 1);
        object[] values = [next * ClassEquipStats.LevelsPerStep, Words.Whole(next * ClassEquipStats.DamagePerStep)];
        return new(Style.Bubble) { Pad = new(18, 12), Content = [new Label(Style.BodyText) { Term = "Gear/NextBonus", Values = values }] };
    }

    void PaintSteps(Ink ink, SKSize size)
    {
        // Counted in steps, less the half by which circles sit inside their cells: two steps give
        // 1.5, the centre of the second circle. Below one step the clamp to .5 leaves the line
        // without length, and at the top it ends in the last circle.
        float each = size.Width / Steps, y = size.Height / 2, way = Math.Clamp(_level / (float)ClassEquipStats.LevelsPerStep - .5f, .5f, Steps - .5f);
        ink.Canvas.DrawLine(each / 2, y, size.Width - each / 2, y, Pens.Stroke(Style.PlumDeep, 12));
        ink.Canvas.DrawLine(each / 2, y, each * way, y, Pens.Stroke(Style.Honey, 6));
        for (int i = 0; i < Steps; i++)
        {
            ink.Canvas.DrawCircle(each * (i + .5f), y, 12, Pens.Fill(Style.PlumDeep));
            ink.Canvas.DrawCircle(each * (i + .5f), y, 9, Pens.Fill(i < Reached ? Style.StarLit : Style.Plum));
        }
    }
}
