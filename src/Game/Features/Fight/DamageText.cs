using Tarnwick.Art.Effects;
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>One number over an enemy. Its signs are packed, five bits each, the last one lowest.</summary>
struct DamageText
{
    const int Bits = 5, Mask = 31;

    /// <summary>Beyond this a number is written in units with a letter.</summary>
    const double WrittenOut = 1e8;

    ulong _signs;

    public NumberKind Kind;
    public Enemy? Over;
    public double BornAt, EndsAt;

    /// <summary>A newer one has risen over the same enemy.</summary>
    public bool IsOld;

    /// <summary>Where it starts, in battle units.</summary>
    public float X, Y;

    public int Length { get; private set; }

    public readonly NumberStyle Style => NumberStyle.All[(int)Kind];

    public readonly int this[int place] => (int)(_signs >> (Length - 1 - place) * Bits) & Mask;

    /// <summary>Signs that have no picture, such as those between groups, are left out.</summary>
    public void InitDamageText(string text)
    {
        (_signs, Length) = (0, 0);
        foreach (char letter in text)
        {
            int sign = DamageGlyphs.Signs.IndexOf(letter);
            if (sign < 0) continue;
            _signs = _signs << Bits | (uint)sign;
            Length++;
        }
    }

    public static string Write(NumberKind kind, double damage) =>
        kind == NumberKind.Miss ? "MISS" : damage < WrittenOut ? ((long)damage).ToString() : ToStringWithUnit.GetDamageText(damage);
}
