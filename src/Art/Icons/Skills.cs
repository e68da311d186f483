/*
 * Paints the skill icons, one method for each, and lists them in an array whose order gives them
 * their names. Many pictures are put together from others: the methods call actions from Powers
 * and Equipment, often shrunk or shifted through At, and Quiver is shared by two skills. These
 * tables are read when a skill is painted, not when the array is built. Paint goes from back to
 * front, so swapping two calls changes what is hidden.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>The 24 skills that a leader can carry. Each shows what it raises.</summary>
static class Skills
{
    /// <summary>
    /// The position is the identity of a skill: All makes the key from it, and Stats takes the
    /// hourglass by its index 7. Inserting or moving an entry gives the later ones other names and
    /// breaks that index.
    /// </summary>
    public static readonly Action<Ink>[] Drawings =
    [
        KeenBlade, HawkEye, LightFeet, Refill, StrongArm, WeakSpot, SpellStorm, Hourglass,
        MagicStar, Scope, DeepQuiver, QuickHands, GaleStep, Rage, TripleShot, Harvest,
        Scatter, BladeStack, LongShot, FarReach, BoltStack, Phoenix, ThunderBlade, ArrowRain,
    ];

    /// <summary>
    /// Runs from Skill_0, KeenBlade, to Skill_23, ArrowRain. The pairs are made anew each time the
    /// sequence is walked.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Drawings.Select((draw, index) => KeyValuePair.Create($"Skill_{index}", draw));

    /// <summary>
    /// The target fills the icon, and the sword goes over it a little smaller and off centre, so
    /// that the rings still show around it.
    /// </summary>
    static void KeenBlade(Ink ink)
    {
        Powers.All[Icon.Target](ink);
        ink.At(3, -3, 0, .86f, () => Equipment.All[Icon.Sword](ink));
    }

    /// <summary>
    /// The pupil is taller than wide, 6 by 9, which makes it a bird's eye. The brow comes last and
    /// covers the upper lid.
    /// </summary>
    static void HawkEye(Ink ink)
    {
        ink.Shape("M-31,4 C-18,-20 18,-22 31,-4 C18,20 -14,24 -31,4Z", Cream);
        ink.Oval(1, 0, 13, 13, Orange);
        ink.Dot(1, 0, 6, 9, Colors.Ink);
        ink.Dot(-3, -5, 3, 3.4f, SKColors.White);
        ink.Taper(Wood, (-29, -9, 2), (0, -25, 5), (30, -19, 0));
    }

    /// <summary>
    /// The wing comes first so that the boot hides its root. Sole and cuff follow and overlap the
    /// boot's lower and upper edges.
    /// </summary>
    static void LightFeet(Ink ink)
    {
        ink.Shape("M-12,-2 C-20,-4 -30,-10 -31,-22 C-22,-20 -18,-20 -14,-16 C-16,-22 -12,-26 -8,-27 C-4,-20 -4,-8 -12,-2Z", SKColors.White);
        ink.Shape("M-12,-16 L12,-16 L13,5 C28,8 31,15 29,24 L-13,24Z", Green);
        ink.Shape("M-15,19 L31,19 L31,27 L-15,27Z", Wood);
        ink.Shape("M-15,-20 L15,-20 L15,-10 L-15,-10Z", Gold);
    }

    /// <summary>
    /// The reload sign is cut to .56 and put in the lower right corner, which leaves the arrows at
    /// the top in view.
    /// </summary>
    static void Refill(Ink ink)
    {
        Quiver(ink, Teal, 3);
        ink.At(13, 13, 0, .56f, () => Powers.All[Icon.Reload](ink));
    }

    /// <summary>
    /// A fist above a red cuff: the strokes part one outline into four fingers, and the thumb is
    /// laid across them last.
    /// </summary>
    static void StrongArm(Ink ink)
    {
        ink.Glow(0, 0, 32, Orange.WithAlpha(150));
        ink.Shape("M-17,14 L17,14 L19,30 L-19,30Z", Red);
        ink.Shape("M-24,-6 C-25,-22 -13,-24 -11,-17 C-10,-27 0,-27 2,-19 C4,-26 14,-25 14,-16 C18,-21 26,-17 25,-6 L24,6 C23,17 14,21 0,21 C-14,21 -23,17 -24,6Z", Cream.Shaded(.08f));
        ink.Stroke("M-11,-15 L-11,-3 M2,-17 L2,-3 M14,-14 L14,-3", Orange.Shaded(.35f), 2.8f);
        ink.Shape("M-23,2 C-14,-4 2,-3 9,1 C13,5 10,11 4,10 L-10,10 C-18,14 -25,10 -23,2Z", Cream.Shaded(.02f));
    }

    static void WeakSpot(Ink ink)
    {
        ink.Mark(Marks.Heart, 0, 0, 1.95f, Red);
        // The crack is a patch on the heart, so it must come after the heart and before the sword
        // that goes over both.
        ink.Patch("M-3,-14 L4,-4 L-3,3 L4,12 L0,22 L-1,13 L-8,4 L-1,-4Z", Colors.Hex(0x7A1E3A));
        ink.At(9, -9, 0, .62f, () => Equipment.All[Icon.Sword](ink));
    }

    static void SpellStorm(Ink ink)
    {
        ink.Glow(0, 0, 32, Pink.WithAlpha(170));
        ink.Mark(Marks.Burst, 0, 0, 2, Violet);
        ink.Mark(Marks.Star, 0, 0, 1.1f, Gold);
    }

    /// <summary>
    /// Also shown by Stats, through its place in Drawings, so a change here shows there too.
    /// </summary>
    static void Hourglass(Ink ink)
    {
        ink.Shape("M-17,-22 L17,-22 C17,-8 5,-4 5,0 C5,4 17,8 17,22 L-17,22 C-17,8 -5,4 -5,0 C-5,-4 -17,-8 -17,-22Z", Blue.Lit(.65f));
        // One path with two closed parts: the sand left in the upper bulb, narrowing to the neck,
        // and the heap in the lower one.
        ink.Patch("M-12,-11 L12,-11 Q4,-4 0,-1 Q-4,-4 -12,-11Z M0,7 Q10,12 13,20 L-13,20 Q-10,12 0,7Z", Gold);
        ink.Taper(Violet, (-18, -25, 4.5f), (18, -25, 4.5f));
        ink.Taper(Violet, (-18, 25, 4.5f), (18, 25, 4.5f));
    }

    /// <summary>
    /// Looks up the wand at the time of drawing, so that building Drawings does not need
    /// Equipment's table.
    /// </summary>
    static void MagicStar(Ink ink) => Equipment.All[Icon.Wand](ink);

    static void Scope(Ink ink)
    {
        // An arc whose two ends are the same point draws nothing, so this one stops .01 to the
        // side and Z closes the ring.
        ink.Wire("M0,-19 A19,19 0 1,0 .01,-19Z", Green, 5);
        // The hairs run from 28 to 13 and so cross the ring at 19, leaving the middle free for the
        // red dot.
        ink.Wire("M0,-28 L0,-13 M0,28 L0,13 M-28,0 L-13,0 M28,0 L13,0", Cream, 3.2f);
        ink.Oval(0, 0, 4, 4, Red);
    }

    static void DeepQuiver(Ink ink)
    {
        Quiver(ink, Wood, 3);
        // The path is a plus sign around 0,0; the arguments after it place it at the lower right,
        // over the quiver.
        ink.Mark("M-4,-12 L4,-12 L4,-4 L12,-4 L12,4 L4,4 L4,12 L-4,12 L-4,4 L-12,4 L-12,-4 L-4,-4Z", 15, 15, .95f, Green);
    }

    /// <summary>
    /// Shared by Refill and DeepQuiver. The arrows and the quiver are drawn upright, and the outer
    /// At tilts them together by 20.
    /// </summary>
    static void Quiver(Ink ink, SKColor color, int arrows) => ink.At(0, 0, 20, 1, () =>
    {
        // The arrows fan out 23 degrees apart about the middle: three get -23, 0 and 23, a single
        // one gets 0, two would get -11.5 and 11.5. Dividing by 2f keeps those halves. The lambda
        // reads i, so it must run before the loop goes on.
        for (int i = 0; i < arrows; i++)
            ink.At(0, 4, (i - (arrows - 1) / 2f) * 23, 1, () =>
            {
                ink.Wire("M0,0 L0,-22", Cream, 1.6f);
                ink.Shape("M-5.5,-21 L-5.5,-34 L0,-29 L5.5,-34 L5.5,-21 L0,-16Z", i % 2 == 0 ? Red : SKColors.White);
            });
        // Painted after the arrows, so that it hides their lower ends and they seem to stick in
        // it.
        ink.Shape("M-12,-6 L12,-6 L9,26 Q0,31 -9,26Z", color);
        ink.Stroke("M-10,1 L10,1 M-9,20 L9,20", Gold, 4);
    });

    static void QuickHands(Ink ink)
    {
        Powers.All[Icon.Reload](ink);
        ink.Mark(Marks.Bolt, -1, 3, 1, Gold);
    }

    /// <summary>
    /// Three gusts in one path, each starting with its own M, so that they share one colour and one
    /// width.
    /// </summary>
    static void GaleStep(Ink ink) =>
        ink.Wire("M-28,-8 L8,-8 C24,-8 22,-28 9,-26 C3,-25 2,-18 6,-16 M-28,3 L20,3 C34,3 32,22 20,21 C14,20 13,14 16,12 M-22,14 L2,14 C12,14 11,28 2,27", Teal.Lit(.2f), 4.4f);

    static void Rage(Ink ink)
    {
        Powers.All[Icon.Flame](ink);
        // The eyes slope down towards the middle, and the mouth below bends upwards in its centre:
        // together they make the flame look angry.
        ink.Patch("M-13,3 L-3,8 L-4,12 L-11,10Z M13,3 L3,8 L4,12 L11,10Z", Colors.Hex(0x7A1E3A));
        ink.Stroke("M-6,20 Q0,15 6,20", Colors.Hex(0x7A1E3A), 3);
    }

    static void TripleShot(Ink ink)
    {
        // The outer two come first so that the middle arrow lies on top. A smaller ahead is
        // further forward: the tips are at 6 - 31 = -25 and -4 - 31 = -35 before the turn by 45.
        foreach (var (aside, ahead) in new[] { (-16, 6), (16, 6), (0, -4) })
            ink.At(0, 0, 45, .92f, () =>
            {
                ink.Wire($"M{aside},{ahead + 24} L{aside},{ahead - 14}", Cream, 2.4f);
                ink.Shape($"M{aside},{ahead - 31} L{aside + 8},{ahead - 13} L{aside - 8},{ahead - 13}Z", aside == 0 ? Gold : Steel);
                ink.Shape($"M{aside - 6},{ahead + 30} L{aside - 6},{ahead + 19} L{aside},{ahead + 14} L{aside + 6},{ahead + 19} L{aside + 6},{ahead + 30} L{aside},{ahead + 26}Z", Red);
            });
    }

    static void Harvest(Ink ink)
    {
        ink.Mark(Marks.Skull, -3, 4, 1.7f, Cream);
        // The eyes lie 7 to each side of the skull's centre at x -3, so they have to move along
        // with it.
        ink.Dot(-10, 2, 5, 6, Dark);
        ink.Dot(4, 2, 5, 6, Dark);
        ink.Stroke("M-7,17 L-7,22 M-1,17 L-1,22", Dark, 3);
        // A small clock in one path: nearly a full circle, ending 1 short of its start because
        // equal ends would give no arc, and then the two hands.
        ink.Wire("M13,-21 A11,11 0 1,1 12,-21 M13,-17 L13,-10 L18,-8", Blue, 3);
    }

    static void Scatter(Ink ink)
    {
        // Turns of 15, 75 and so on up to 315. Six is even, so gold and orange alternate all the
        // way round.
        for (int i = 0; i < 6; i++)
            ink.At(0, 0, i * 60 + 15, 1, () => ink.Shape("M0,-31 L6,-19 L0,-11 L-6,-19Z", i % 2 == 0 ? Gold : Orange));
        ink.Wire("M0,0 C-4,-8 -13,-8 -13,0 C-13,8 -4,8 0,0 C4,-8 13,-8 13,0 C13,8 4,8 0,0Z", Cream, 3);
    }

    static void BladeStack(Ink ink)
    {
        // The two slanted blades come first and the upright one last, so that it covers them where
        // they meet. They all turn about 0,20, near the grips.
        foreach (int turn in new[] { -34, 34, 0 })
            ink.At(0, 20, turn, .94f, () =>
            {
                ink.Shape("M-6,-10 L-6,-42 L0,-52 L6,-42 L6,-10Z", turn == 0 ? Steel : Steel.Shaded(.12f));
                ink.Taper(turn == 0 ? Red : Violet, (0, -6, 3.6f), (0, 7, 3.6f));
                ink.Taper(Gold, (-11, -9, 3.6f), (11, -9, 3.6f));
            });
    }

    /// <summary>
    /// Drawn directly along the diagonal, without At, so the head and the feathers have slanted
    /// coordinates of their own.
    /// </summary>
    static void LongShot(Ink ink)
    {
        ink.Wire("M-25,25 L16,-16", Gold, 3.4f);
        ink.Shape("M30,-30 L23,-8 L8,-23Z", Red);
        ink.Shape("M-31,15 L-19,10 L-10,19 L-15,31 L-19,19Z", Red);
        ink.Wire("M-14,-10 Q-10,-22 2,-24 M10,14 Q22,10 24,-2", Blue, 3);
    }

    static void FarReach(Ink ink)
    {
        ink.Wire("M0,-22 L0,22 M-22,0 L22,0", Cream, 4);
        // One arrowhead turned four times by 90. Its base at 17 covers the end of the bar at 22.
        for (int i = 0; i < 4; i++) ink.At(0, 0, i * 90, 1, () => ink.Shape("M0,-31 L10,-17 L-10,-17Z", Green));
        ink.Oval(0, 0, 7, 7, Gold);
    }

    /// <summary>
    /// From back to front, each bolt stands 14 further right, 6 higher and in a lighter colour, so
    /// that the three stay distinct.
    /// </summary>
    static void BoltStack(Ink ink)
    {
        ink.Mark(Marks.Bolt, -13, 6, 1.5f, Orange);
        ink.Mark(Marks.Bolt, 1, 0, 1.6f, Gold);
        ink.Mark(Marks.Bolt, 15, -6, 1.5f, Gold.Lit(.4f));
    }

    /// <summary>
    /// Just the right wing and the right eye are written out, and Twice makes the pair. The body
    /// goes over the roots of the wings.
    /// </summary>
    static void Phoenix(Ink ink)
    {
        ink.Glow(0, 0, 32, Orange.WithAlpha(170));
        ink.At(0, 0, 0, 1, () => ink.Twice(() => ink.Shape("M2,10 C8,-4 16,-12 30,-26 C32,-14 30,-6 25,1 L29,2 C27,8 22,12 18,14 L20,17 C14,21 6,20 2,16Z", Red)));
        ink.Shape("M0,-21 C8,-18 8,-8 6,2 L8,16 L0,30 L-8,16 L-6,2 C-8,-8 -8,-18 0,-21Z", Gold);
        ink.Twice(() => ink.Dot(3, -12, 1.6f, 2.4f, Dark));
        ink.Shape("M-3,-8 L3,-8 L0,-2Z", Orange);
    }

    /// <summary>
    /// Drawn upright as a sword with a bolt for a blade, then turned by 45. The guard comes last
    /// and covers the joint.
    /// </summary>
    static void ThunderBlade(Ink ink) => ink.At(2, -2, 45, 1, () =>
    {
        ink.Shape("M-8,12 L-3,-2 L-10,-4 L-2,-20 L-6,-22 L6,-40 L4,-24 L10,-22 L4,-8 L9,-6 L7,12Z", Gold);
        ink.Taper(Violet, (0, 17, 4), (0, 32, 4));
        ink.Taper(Blue, (-15, 12, 4), (0, 15, 4), (15, 12, 4));
    });

    static void ArrowRain(Ink ink)
    {
        ink.Shape("M-22,-8 C-32,-10 -30,-24 -18,-23 C-14,-33 6,-33 10,-25 C22,-29 32,-14 22,-8Z", Violet.Lit(.45f));
        // The arrows come after the cloud. A tip lies 25 below the given y, so the middle one
        // reaches 29 and the outer ones 23.
        foreach (var (x, y) in new[] { (-17, -2), (0, 4), (17, -2) })
        {
            ink.Wire($"M{x},{y} L{x},{y + 10}", Cream, 2.6f);
            ink.Shape($"M{x},{y + 25} L{x - 7},{y + 11} L{x + 7},{y + 11}Z", Steel);
        }
    }
}
