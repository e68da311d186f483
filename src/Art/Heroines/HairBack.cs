/*
 * Paints the hair that lies behind a head, in two layers. Draw first sends the cut to the method
 * for its tails, braids or locks, then lays the darker mass of hair over their roots. Reach is
 * passed on to most of these methods: locks stretch the y of their lower points, while braids and
 * curls gain more links of the same size. Buns keep a fixed length.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>
/// The hair behind a head. The head's centre is at 0,0 and its half width is 100.
/// Reach stretches hanging locks: 1 for a chibi, more for a tall figure.
/// </summary>
public static class HairBack
{
    const string Dome = "M-101,-4 C-118,-130 118,-130 101,-4 C108,46 88,82 0,84 C-88,82 -108,46 -101,-4Z";

    public static void Draw(Ink ink, Cut cut, SKColor hair, SKColor tie, float reach = 1)
    {
        var back = hair.Shaded(.22f);
        // Cuts without hanging parts have no case here and get only the shape below.
        switch (cut)
        {
            case Cut.Long: Long(ink, back, reach, 0); break;
            case Cut.Wavy: Long(ink, back, reach, 16); break;
            case Cut.TwinTails: TwinTails(ink, hair, tie, reach); break;
            case Cut.LowTwins: LowTwins(ink, hair, tie, reach); break;
            case Cut.Ponytail: Ponytail(ink, hair, tie, reach); break;
            case Cut.Braids: Braids(ink, hair, tie, reach); break;
            case Cut.Buns: Buns(ink, hair, tie); break;
            case Cut.Curls: Curls(ink, hair, tie, reach); break;
        }
        // This has to follow the switch, since it hides where the locks begin. A cut that is
        // neither Bob nor Short gets the Dome.
        ink.Shape(cut switch
        {
            Cut.Bob => "M-102,-10 C-122,-130 122,-130 102,-10 C116,34 122,74 100,104 C90,96 84,92 76,90 C50,100 -50,100 -76,90 C-84,92 -90,96 -100,104 C-122,74 -116,34 -102,-10Z",
            Cut.Short => "M-100,-10 C-118,-130 118,-130 100,-10 L122,22 L102,30 L112,62 L84,60 L80,84 C40,92 -40,92 -80,84 L-84,60 L-112,62 L-102,30 L-122,22Z",
            _ => Dome,
        }, back);
    }

    static void Long(Ink ink, SKColor hair, float reach, float wave)
    {
        // Counts down from the outermost lock, so that inner locks lie over outer ones.
        for (int lock_ = 4; lock_ >= 0; lock_--)
        {
            float x = 14 + lock_ * 20;
            // The wave is added, taken away and added again, which bends the lock. For lock_ = 4
            // and wave 16, x is 94 and the lower points fall at about 121, 97 and 138.
            ink.Twice(() => ink.Lock(hair,
                (x * .9f, -30, 30), (x * 1.12f + wave, 50 * reach, 30), (x * 1.2f - wave, 110 * reach, 24), (x * 1.3f + wave, 176 * reach, 0)));
        }
    }

    static void TwinTails(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        // A wide, darker lock lies under a narrower, brighter one to give depth. Only the last two
        // points use reach, so the tail stays fixed to the head while its end grows.
        ink.Lock(hair.Shaded(.12f), (84, -62, 14), (130, -62, 31), (150, 14, 34), (138, 92 * reach, 26), (158, 166 * reach, 0));
        ink.Lock(hair, (84, -62, 12), (118, -50, 22), (126, 26, 22), (114, 88 * reach, 15), (122, 140 * reach, 0));
        ink.Oval(92, -62, 13, 17, tie);
    });

    static void LowTwins(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        ink.Lock(hair, (76, 44, 14), (106, 74, 26), (112, 120 * reach, 24), (98, 182 * reach, 0));
        ink.Oval(88, 58, 15, 11, tie);
    });

    static void Ponytail(Ink ink, SKColor hair, SKColor tie, float reach)
    {
        ink.Lock(hair.Shaded(.14f), (-50, -92, 14), (-116, -112, 32), (-166, -30, 40), (-150, 70 * reach, 30), (-182, 150 * reach, 0));
        ink.Lock(hair, (-50, -92, 12), (-108, -92, 22), (-136, -20, 26), (-118, 60 * reach, 18), (-136, 112 * reach, 0));
        ink.At(-68, -100, -30, 1, () => ink.Oval(0, 0, 12, 19, tie));
    }

    static void Braids(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        // The cast drops the fraction: reach 1 gives 5 and reach 1.5 gives 7. It must come to at
        // least 1, because links is a divisor below.
        int links = (int)(5 * reach);
        // Runs from the tip up, so each link overlaps the one beneath it. With 5 links this paints
        // 6 ovals, shrinking from 23 at the top to 13 at the tip.
        for (int i = links; i >= 0; i--)
        {
            float size = 23 - i * 10f / links;
            ink.At(100 + 6 * MathF.Sin(i), 40 + i * 24, i % 2 == 0 ? 24 : -24, 1, () => ink.Oval(0, 0, size, size * .8f, hair));
        }
        ink.Oval(100, 48 + links * 24, 12, 9, tie);
        ink.Lock(hair, (100, 56 + links * 24, 9), (102, 76 + links * 24, 0));
    });

    static void Buns(Ink ink, SKColor hair, SKColor tie) => ink.Twice(() =>
    {
        ink.Lock(hair, (86, 30, 14), (104, 80, 14), (96, 130, 0));
        ink.Oval(78, -94, 36, 34, hair);
        ink.Stroke("M60,-104 C70,-122 96,-116 96,-96 C94,-80 74,-80 74,-94", hair.Shaded(.4f), 4);
        ink.At(62, -74, 40, 1, () => ink.Oval(0, 0, 20, 7, tie));
    });

    static void Curls(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        int turns = (int)(6 * reach);
        for (int i = turns; i >= 0; i--)
        {
            // With 6 turns the half width goes from 33 at the top to 11 at the end; the height
            // stays 18.
            float size = 33 - i * 22f / turns;
            ink.At(112 + i * 2, 4 + i * 23, -14, 1, () => ink.Oval(0, 0, size, 18, hair));
        }
        ink.Oval(92, -30, 14, 16, tie);
    });
}
