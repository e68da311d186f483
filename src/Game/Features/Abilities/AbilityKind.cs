/*
 * Reads the ability kinds from a built-in table once, then looks up and writes their gain by
 * grade.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>What an ability can make better.</summary>
public sealed class AbilityKind
{
    /// <summary>
    /// AbilityPlace stores a position in this array, not Number, so moving rows changes what stored
    /// slots mean.
    /// </summary>
    static readonly AbilityKind[] Kinds = GameTable.Open("ability-effects.csv").Read(static row => new AbilityKind(row));

    readonly bool _isPercent;

    AbilityKind(CsvRow row)
    {
        Number = row.Int("kind");
        Name = row.Text("nameKey");
        Picture = row.Text("icon");
        _isPercent = row.Bool("isPercent");
    }

    public static IReadOnlyList<AbilityKind> All => Kinds;

    public int Number { get; }
    public string Name { get; }
    public string Picture { get; }

    public float Gain(int grade) => EnvVar.abilityEffects[Number][grade];

    /// <summary>
    /// Halves round to even: a gain of .125 gives +12% as a percentage.
    /// </summary>
    public string Write(float gain) => _isPercent ? $"+{MathF.Round(gain * 100)}%" : "+" + gain.ToString("0.##", Numbers.Marks);
}
