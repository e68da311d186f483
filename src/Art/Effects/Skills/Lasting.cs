/*
 * Paints the after-effects of a skill over the attack or blessing that HeroineSkills has just
 * drawn. Paint sorts the effect names: two of them have pictures of their own, those in Signs rise
 * as marks, and others are passed over without an error. Each picture gets its own later part of t
 * and draws nothing outside it, so the signs follow the strike.
 */
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>What a skill leaves behind: a weakened enemy, or strength for her own side.</summary>
static class Lasting
{
    /// <summary>
    /// The keys must match the names in the table's also column exactly. Evasion and ArmorBreak are
    /// missing here because Paint handles them itself; adding them would show a rising mark as
    /// well.
    /// </summary>
    static readonly Dictionary<string, (string Mark, uint Main, uint Edge)> Signs = new()
    {
        ["Damage"] = (Marks.Sword, 0xFFC88A, 0xF0504A),
        ["AttackSpeed"] = (Marks.Bolt, 0xFFF08A, 0xF0A030),
        ["MoveSpeed"] = (Marks.Arrow, 0xB8F5A0, 0x38B068),
        ["Accuracy"] = (Marks.Ring, 0xA8E8FF, 0x3F90F0),
        ["CriticalPercent"] = (Marks.Burst, 0xFFD0E0, 0xF04F90),
        ["CriticalDamage"] = (Marks.Star, 0xFFB8B0, 0xE8384A),
        ["ContinuousAttack"] = (Marks.Chevrons, 0xFFE0A0, 0xF08A30),
        ["AttackRange"] = (Marks.Spark, 0xA8FFF0, 0x28B8C0),
        ["SkillDamage"] = (Marks.Hat, 0xE0B8FF, 0x8C50E8),
        ["StaminaRecoveryTime"] = (Marks.Drop, 0xA8F0D0, 0x28B088),
        ["SkillCooldown"] = (Marks.Moon, 0xC0D0FF, 0x5068E0),
    };

    /// <summary>Above is where the heads are that the signs of strength rise from.</summary>
    public static void Paint(SKCanvas canvas, float t, string[] also, float above = 100)
    {
        if (also.Contains("Evasion")) Bind(canvas, t.Part(.3f, 1));
        if (also.Contains("ArmorBreak")) BreakShield(canvas, t.Part(.35f, 1));
        // The order of the list is kept, and a name given twice appears twice.
        string[] gains = [.. also.Where(Signs.ContainsKey)];
        // The marks are centred as a row 62 apart: two stand at -31 and 31, three at -62, 0 and
        // 62. Each starts .08 after its neighbour.
        for (int i = 0; i < gains.Length; i++) Gain(canvas, t.Part(.25f + i * .08f, .95f), gains[i], (i - (gains.Length - 1) / 2f) * 62, above);
    }

    /// <summary>A shield that splits and falls apart.</summary>
    static void BreakShield(SKCanvas canvas, float t)
    {
        if (t is <= 0 or >= 1) return;
        // Only the left half is described, with a jagged edge along the middle. The path is native
        // memory made for this frame, so it is disposed on return.
        using var half = SKPath.ParseSvgPathData("M0,-30 L-26,-21 C-27,5 -19,22 0,32 L6,15 L-5,5 L5,-7 L-6,-15Z");
        // The shield lands at 1.75 times its size and settles to 1.25 before the halves part at
        // .2.
        float apart = 34 * Ease.OutCubic(t.Part(.2f, 1)), alpha = t.Fade(.6f), size = 1.25f + .5f * (1 - Ease.OutCubic(t.Part(0, .25f)));
        // Side 1 is the left half; side -1 mirrors it through the negative scale and also turns
        // its drift and its tilt the other way.
        foreach (int side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Translate(-apart * side, -92 + 60 * t * t);
            canvas.RotateDegrees(-28 * side * t.Part(.2f, 1));
            canvas.Scale(size * side, size);
            canvas.DrawPath(half, Pens.Fill(Colors.Hex(side > 0 ? 0x8CB8F0u : 0x6C98DCu).Faded(alpha)));
            canvas.DrawPath(half, Pens.Stroke(Colors.Hex(0x2F4A80).Faded(alpha), 4));
            canvas.Restore();
        }
    }

    /// <summary>A ring that closes around the feet.</summary>
    static void Bind(SKCanvas canvas, float t)
    {
        if (t is <= 0 or >= 1) return;
        // The ring closes from 138 to 78 in the first 40%, then holds while it fades.
        float radius = 78 + 60 * (1 - Ease.OutCubic(t.Part(0, .4f)));
        // The second ring sits 30 higher and is 12% narrower, which gives the binding some height.
        for (int i = 0; i < 2; i++)
            Strokes.Ring(canvas, 0, -14 - i * 30, radius * (1 - i * .12f), radius * .26f, 9, Tint.Violet, t.Part(0, .2f) * t.Fade(.7f));
    }

    /// <summary>
    /// The lookup in Signs has no fallback and relies on Paint having filtered the names. The mark
    /// rises 130 from the given height, slowing as it goes.
    /// </summary>
    static void Gain(SKCanvas canvas, float t, string kind, float x, float above)
    {
        if (t is <= 0 or >= 1) return;
        var (mark, main, edge) = Signs[kind];
        float y = -above - 130 * Ease.OutCubic(t), size = 2.2f * Ease.OutBack(t.Part(0, .3f)), alpha = t.Fade(.7f);
        Strokes.Glow(canvas, x, y, 56, Colors.Hex(main), .7f * alpha);
        // The coloured mark is about a third larger than the white one over it and forms its rim.
        Sparks.Draw(canvas, mark, x, y, size * 1.32f, 0, Colors.Hex(edge).Faded(alpha));
        Sparks.Draw(canvas, mark, x, y, size * .98f, 0, SKColors.White.Faded(alpha));
    }
}
