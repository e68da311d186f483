/*
 * Paints small magical objects and toys above the hand at 0,0. Where there is a glow it goes down
 * first, so that it stays behind the object; solid parts follow, and shine, marks and gems come
 * last. Sheets and cards are drawn once as an upright shape and fanned out by turning that shape
 * around a point at or near the hand. The methods are independent and hold no state.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Odd things to cast with.</summary>
static class Curios
{
    public static void Orb(Ink ink, TeamPalette team)
    {
        ink.Glow(0, -50, 78, team.Gem.WithAlpha(170));
        ink.Shape("M-22,-14 Q0,2 22,-14 L14,10 L-14,10Z", Stuff.Gold);
        ink.Oval(0, -52, 36, 36, team.Gem);
        ink.Dot(-12, -66, 10, 7, SKColors.White.WithAlpha(220));
        // The ring is stroked twice on the same oval, 10 wide for the outline and 5 for the gold,
        // which leaves a rim of 2.5 on either side. It comes after the ball and so crosses in
        // front of it.
        ink.Canvas.DrawOval(0, -50, 56, 15, Pens.Stroke(Ink.Outline(Stuff.Gold), 10));
        ink.Canvas.DrawOval(0, -50, 56, 15, Pens.Stroke(Stuff.Gold, 5));
    }

    public static void Book(Ink ink, TeamPalette team)
    {
        ink.Glow(0, -48, 90, team.Gem.WithAlpha(130));
        ink.Shape("M0,-2 L-58,-12 L-58,-76 L0,-64 L58,-76 L58,-12Z", team.Main);
        // The pages stop at x 50 and the cover at 58, so a strip of cover shows at both sides.
        ink.Shape("M0,-10 Q-24,-26 -50,-20 L-50,-76 Q-24,-82 0,-66 Q24,-82 50,-76 L50,-20 Q24,-26 0,-10Z", Stuff.Paper);
        ink.Stroke("M0,-64 L0,-12 M12,-60 Q26,-68 40,-66 M12,-44 Q26,-52 40,-50 M-12,-60 Q-26,-68 -40,-66 M-12,-44 Q-26,-52 -40,-50", Colors.Hex(0xB98A66), 3);
        ink.At(0, -102, 0, .5f, () => Motifs.Star(ink, team.Gem));
    }

    public static void Fan(Ink ink, TeamPalette team)
    {
        ink.Shape("M0,6 L-82,-62 C-58,-124 58,-124 82,-62Z", team.Main);
        ink.Shape("M0,6 L-42,-28 C-28,-60 28,-60 42,-28Z", team.Second);
        ink.Stroke("M0,0 L-56,-84 M0,0 L-20,-102 M0,0 L20,-102 M0,0 L56,-84", Stuff.Gold, 4);
        ink.Stroke("M-76,-64 C-52,-116 52,-116 76,-64", team.Trim, 7);
        // The pivot hides the point where the ribs meet and the lower tips of both leaves.
        ink.Oval(0, 4, 8, 8, Stuff.Gold);
    }

    public static void Talismans(Ink ink, TeamPalette team)
    {
        ink.Glow(10, -60, 84, team.Gem.WithAlpha(110));
        // The middle sheet comes last and lies on top. The sheets are turned by -32, 32 and 0
        // degrees around points 12 apart, and since the paper starts 18 above its point, the lower
        // ends stay close while the upper ends spread.
        foreach (int i in (int[])[-1, 1, 0])
            ink.At(i * 12, -6, i * 32, 1, () =>
            {
                ink.Shape("M-17,-102 L17,-102 L17,-18 L-17,-18Z", Stuff.Paper);
                ink.Stroke("M0,-92 L0,-30 M-9,-80 L9,-80 M-9,-60 L9,-66 M-9,-40 L9,-46", Stuff.Red, 4);
            });
    }

    public static void Flask(Ink ink, TeamPalette team)
    {
        var brew = Colors.Hex(0xB6F04A);
        ink.Glow(0, -46, 80, brew.WithAlpha(110));
        ink.Shape("M-12,-108 L12,-108 L12,-78 C34,-68 46,-48 44,-28 C40,4 -40,4 -44,-28 C-46,-48 -34,-68 -12,-78Z", Colors.Hex(0xE2F6F8));
        // The liquid's wavy top lies at about y -42, well below the neck of the glass, so the
        // bottle looks part full.
        ink.Patch("M-40,-42 Q-20,-50 0,-42 Q20,-34 40,-42 C44,-6 -44,-6 -40,-42Z", brew);
        ink.Dot(-12, -26, 6, 6, SKColors.White.WithAlpha(190));
        ink.Dot(12, -18, 4, 4, SKColors.White.WithAlpha(190));
        ink.Oval(0, -110, 17, 7, Stuff.Wood);
        ink.Dot(4, -130, 8, 8, brew);
        ink.Dot(20, -148, 5, 5, brew);
    }

    public static void Mirror(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Gold, (0, 42, 8), (0, -20, 8));
        // Frame and glass share a centre, and their radii differ by 14 both ways, which gives an
        // even gold border. The frame's lowest point, -82 + 62 = -20, is just where the handle
        // ends.
        ink.Oval(0, -82, 52, 62, Stuff.Gold);
        ink.Oval(0, -82, 38, 48, Colors.Hex(0xC4EEF8));
        ink.Patch("M-24,-60 L8,-116 L20,-110 L-14,-50Z M-2,-46 L24,-92 L30,-84 L8,-44Z", SKColors.White.WithAlpha(190));
        ink.Oval(0, -146, 10, 10, team.Gem);
    }

    public static void Cards(Ink ink, TeamPalette team)
    {
        SKColor[] marks = [Stuff.Night, Stuff.Red, Stuff.Night, Stuff.Red];
        // The cards stand at -48, -16, 16 and 48 degrees, and a later card overlaps the one to its
        // left. The action reads i when it runs, so At has to run it within the same pass; run
        // after the loop, it would find i at 4, past the end of marks.
        for (int i = 0; i < 4; i++)
            ink.At(0, 0, -48 + i * 32, 1, () =>
            {
                ink.Shape("M-23,-108 L23,-108 L23,-34 L-23,-34Z", SKColors.White);
                ink.At(0, -74, 0, .5f, () => Motifs.Heart(ink, marks[i]));
            });
    }

    public static void Doll(Ink ink, TeamPalette team)
    {
        var plush = Colors.Hex(0xD9A06A);
        // Ears, arms and legs go first so that the body and head painted next cover their inner
        // ends.
        ink.Twice(() =>
        {
            ink.Oval(26, -106, 13, 13, plush);
            ink.Taper(plush, (16, -44, 10), (38, -30, 10));
            ink.Taper(plush, (12, -22, 11), (18, 0, 11));
        });
        ink.Oval(0, -34, 25, 28, plush);
        ink.Oval(0, -80, 35, 31, plush);
        ink.Oval(0, -70, 13, 9, Stuff.Paper);
        ink.Dot(-13, -84, 5, 5, Stuff.Night);
        // One path holds the crossed stitches of the right eye and the short line under the nose;
        // the left eye is the round dot above.
        ink.Stroke("M8,-90 L18,-80 M18,-90 L8,-80 M0,-73 L0,-68", Stuff.Night, 3);
        ink.At(0, -48, 0, .45f, () => Motifs.Bow(ink, team.Trim));
    }
}
