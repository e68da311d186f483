/*
 * Paints the part of the costume that hangs behind the figure, chosen by Costume.Tail. Each
 * routine works from back to front: lining or shaded cloth, then the outer cloth, then folds, trim
 * and ornament. Coordinates have x = 0 on the middle line and y growing downward, so the hems lie
 * at the values nearest 0. Where both halves are alike, one is written for positive x and
 * ink.Twice supplies the other.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>What hangs behind her: tails of a coat, a train, a cloak, ribbons.</summary>
static class TailArt
{
    public static void Draw(Ink ink, Sitter she)
    {
        switch (she.Costume.Tail)
        {
            case Tail.Coat: Coat(ink, she); break;
            case Tail.Train: Train(ink, she); break;
            case Tail.Cloak: Cloak(ink, she); break;
            // Ribbons are left out when her back already carries them; the case then fails to
            // match and nothing is drawn, as for a tail not listed here.
            case Tail.Ribbons when she.Look.Back != Heroines.Back.Ribbons: Ribbons(ink, she); break;
        }
    }

    static void Coat(Ink ink, Sitter she)
    {
        // The lining spans both halves in one piece and goes first, so it shows in the gap between
        // the tails.
        ink.Shape("M-30,-500 C-60,-400 -70,-260 -64,-150 L0,-210 L64,-150 C70,-260 60,-400 30,-500Z", she.Accent.Shaded(.35f));
        ink.Twice(() =>
        {
            ink.Shape("M22,-516 C84,-450 138,-320 158,-150 Q128,-134 104,-146 L88,-116 C80,-250 56,-390 16,-490Z", she.Dyes.Main);
            ink.Stroke("M50,-470 C92,-370 116,-270 124,-146", she.Dyes.Main.Shaded(.5f).WithAlpha(150), 4);
            ink.Stroke("M156,-156 Q128,-142 103,-153 L88,-124 C80,-250 56,-390 18,-488", she.Metal, 4);
        });
    }

    static void Train(Ink ink, Sitter she)
    {
        // The right half repeats the lower edge of the cloth shape below, from 204,-52 to 62,-40.
        // If the cloth's edge moves, this line must move with it, or trim and beads leave the hem.
        const string Hem = "M-204,-52 Q-168,-80 -134,-44 Q-98,-72 -62,-40 M62,-40 Q98,-72 134,-44 Q168,-80 204,-52";
        ink.Shape("M-40,-500 C-84,-400 -120,-220 -128,-80 L-20,-130 L0,-400 L20,-130 L128,-80 C120,-220 84,-400 40,-500Z", she.Dyes.Second.Shaded(.28f));
        // Beads come before the cloth, which covers their inner part and leaves a frill along the
        // hem.
        ink.Beads(Hem, SKColors.White, 16, 14);
        ink.Twice(() =>
        {
            ink.Shape("M34,-512 C108,-410 178,-240 204,-52 Q168,-80 134,-44 Q98,-72 62,-40 C66,-200 52,-370 14,-470Z", she.Dyes.Main);
            ink.Stroke("M56,-456 C110,-340 140,-200 150,-76 M40,-444 C84,-320 100,-190 102,-80", she.Dyes.Main.Shaded(.5f).WithAlpha(150), 4);
            ink.Stroke("M74,-440 C130,-320 164,-200 180,-84", she.Dyes.Main.Lit(.5f).WithAlpha(120), 5);
        });
        ink.Stroke(Hem, she.Metal, 6);
        Embroidery.Sew(ink, she, 1.15f, (-162, -106), (-100, -94), (-134, -150), (162, -106), (100, -94), (134, -150));
        // The hem line once more, 20 units higher and thinner, as a second row of trim.
        ink.At(0, -20, 0, 1, () => ink.Stroke(Hem, she.Metal.Lit(.2f), 2.6f));
    }

    static void Cloak(Ink ink, Sitter she)
    {
        // This curve is also the lower edge of the lining; keep the two alike.
        const string Hem = "M-196,-92 Q-162,-118 -130,-78 Q-92,-104 -52,-62 Q-10,-86 32,-58 Q74,-82 112,-62 Q128,-78 138,-98";
        var outer = she.Dyes.Main.Shaded(.12f);
        var lining = she.Accent.Shaded(.42f);
        ink.Shape("M-48,-650 C-112,-560 -172,-320 -196,-92 Q-162,-118 -130,-78 Q-92,-104 -52,-62 Q-10,-86 32,-58 Q74,-82 112,-62 Q128,-78 138,-98 C138,-300 104,-560 48,-650Z", lining);
        ink.Stroke("M-50,-560 C-70,-400 -66,-220 -52,-70 M50,-560 C66,-400 46,-220 34,-66", lining.Shaded(.6f).WithAlpha(170), 6);
        // Stroked before the outer flaps, so that they cover both ends of the trim.
        ink.Stroke(Hem, she.Metal, 5);
        ink.Shape("M-40,-654 C-118,-590 -190,-300 -212,-88 Q-186,-106 -162,-84 Q-140,-100 -116,-96 C-112,-260 -104,-440 -60,-600Z", outer);
        // The flaps differ, so Twice cannot be used. At the hem the left is 96 wide (-212 to -116)
        // and the right 48 (108 to 156), which is why three of the four motifs sit on the left.
        ink.Shape("M40,-654 C110,-590 146,-320 156,-94 Q134,-108 108,-82 C104,-260 96,-440 60,-600Z", outer);
        ink.Stroke("M-84,-560 C-130,-420 -160,-260 -164,-92 M84,-560 C116,-420 128,-260 130,-96", outer.Shaded(.5f).WithAlpha(150), 4);
        Embroidery.Sew(ink, she, 1.25f, (-182, -136), (-142, -140), (-170, -190), (134, -140));
        ink.Stroke("M-62,-596 C-104,-440 -112,-260 -116,-98 M61,-596 C96,-440 104,-260 108,-84", she.Metal, 4);
    }

    static void Ribbons(Ink ink, Sitter she)
    {
        var cloth = she.Accent;
        Streamer.Draw(ink, cloth.Shaded(.18f), (20, -510, 8), (92, -470, 13), (124, -370, 11), (112, -280, 13), (132, -206, 14));
        Streamer.Draw(ink, cloth.Shaded(.18f), (-20, -510, 8), (-98, -476, 13), (-146, -390, 11), (-140, -290, 13), (-170, -216, 14));
        // Drawn after the two darker streamers and in the full colour, so it seems nearer.
        Streamer.Draw(ink, cloth, (-20, -510, 8), (-82, -446, 14), (-104, -330, 12), (-94, -230, 14), (-114, -150, 15));
        // The bow comes last and covers the place where the streamers begin.
        ink.Twice(() => ink.Shape("M10,-512 C48,-574 104,-566 110,-536 C112,-504 96,-472 78,-468 C50,-470 26,-490 10,-512Z", cloth));
    }
}
