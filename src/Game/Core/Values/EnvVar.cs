using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>The tables of the abilities.</summary>
public static class EnvVar
{
    static readonly string[] Grades = ["grade0", "gradeN", "gradeC", "gradeR", "gradeSR", "gradeUR"];

    /// <summary>What an ability gives, by kind and grade.</summary>
    public static readonly float[][] abilityEffects =
        GameTable.Open("ability-effects.csv").Read(row => Grades.Select(grade => row.Float(grade)).ToArray());
}
