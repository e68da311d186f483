/*
 * Paints the hair that lies behind the head in two steps: first the hanging or tied part that the
 * cut calls for, then a solid cap over the roots of it. The loose styles are drawn here and the
 * tied ones mostly in TiedHair. Loose hair gets a darker shade of the colour, while tails get the
 * full colour along with a tie. Reach scales only the lower points of a lock, so longer hair still
 * starts at the same place on the head.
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
        switch (cut)
        {
            case Cut.Long: Long(ink, back, reach, 0); break;
            case Cut.Wavy: Long(ink, back, reach, 16); break;
            case Cut.TwinTails: TwinTails(ink, hair, tie, reach); break;
            case Cut.LowTwins: LowTwins(ink, hair, tie, reach); break;
            case Cut.Ponytail: TiedHair.Ponytail(ink, hair, tie, reach); break;
            case Cut.SideTail: TiedHair.SideTail(ink, hair, tie, reach); break;
            case Cut.TopKnot: TiedHair.TopKnot(ink, hair, tie, reach); break;
            case Cut.Braids: TiedHair.Braids(ink, hair, tie, reach); break;
            case Cut.OneBraid: TiedHair.OneBraid(ink, hair, tie, reach); break;
            case Cut.Buns: TiedHair.Buns(ink, hair, tie); break;
            case Cut.Curls: TiedHair.Curls(ink, hair, tie, reach); break;
            case Cut.Mane: Mane(ink, back, reach); break;
            case Cut.Hime: Hime(ink, back, reach); break;
            case Cut.Cloud: Cloud(ink, back); break;
        }
        // This comes after the locks so that it covers where they begin. Bob and Short have no
        // case above and consist of this shape alone; the other cuts share the dome.
        ink.Shape(cut switch
        {
            Cut.Bob => "M-102,-10 C-122,-130 122,-130 102,-10 C116,34 122,74 100,104 C90,96 84,92 76,90 C50,100 -50,100 -76,90 C-84,92 -90,96 -100,104 C-122,74 -116,34 -102,-10Z",
            Cut.Short => "M-100,-10 C-118,-130 118,-130 100,-10 L122,22 L102,30 L112,62 L84,60 L80,84 C40,92 -40,92 -80,84 L-84,60 L-112,62 L-102,30 L-122,22Z",
            _ => Dome,
        }, back);
    }

    static void Long(Ink ink, SKColor hair, float reach, float wave)
    {
        // Counts down so that the outermost lock is drawn first and each inner one overlaps it.
        // The wave is added, taken away and added again down the lock, which bends it into an S; 0
        // leaves it smooth. At reach 1 and wave 0 the outermost lock, with x at 94, ends near
        // 122,176.
        for (int lock_ = 4; lock_ >= 0; lock_--)
        {
            float x = 14 + lock_ * 20;
            ink.Twice(() => ink.Lock(hair,
                (x * .9f, -30, 30), (x * 1.12f + wave, 50 * reach, 30), (x * 1.2f - wave, 110 * reach, 24), (x * 1.3f + wave, 176 * reach, 0)));
        }
    }

    static void TwinTails(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        // The wide, darker strand goes under a narrower one in full colour, and the tie goes last
        // to cover the point where both begin.
        ink.Lock(hair.Shaded(.12f), (84, -62, 14), (130, -62, 31), (150, 14, 34), (138, 92 * reach, 26), (158, 166 * reach, 0));
        ink.Lock(hair, (84, -62, 12), (118, -50, 22), (126, 26, 22), (114, 88 * reach, 15), (122, 140 * reach, 0));
        ink.Oval(92, -62, 13, 17, tie);
    });

    static void LowTwins(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        ink.Lock(hair, (76, 44, 14), (106, 74, 26), (112, 120 * reach, 24), (98, 182 * reach, 0));
        ink.Oval(88, 58, 15, 11, tie);
    });

    /// <summary>Wild hair that stands out to all sides.</summary>
    static void Mane(Ink ink, SKColor hair, float reach)
    {
        (float X, float Y)[] tips = [(88, 168 * reach), (132, 118 * reach), (156, 56), (152, -8), (136, -66), (96, -122)];
        // Each lock starts at a small fraction of its tip's position, where the cap will hide it.
        // The tip 156,56 gives a root near 47,8. Only the two lowest tips grow with reach.
        foreach (var (x, y) in tips)
            ink.Twice(() => ink.Lock(hair, (x * .3f, y * .15f, 34), (x * .76f, y * .62f, 32), (x, y, 0)));
    }

    /// <summary>Long and straight, cut off in one line.</summary>
    static void Hime(Ink ink, SKColor hair, float reach)
    {
        float low = 150 * reach, mid = 50 * reach;
        // At reach 1, low is 150 and mid is 50, so the hem's corners are at 154 and it dips
        // slightly towards the middle. The strand lines below stop at low - 4, inside that hem.
        ink.Shape($"M-96,-30 C-124,{mid * .4f} -128,{mid} -126,{low - 8} Q-124,{low + 4} -112,{low + 4} Q0,{low + 14} 112,{low + 4} Q124,{low + 4} 126,{low - 8} C128,{mid} 124,{mid * .4f} 96,-30Z", hair);
        for (int i = -3; i <= 3; i++)
            ink.Stroke($"M{i * 32},{mid * .6f} Q{i * 37},{mid} {i * 36},{low - 4}", hair.Shaded(.5f).WithAlpha(120), 3.5f);
    }

    static void Cloud(Ink ink, SKColor hair)
    {
        for (int i = 0; i <= 10; i++)
        {
            // Eleven puffs run from 1.28 pi down to -0.28 pi, about 28 degrees apart. That leads
            // from -68,80 over the top at 0,-90 to 68,80 and leaves the underside open. The sine
            // is subtracted because y grows downwards.
            float angle = MathF.PI * (1.28f + i * -.156f);
            ink.Oval(106 * MathF.Cos(angle), 6 - 96 * MathF.Sin(angle), 42, 40, hair);
        }
        ink.Dot(0, 0, 112, 96, hair);
    }
}
