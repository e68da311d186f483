/*
 * Paints long weapons and a flag held at 0,0, most of them on a common shaft that reaches well
 * below the hand. A method first calls Shaft with the height its head needs, then paints the head
 * over the shaft's top, and last a knot or gem over the joint. The lance has its own short handle
 * instead. Heights are negative because y grows downwards.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Blades and signs on long shafts.</summary>
static class PoleArms
{
    /// <summary>
    /// The top must be negative to lie above the hand. With -130 the shaft runs from 82 to -130,
    /// 212 long, and the gold cap stays at the lower end whatever the top is. Callers pick a top
    /// that lies within their head, so it gets covered.
    /// </summary>
    static void Shaft(Ink ink, SKColor color, float top)
    {
        ink.Taper(color, (0, 82, 6), (0, top, 6));
        ink.Oval(0, 82, 8, 7, Stuff.Gold);
    }

    public static void Scythe(Ink ink, TeamPalette team)
    {
        Shaft(ink, Stuff.Iron, -158);
        ink.Shape("M-14,-166 C40,-216 128,-198 152,-92 C120,-138 66,-156 -6,-136Z", Stuff.Steel);
        ink.Stroke("M10,-170 C62,-190 108,-172 134,-128", team.Gem, 7);
        ink.Shape("M-6,-170 L-34,-178 L-26,-148 L-6,-138Z", Stuff.Steel.Shaded(.2f));
        // The knot covers the spot where shaft, blade and back spike come together.
        ink.Oval(0, -152, 15, 15, team.Trim);
    }

    public static void Spear(Ink ink, TeamPalette team)
    {
        Shaft(ink, Stuff.Wood, -130);
        ink.Shape("M0,-214 C22,-176 20,-150 0,-128 C-20,-150 -22,-176 0,-214Z", Stuff.Steel);
        ink.Stroke("M0,-196 L0,-146", team.Gem, 5);
        ink.Taper(team.Main, (0, -126, 9), (18, -108, 11), (34, -76, 0));
        ink.Oval(0, -126, 12, 8, Stuff.Gold);
    }

    public static void Halberd(Ink ink, TeamPalette team)
    {
        Shaft(ink, team.Main.Shaded(.35f), -150);
        ink.Shape("M0,-222 L13,-182 L7,-150 L-7,-150 L-13,-182Z", Stuff.Steel);
        ink.Shape("M4,-166 C30,-188 62,-182 70,-156 C74,-128 62,-104 44,-92 C42,-112 26,-122 4,-122Z", Stuff.Steel);
        ink.Shape("M-4,-158 L-46,-168 L-30,-142 L-4,-130Z", Stuff.Steel.Shaded(.15f));
        ink.Taper(team.Trim, (0, -112, 7), (-16, -92, 10), (-20, -56, 0));
        ink.Oval(0, -142, 11, 11, team.Gem);
    }

    public static void Trident(Ink ink, TeamPalette team)
    {
        Shaft(ink, Stuff.Gold.Shaded(.2f), -140);
        // The side prongs begin at x = 0, so the middle prong has to be painted after them to
        // cover the seam. It is also taller, with its tip at -222 against -196.
        ink.Twice(() => ink.Shape("M0,-122 C30,-126 44,-146 42,-196 L28,-176 C28,-152 18,-142 0,-142Z", Stuff.Steel));
        ink.Shape("M0,-222 L14,-188 L7,-182 L7,-128 L-7,-128 L-7,-182 L-14,-188Z", Stuff.Steel);
        ink.Oval(0, -130, 12, 12, team.Gem);
    }

    public static void Lance(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main.Shaded(.3f), (0, 54, 7), (0, 0, 8));
        ink.Shape("M-24,-22 C-16,-100 -6,-170 0,-226 C6,-170 16,-100 24,-22Z", Stuff.Steel);
        // The stripes get shorter towards the tip, reaching 15, 11 and 6 to the left, to stay on
        // the narrowing cone.
        ink.Stroke("M-15,-56 L14,-66 M-11,-98 L10,-106 M-6,-140 L6,-146", team.Main, 8);
        ink.Shape("M-40,-8 C-38,-40 38,-40 40,-8 Q0,8 -40,-8Z", Stuff.Gold);
        ink.Oval(0, -20, 8, 8, team.Gem);
    }

    public static void Banner(Ink ink, TeamPalette team)
    {
        Shaft(ink, Stuff.Wood, -206);
        // The cloth hangs only to the right, from x 6 to 112, with a notch in its free edge at x
        // 96.
        ink.Shape("M6,-200 C40,-186 70,-214 112,-196 L96,-160 L112,-120 C70,-138 40,-110 6,-124Z", team.Main);
        ink.Stroke("M12,-192 C42,-180 70,-204 104,-190 M12,-132 C42,-120 70,-144 104,-128", team.Trim, 5);
        ink.At(50, -160, 0, .62f, () => Motifs.Star(ink, Stuff.Gold));
        ink.Shape("M0,-238 L12,-214 L0,-200 L-12,-214Z", Stuff.Gold);
    }
}
