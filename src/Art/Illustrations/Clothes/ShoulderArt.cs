/*
 * Draws at most one piece on top of a shoulder, chosen from the costume. Draw moves the origin to
 * the root of the arm and mirrors it for the left side, so each piece is written once, with
 * positive x pointing outward.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>What lies on the shoulder: plates, puffs, epaulettes, the edge of a mantle.</summary>
static class ShoulderArt
{
    public static void Draw(Ink ink, Sitter she, Limb arm)
    {
        // The first match wins. A robe with puff sleeves, as in the third cut of Frills, therefore
        // gets a mantle and no puff, and a uniform that isn't rich gets nothing.
        Action<Ink, Sitter>? piece = she.Costume switch
        {
            { Sleeve: Sleeve.Plate } => Pauldron,
            { Top: Top.Robe } => Mantle,
            { Sleeve: Sleeve.Puff } => Puff,
            { Sleeve: Sleeve.Cuffed } when she.Rich && she.Costume.Top == Top.Uniform => Epaulette,
            _ => null,
        };
        if (piece is null) return;
        ink.Canvas.Save();
        ink.Canvas.Translate(arm.Root.X, arm.Root.Y);
        // The side is read from the sign of the root's x, which must not be 0: a scale of 0 would
        // flatten the piece to nothing.
        ink.Canvas.Scale(MathF.Sign(arm.Root.X), 1);
        piece(ink, she);
        ink.Canvas.Restore();
    }

    static void Pauldron(Ink ink, Sitter she)
    {
        // The plates go from the lowest to the highest, each covering the upper edge of the one
        // before; a cuirass has one more at the bottom.
        if (she.Costume.Top == Top.Cuirass) ink.Shape("M-8,10 C2,-10 44,-6 50,40 C34,32 12,34 -2,40Z", she.Steel.Shaded(.1f));
        ink.Shape("M-14,-2 C-2,-34 42,-28 46,20 C30,12 8,14 -6,22Z", she.Steel);
        ink.Shape("M-16,-10 C2,-42 40,-34 43,0 C26,-6 6,-4 -10,6Z", she.Dyes.Main);
        ink.Stroke("M-10,5 C6,-5 26,-7 43,-1 M-5,21 C8,13 30,11 45,19", she.Metal, 4);
        if (she.Rich) ink.Oval(14, -18, 6.5f, 6.5f, she.Dyes.Gem);
    }

    static void Puff(Ink ink, Sitter she)
    {
        ink.Beads("M-12,26 Q10,40 33,22", SKColors.White, 10, 8);
        ink.Shape("M-14,-10 C4,-36 44,-22 38,18 Q14,36 -12,24 C-18,12 -18,0 -14,-10Z", she.Dyes.Main.Lit(.1f));
        ink.Stroke("M2,-14 Q-2,6 4,24 M18,-16 Q22,4 20,22", she.Dyes.Main.Shaded(.45f).WithAlpha(160), 2.4f);
        ink.Stroke("M-11,21 Q14,32 36,16", she.Metal, 4);
    }

    static void Mantle(Ink ink, Sitter she)
    {
        ink.Shape("M-24,-16 C0,-30 34,-22 42,34 Q18,46 -10,36 C-18,20 -22,2 -24,-16Z", she.Dyes.Main);
        ink.Stroke("M-10,30 Q18,39 40,28", she.Metal, 3.6f);
        if (she.Rich) ink.At(14, 6, 12, .3f, () => Heroines.Motifs.Star(ink, she.Metal));
    }

    static void Epaulette(Ink ink, Sitter she)
    {
        // The fringe goes first so that the pad hides where it is attached.
        ink.Beads("M2,4 Q20,2 32,14", she.Metal.Shaded(.12f), 9, 8);
        ink.Beads("M4,10 Q20,8 31,20", she.Metal.Shaded(.2f), 6, 8);
        ink.Shape("M-20,-14 C0,-30 32,-22 37,6 C20,-3 4,-3 -14,3Z", she.Metal);
    }
}
