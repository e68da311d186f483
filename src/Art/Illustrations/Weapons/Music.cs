/*
 * Paints instruments around the hand that holds them, with y negative upwards. Bodies come first,
 * then strings, holes and fittings, because later shapes cover earlier ones. Lute, Flute and Harp
 * add floating notes through Note, which draws one at a given place and size; Microphone and Bell
 * do without.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Instruments.</summary>
static class Music
{
    /// <summary>Held at its neck; the body rests before her waist.</summary>
    public static void Lute(Ink ink, Sitter she)
    {
        ink.Shape("M-12,44 C-62,60 -84,120 -70,168 C-56,210 56,210 70,168 C84,120 62,60 12,44Z", Colors.Hex(0xD98A44));
        ink.Stroke("M-58,150 C-50,190 50,190 58,150", Colors.Hex(0xD98A44).Shaded(.5f), 3);
        ink.Oval(0, 116, 24, 24, Colors.Hex(0x5A3440));
        ink.Canvas.DrawCircle(0, 116, 30, Pens.Stroke(she.Metal, 4));
        ink.Shape("M-10,70 L-8,-80 L8,-80 L10,70Z", WeaponBook.Wood.Shaded(.2f));
        ink.Shape("M-14,-76 L-18,-130 Q0,-146 18,-130 L14,-76Z", she.Dyes.Main);
        ink.Twice(() => { ink.Dot(20, -92, 5, 4, she.Metal); ink.Dot(22, -112, 5, 4, she.Metal); });
        ink.Stroke("M-5,-100 L-7,168 M0,-104 L0,168 M5,-100 L7,168", SKColors.White.WithAlpha(220), 1.6f);
        // The bridge spans y 164 to 174 and covers the lower ends of the strings at 168, so it has
        // to be painted after them.
        ink.Shape("M-22,164 L22,164 L20,174 L-20,174Z", WeaponBook.Wood);
        Note(ink, she, -70, -40, .8f);
    }

    /// <summary>Its upper end points away from her mouth; the notes stand upright beside it.</summary>
    public static void Flute(Ink ink, Sitter she)
    {
        ink.Taper(she.Dyes.Gem.Lit(.3f), (0, 158, 6.4f), (0, -98, 6.4f));
        foreach (float y in (float[])[150, 34, -78]) ink.Taper(she.Metal, (0, y - 5, 8), (0, y + 5, 8));
        foreach (float y in (float[])[54, 8, -14, -36, -56]) ink.Dot(-1, y, 2.6f, 3.4f, Colors.Ink);
        ink.Taper(she.Dyes.Trim, (0, -96, 3), (14, -112, 5), (44, -108, 5), (74, -118, 0));
        // The flute is painted in a turned frame; the opposite angle cancels that turn for the
        // notes. With the weapon at 40 degrees they get -40, and only the 12 degrees of Note
        // itself remain.
        float upright = -she.Stance.WeaponDegrees;
        // The outer At sets place and counter-turn, so Note gets 0, 0 and the size alone. The
        // places themselves still turn with the flute.
        foreach (var (x, y, size) in ((float, float, float)[])[(-50, -128, 1), (-104, -92, .8f), (-86, -166, .66f)])
            ink.At(x, y, upright, 1, () => Note(ink, she, 0, 0, size));
    }

    public static void Microphone(Ink ink, Sitter she)
    {
        ink.Taper(she.Dyes.Main.Shaded(.3f), (0, 44, 7), (0, -24, 11));
        ink.Oval(0, -42, 20, 22, WeaponBook.Steel);
        ink.Stroke("M-14,-52 L12,-30 M-4,-60 L17,-42 M-18,-40 L4,-24 M12,-54 L-14,-30 M17,-42 L-4,-23 M3,-61 L-18,-42", WeaponBook.Steel.Shaded(.6f), 1.8f);
        // This collar hides the seam between the handle, which ends at -24, and the head.
        ink.Stroke("M-13,-24 Q0,-16 13,-24", she.Metal, 6);
    }

    public static void Harp(Ink ink, Sitter she)
    {
        // Seven strings stand 14 apart, from x -44 to 40. The middle one reaches highest, to -178,
        // and the outermost end at -163, while the lower ends rise by 2 from string to string.
        for (int i = 0; i < 7; i++) ink.Stroke($"M{-44 + i * 14},{-30 - i * 2} L{-44 + i * 14},{-178 + MathF.Abs(i - 3) * 5}", SKColors.White, 2);
        ink.Taper(she.Metal, (0, 6, 13), (-58, -30, 13), (-74, -110, 11), (-56, -190, 10), (-84, -216, 7), (-104, -196, 0));
        ink.Taper(she.Metal, (0, 6, 13), (58, -30, 13), (74, -110, 11), (56, -190, 10), (84, -216, 7), (104, -196, 0));
        ink.Taper(she.Metal.Shaded(.08f), (-62, -182, 8), (0, -194, 7), (62, -182, 8));
        ink.Oval(0, -4, 12, 12, she.Dyes.Gem);
        Note(ink, she, 120, -150, .9f);
    }

    /// <summary>A handle with a crown of small bells.</summary>
    public static void Bell(Ink ink, Sitter she)
    {
        ink.Taper(she.Dyes.Main, (0, 46, 8), (0, -60, 7));
        ink.Glow(0, -120, 90, she.Metal.WithAlpha(130));
        // Three tiers narrow towards the top, with three bells on each. The wire's control point
        // lies 14 below its ends, so it sags by 7, and the bells hang at y + 8 to follow it.
        foreach (var (y, wide) in ((float, float)[])[(-70, 46), (-112, 32), (-150, 17)])
        {
            ink.Wire($"M{-wide},{y} Q0,{y + 14} {wide},{y}", she.Metal, 4);
            foreach (float x in (float[])[-wide, 0, wide])
            {
                // On the top tier the bells stand 17 apart with a radius of 13 and overlap;
                // drawing the slit straight after its bell lets the next bell cover it.
                ink.Oval(x, y + 8, 13, 13, she.Metal.Lit(.15f));
                ink.Stroke($"M{x - 7},{y + 11} L{x + 7},{y + 11} M{x},{y + 11} L{x},{y + 17}", she.Metal.Shaded(.8f), 2.4f);
            }
        }
        // The middle ribbon uses .2 instead of 0, so it swings slightly to the right, ending at x
        // 6.8 between -34 and 34.
        foreach (float way in (float[])[-1, .2f, 1]) ink.Taper(she.Dyes.Trim, (0, 50, 4), (way * 22, 90, 7), (way * 16, 140, 6), (way * 34, 184, 0));
    }

    static void Note(Ink ink, Sitter she, float x, float y, float size) => ink.At(x, y, 12, size, () =>
    {
        // The stem starts at (9,0), inside the oval of the head, which is painted afterwards and
        // hides the joint.
        ink.Wire("M9,0 L9,-34 Q22,-30 24,-18", she.Dyes.Gem, 4);
        ink.Oval(0, 2, 10, 7.5f, she.Dyes.Gem);
    });
}
