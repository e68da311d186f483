/*
 * Paints ornaments onto hair that is already there, in the coordinates of a head centred on 0,0.
 * Pairs are written for positive x and mirrored by Ink.Twice, while pins are placed on one side
 * with Ink.At, which moves, turns and scales a motif drawn around its own origin. Within each
 * ornament, chains and tails come before the piece they hang from or lead to, so that their ends
 * are covered.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Bands, pins and crests worn over the hair.</summary>
static class Crests
{
    const string Brow = "M-99,-34 C-58,-72 58,-72 99,-34";

    public static void Headband(Ink ink, TeamPalette team)
    {
        // Both tails start at x = -92, where the band painted next hides the knot.
        ink.Taper(team.Trim, (-92, -36, 7), (-130, -34, 12), (-166, -2, 0));
        ink.Taper(team.Trim, (-92, -38, 7), (-128, -56, 11), (-172, -48, 0));
        ink.Wire(Brow, team.Trim, 17);
        ink.Shape("M-30,-76 Q0,-84 30,-76 L28,-50 Q0,-58 -28,-50Z", Stuff.Steel);
        ink.Shape("M0,-76 L8,-66 L0,-56 L-8,-66Z", team.Main);
    }

    public static void Goggles(Ink ink, TeamPalette team)
    {
        ink.Wire("M-98,-48 C-50,-92 50,-92 98,-48", team.Trim.Shaded(.3f), 12);
        ink.Twice(() =>
        {
            ink.Oval(34, -82, 31, 27, team.Trim);
            ink.Oval(34, -82, 20, 17, team.Gem);
            ink.Dot(28, -88, 7, 4, SKColors.White.WithAlpha(200));
        });
    }

    public static void Headphones(Ink ink, TeamPalette team)
    {
        ink.Wire("M-106,-6 C-116,-150 116,-150 106,-6", team.Second.Lit(.1f), 13);
        ink.Twice(() =>
        {
            ink.Oval(106, 8, 22, 34, team.Trim);
            ink.Oval(112, 8, 13, 21, team.Gem);
            // The pointed ears stand on the band, whose top is at y = -114, and cover it where
            // they meet.
            ink.Shape("M34,-108 L66,-158 L82,-92Z", team.Trim);
        });
    }

    public static void MaidBand(Ink ink, TeamPalette team)
    {
        const string Arc = "M-84,-70 C-48,-116 48,-116 84,-70";
        // The same path and the same 22 make both rows of beads coincide; 36 under 29 leaves an
        // outline around the frill.
        ink.Beads(Arc, Ink.Outline(SKColors.White), 36, 22);
        ink.Beads(Arc, SKColors.White, 29, 22);
        ink.Stroke("M-86,-62 C-48,-102 48,-102 86,-62", team.Trim, 7);
        ink.Twice(() => ink.At(86, -62, 30, .5f, () => Motifs.Bow(ink, team.Trim)));
    }

    public static void Flames(Ink ink, TeamPalette team)
    {
        // The glow must come first, or it would tint the flames.
        ink.Glow(0, -130, 96, Stuff.Flame.WithAlpha(120));
        ink.Shape("M-72,-82 C-104,-120 -82,-146 -78,-170 C-62,-158 -56,-146 -54,-134 C-44,-160 -22,-176 -8,-214 C22,-188 30,-160 36,-138 C46,-148 54,-158 58,-176 C80,-152 98,-116 72,-82 C30,-98 -30,-98 -72,-82Z", Stuff.Flame);
        ink.Patch("M-50,-90 C-58,-110 -54,-122 -48,-132 C-38,-124 -34,-118 -32,-112 C-24,-136 -12,-146 -4,-170 C14,-146 20,-128 24,-112 C34,-120 40,-126 44,-138 C56,-118 58,-104 50,-90 C20,-100 -20,-100 -50,-90Z", Colors.Hex(0xFFE06A));
        ink.Oval(0, -94, 11, 11, team.Gem);
    }

    public static void Ice(Ink ink, TeamPalette team)
    {
        (float X, float Height)[] shards = [(-64, 44), (64, 44), (-34, 62), (34, 62), (0, 90)];
        foreach (var (x, height) in shards)
        {
            // Raises the foot towards the middle to follow the curve of the head: -86 at x = 64,
            // -92.6 at 34 and about -100 at 0.
            float foot = -86 - (64 - MathF.Abs(x)) * .22f;
            // The tip leans outwards because x grows by 1.4: the shard at 64 ends at x = 89.6, y =
            // -130, and the middle one stands upright to about -190.
            ink.Shape($"M{x - 15},{foot} L{x * 1.2f - 12},{foot - height * .6f} L{x * 1.4f},{foot - height} L{x * 1.2f + 12},{foot - height * .6f} L{x + 15},{foot}Z", Stuff.Ice);
            ink.Patch($"M{x - 6},{foot - 6} L{x * 1.2f - 6},{foot - height * .6f} L{x * 1.38f},{foot - height + 10} L{x * 1.2f},{foot - height * .5f}Z", SKColors.White.WithAlpha(170));
        }
        // Covers the lower ends of the shards, so it has to follow the loop.
        ink.Wire("M-80,-72 C-40,-100 40,-100 80,-72", Stuff.Steel, 7);
        ink.Shape("M0,-108 L10,-94 L0,-80 L-10,-94Z", team.Gem);
    }

    public static void MoonPin(Ink ink, TeamPalette team)
    {
        ink.At(62, -96, 18, 1.05f, () => Motifs.Moon(ink, Stuff.Gold.Lit(.2f)));
        // The chains stop 6 units above the centres of the stars, which are painted over their
        // ends.
        ink.Wire("M70,-66 L74,-34 M88,-74 L98,-44", Stuff.Gold, 3);
        ink.At(74, -28, 0, .34f, () => Motifs.Star(ink, team.Gem));
        ink.At(100, -38, 0, .3f, () => Motifs.Star(ink, team.Trim));
    }

    public static void ClockPin(Ink ink, TeamPalette team)
    {
        // The chain starts inside the clock's radius of 39, so the case painted later covers that
        // end.
        ink.Wire("M-86,-72 C-98,-50 -84,-36 -92,-14", Stuff.Gold, 3);
        ink.At(-92, -4, 0, .5f, () => Motifs.Heart(ink, team.Gem));
        ink.Oval(-60, -94, 39, 39, Stuff.Gold);
        ink.Dot(-60, -94, 29, 29, Stuff.Paper);
        // Both hands are one line through the centre, 20 up and about 16 down to the right, which
        // reads as four o'clock.
        ink.Stroke("M-60,-114 L-60,-94 L-46,-86", Stuff.Night, 5);
    }

    public static void SkullPin(Ink ink, TeamPalette team)
    {
        ink.At(60, -84, 20, 1, () =>
        {
            // Two bones cross at the origin; the third numbers, 8 at the ends and 5 within, form
            // the knobs. The skull follows to hide the crossing.
            ink.Taper(Stuff.Bone, (-50, 22, 8), (-36, 15, 5), (36, -15, 5), (50, -22, 8));
            ink.Taper(Stuff.Bone, (-50, -22, 8), (-36, -15, 5), (36, 15, 5), (50, 22, 8));
            Motifs.Skull(ink);
        });
    }

    public static void Butterfly(Ink ink, TeamPalette team) =>
        ink.At(-62, -102, -22, 1.15f, () => Motifs.Butterfly(ink, team.Trim.Lit(.1f), team.Gem));

    public static void FoxMask(Ink ink, TeamPalette team) => ink.At(74, -76, 28, .9f, () =>
    {
        ink.Shape("M0,44 C-30,34 -48,4 -46,-20 L-54,-56 L-22,-38 Q0,-44 22,-38 L54,-56 L46,-20 C48,4 30,34 0,44Z", SKColors.White);
        ink.Stroke("M-32,-10 Q-20,-18 -10,-4 M32,-10 Q20,-18 10,-4", Colors.Ink, 5);
        ink.Twice(() => ink.Patch("M44,-46 L28,-34 L40,-24Z", Stuff.Red));
        ink.Stroke("M0,-32 L0,-16", Stuff.Red, 6);
        ink.Dot(0, 30, 5, 4, Colors.Ink);
    });
}
