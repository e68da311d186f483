/*
 * Paints long or heavy weapons upright, the head at negative y. Axe, Hammer, Club, Pickaxe and
 * Scythe first ask Poles.Shaft for a pole, given its lower and upper y, and then lay the head over
 * it; Anchor, FryingPan and Brush build their own stems. Within a head, collars and gems follow
 * the blades, because they hide the seams where the parts meet.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What is carried on the shoulder.</summary>
static class Heavy
{
    public static void Axe(Ink ink, Sitter she)
    {
        Poles.Shaft(ink, she, 96, -300);
        ink.Shape("M8,-292 C40,-330 92,-334 122,-296 C138,-262 132,-206 104,-174 C88,-208 52,-226 8,-222Z", WeaponBook.Steel);
        ink.Stroke("M112,-300 C126,-264 121,-214 101,-188", SKColors.White, 6);
        ink.Stroke("M16,-282 C44,-304 72,-306 92,-290 M18,-234 C52,-234 74,-224 90,-206", she.Metal, 3.6f);
        // The smaller counter-blade and the large blade both begin 8 from the middle; the metal
        // oval, 19 wide to each side, closes the gap between them.
        ink.Shape("M-8,-284 C-34,-300 -56,-290 -68,-262 C-52,-236 -30,-226 -8,-230Z", she.Dyes.Main);
        ink.Oval(0, -256, 19, 24, she.Metal);
        ink.Oval(0, -256, 9, 12, she.Dyes.Gem);
        ink.Shape("M0,-348 L10,-316 L0,-296 L-10,-316Z", WeaponBook.Steel);
    }

    public static void Hammer(Ink ink, Sitter she)
    {
        Poles.Shaft(ink, she, 96, -250);
        ink.Shape("M-74,-318 Q0,-336 74,-318 Q84,-272 74,-226 Q0,-210 -74,-226 Q-84,-272 -74,-318Z", she.Dyes.Main);
        // The caps are given for positive x and handed to Twice. They come after the body, whose
        // rounded ends they cover.
        ink.Twice(() =>
        {
            ink.Shape("M58,-330 L90,-326 Q102,-272 90,-218 L58,-214 Q68,-272 58,-330Z", she.Metal);
            ink.Stroke("M76,-326 Q88,-272 76,-218", she.Metal.Shaded(.4f), 3);
        });
        ink.At(0, -272, 0, .95f, () => Motifs.Star(ink, she.Metal));
        ink.Oval(0, -272, 8, 8, she.Dyes.Gem);
    }

    public static void Club(Ink ink, Sitter she)
    {
        var iron = Colors.Hex(0x6A6480);
        Poles.Shaft(ink, she, 80, -60);
        ink.Shape("M-14,-60 L-36,-300 Q-34,-334 0,-338 Q34,-334 36,-300 L14,-60Z", iron);
        // Five rows of three studs climb the club. The spacing grows from 13 to 21.8 as the club
        // widens, and the outer studs sit 16 lower than the middle one: row 0 has -112 in the
        // middle and -96 at the sides.
        for (int row = 0; row < 5; row++)
            for (int x = -1; x <= 1; x++)
                ink.Oval(x * (13 + row * 2.2f), -112 - row * 46 + MathF.Abs(x) * 16, 5.4f, 6, she.Metal.Lit(.2f));
        ink.Stroke("M-15,-70 Q0,-62 15,-70 M-35,-310 Q0,-300 35,-310", she.Metal, 6);
    }

    public static void Anchor(Ink ink, Sitter she)
    {
        var iron = Colors.Hex(0x7F8CA8);
        ink.Wire("M0,96 C-30,120 -20,160 -50,176", she.Metal, 5);
        // The ring is painted before the stem, whose rounded end at y 64 then covers the top of
        // the ring and seems to hold it.
        ink.Canvas.DrawCircle(0, 82, 17, Pens.Stroke(Ink.Outline(iron), 14));
        ink.Canvas.DrawCircle(0, 82, 17, Pens.Stroke(iron, 8));
        ink.Taper(iron, (0, 64, 10), (0, -300, 12));
        ink.Taper(WeaponBook.Wood, (-58, 36, 8), (58, 36, 8));
        // The arm starts at x 0, on the middle line, so that the halves made by Twice leave no
        // gap; the stem beneath hides nothing of them.
        ink.Twice(() => ink.Shape("M0,-316 C50,-316 92,-280 104,-226 L122,-232 L108,-176 L66,-212 L84,-220 C72,-256 40,-282 0,-284Z", iron));
        ink.Stroke("M-70,-262 C-50,-290 -26,-300 0,-302", SKColors.White.WithAlpha(140), 5);
        ink.Taper(she.Dyes.Trim, (0, -60, 12), (0, -100, 12));
    }

    public static void Pickaxe(Ink ink, Sitter she)
    {
        Poles.Shaft(ink, she, 96, -280);
        ink.Shape("M-124,-214 C-96,-280 -50,-304 0,-306 C50,-304 96,-280 124,-214 C92,-250 52,-264 0,-264 C-52,-264 -92,-250 -124,-214Z", WeaponBook.Steel);
        ink.Stroke("M-96,-256 C-66,-284 -34,-292 0,-294", SKColors.White, 5);
        // The collar reaches from -312 to -250, beyond both edges of the head at its middle, and
        // so appears to clasp it to the pole.
        ink.Shape("M-18,-312 L18,-312 L16,-250 L-16,-250Z", she.Metal);
        ink.Oval(0, -282, 8, 8, she.Dyes.Gem);
    }

    public static void Scythe(Ink ink, Sitter she)
    {
        // The lower end comes from Poles.Ground instead of a number of its own, so a change there
        // also changes this pole.
        Poles.Shaft(ink, she, Poles.Ground, -300);
        ink.Shape("M-8,-326 C50,-360 138,-338 190,-236 C132,-284 76,-290 8,-274Z", WeaponBook.Steel);
        ink.Stroke("M168,-256 C118,-296 66,-302 14,-290", she.Dyes.Gem, 5);
        ink.Stroke("M10,-322 C56,-340 112,-324 150,-282", SKColors.White, 4);
        // The collar covers the root of the blade and both lines drawn along it, so it has to
        // follow them.
        ink.Shape("M16,-332 L-20,-320 L-18,-262 L14,-266Z", she.Metal);
        ink.Oval(2, -294, 10, 10, she.Dyes.Gem);
        ink.Taper(she.Dyes.Main, (6, -258, 5), (26, -226, 9), (16, -180, 8), (30, -146, 0));
    }

    public static void FryingPan(Ink ink, Sitter she)
    {
        var iron = Colors.Hex(0x57546C);
        ink.Taper(WeaponBook.Wood, (0, 56, 9), (0, -30, 8));
        // The iron neck takes over where the wood ends, with the same radius of 8, and runs under
        // the pan, whose lower edge lies at -66.
        ink.Taper(iron, (0, -30, 8), (0, -70, 9));
        ink.Oval(0, -150, 84, 84, iron);
        // The inner circle is 18 smaller and darker, which leaves a lighter rim and makes the pan
        // look hollow.
        ink.Oval(0, -150, 66, 66, iron.Shaded(.2f));
        ink.Shape("M-34,-166 C-30,-196 14,-196 26,-178 C50,-172 46,-138 28,-130 C10,-108 -30,-112 -36,-134 C-48,-142 -46,-160 -34,-166Z", SKColors.White);
        ink.Oval(0, -154, 17, 16, Colors.Hex(0xFFB52E));
        ink.Dot(-5, -160, 5, 3.6f, SKColors.White.WithAlpha(200));
    }

    /// <summary>A giant brush, its tip wet with ink.</summary>
    public static void Brush(Ink ink, Sitter she)
    {
        ink.Taper(she.Dyes.Main.Shaded(.3f), (0, 120, 8), (0, -196, 10));
        // The metal sleeve hides both the end of the handle at -196 and the start of the hair at
        // -210; the hair is therefore painted after it from just inside its upper end.
        ink.Taper(she.Metal, (0, -176, 15), (0, -212, 17));
        ink.Lock(Colors.Hex(0xFFF4E4), (0, -210, 17), (2, -262, 33), (8, -320, 16), (22, -362, 0));
        // The dark patch follows the outline of the hair's upper part and must come after it to
        // look like ink soaked into the tip.
        ink.Patch("M-22,-296 C0,-280 24,-290 34,-300 C30,-326 28,-346 22,-360 C4,-344 -16,-326 -22,-296Z", Colors.Hex(0x2B2440));
        ink.Taper(she.Dyes.Trim, (0, 122, 4), (14, 150, 6), (6, 180, 0));
    }
}
