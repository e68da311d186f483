/*
 * Paints weapons that shoot, mostly with the barrel along negative y and left of the hand. A
 * clockwise quarter turn sends up to the right and left to up, so the barrel then lies above the
 * hand and the grip below. The bow is the exception: its arrow already points right and needs no
 * such turn. Parts are painted from back to front, and no state is kept.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What shoots. The barrel points up; turned to the right, the grip hangs below it.</summary>
static class Shooters
{
    public static void Pistol(Ink ink, TeamPalette team)
    {
        ink.Shape("M-14,-6 L16,-12 Q26,0 18,12 L-8,16Z", Stuff.Wood);
        // The barrel's middle is at x -19, so once turned by 90 degrees it lies 19 above the hand.
        ink.Shape("M-32,16 L-8,18 L-6,-74 L-30,-74Z", team.Main);
        ink.Shape("M-38,-72 L0,-72 L4,-94 L-42,-94Z", Stuff.Gold);
        ink.Taper(Stuff.Gold, (-30, 16, 5), (-44, 24, 4));
        ink.Dot(-19, -30, 6, 6, team.Gem);
    }

    public static void Musket(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Steel, (-12, -40, 7), (-12, -178, 7));
        // The stock bends from the hand to about 20,74, which after the quarter turn is behind the
        // hand and a little lower.
        ink.Shape("M-22,-96 L-3,-96 L2,-10 Q18,26 20,74 L-16,78 Q-20,30 -22,-10Z", Stuff.Wood);
        ink.Stroke("M-21,-90 L-4,-90 M-21,-44 L-2,-44", Stuff.Gold, 6);
        ink.Shape("M-22,-182 L-2,-182 L-2,-164 L-22,-164Z", Stuff.Gold);
        ink.Shape("M-20,-16 L-34,-26 L-30,-4Z", Stuff.Steel);
        ink.Taper(team.Trim, (4, -60, 6), (20, -52, 8), (26, -24, 0));
    }

    public static void Crossbow(Ink ink, TeamPalette team)
    {
        // The string is bent at -10,-22, on the middle line of the stock, and goes first because
        // the stock passes over it.
        ink.Stroke("M-78,-58 L-10,-22 L58,-58", SKColors.White, 3);
        ink.Taper(team.Trim, (-80, -56, 4), (-46, -92, 9), (-10, -102, 11), (26, -92, 9), (60, -56, 4));
        ink.Shape("M-22,-112 L2,-112 L2,-2 Q16,16 14,44 L-16,44 L-20,0Z", Stuff.Wood);
        ink.Taper(Stuff.Steel, (-10, -30, 3), (-10, -118, 3));
        ink.Shape("M-10,-146 L2,-118 L-22,-118Z", Stuff.Steel);
        ink.Oval(-10, -98, 9, 9, team.Gem);
    }

    public static void Cannon(Ink ink, TeamPalette team)
    {
        ink.Shape("M2,-18 L28,-20 Q32,0 24,12 L0,10Z", Stuff.Wood);
        ink.Shape("M-64,26 Q-26,48 12,26 L14,-104 L-66,-104Z", team.Main);
        ink.Stroke("M-62,-4 Q-26,8 10,-4 M-63,-56 Q-26,-46 11,-56", Stuff.Gold, 8);
        ink.Shape("M-76,-100 Q-26,-88 24,-100 L26,-130 Q-26,-118 -78,-130Z", Stuff.Gold);
        // The oval closes the muzzle's upper edge at y -130, and the smaller dark one on top of it
        // makes the opening.
        ink.Oval(-26, -130, 50, 13, Stuff.Iron);
        ink.Dot(-26, -129, 36, 7, Stuff.Night);
        ink.At(-26, -28, 0, .5f, () => Motifs.Star(ink, team.Gem));
    }

    public static void Bow(Ink ink, TeamPalette team)
    {
        ink.Stroke("M-24,-104 L-24,104", SKColors.White, 3);
        // The arrow lies along y = 0 with its head ending at x 62, which is why Grip.For gives the
        // bow a forward angle of 0 and not 90.
        ink.Taper(Stuff.Wood, (-60, 0, 3), (44, 0, 3));
        ink.Shape("M62,0 L40,-10 L40,10Z", Stuff.Steel);
        ink.Taper(Stuff.Gold.Shaded(.12f), (-26, -108, 4), (18, -66, 10), (14, 0, 11), (18, 66, 10), (-26, 108, 4));
        ink.Taper(team.Main, (14, -18, 13), (14, 18, 13));
    }
}
