/*
 * Maps each icon for a way of growing to the action that paints it, run with an ink on demand,
 * later calls on top. Some actions borrow pictures: FightingSoul paints the flame from Powers,
 * ClassGear the tome from Equipment and Fishing a carp from FishPlans. Powers and Equipment are
 * looked up while painting, not while this table is built, so it does not matter which table is
 * created first, but the borrowed entries must exist by then.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Ways to grow stronger besides fighting.</summary>
static class Growths
{
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Tree] = ink =>
        {
            // Trunk and roots come first, so that the crown covers the trunk's upper end at y -4;
            // the second taper joins the first near 0,12.
            ink.Taper(Wood, (-10, 28, 4), (0, 12, 6), (1, -4, 4));
            ink.Taper(Wood, (10, 28, 4), (1, 12, 5));
            ink.Shape("M-26,4 C-34,-10 -20,-20 -14,-18 C-12,-32 12,-33 14,-19 C28,-22 33,-4 25,4 C16,12 -16,12 -26,4Z", Green);
            foreach (var (x, y) in new[] { (-14, -3), (1, -14), (14, -2) }) ink.Dot(x, y, 3.6f, 3.6f, Gold);
        },
        [Icon.Purification] = ink =>
        {
            // The arc has radii 23 and 19 over a chord 46 wide, so it is exactly the lower half of
            // an ellipse and reaches y 11 + 19 = 30, as far down as the tip is up.
            ink.Shape("M0,-30 C6,-14 23,-3 23,11 A23,19 0 0,1 -23,11 C-23,-3 -6,-14 0,-30Z", Teal);
            ink.Patch("M-15,8 Q-14,20 -3,23 Q-11,14 -8,4Z", SKColors.White.WithAlpha(150));
            ink.FlatMark(Marks.Spark, 3, 8, 1, SKColors.White);
        },
        [Icon.FightingSoul] = ink => { Powers.All[Icon.Flame](ink); ink.FlatMark(Marks.Sword, 0, 11, .8f, Red.Shaded(.35f)); },
        [Icon.Slate] = ink =>
        {
            ink.Shape("M-24,27 L-24,-14 Q-24,-29 0,-29 Q24,-29 24,-14 L24,27Z", Steel);
            ink.Stroke("M-11,-15 L-11,1 M-11,-15 L-2,-8 L-11,-3 M6,-16 L6,2 M6,-7 L14,-15 M-11,9 L-3,20 L5,9 L13,20", Violet.Shaded(.2f), 3.6f);
        },
        [Icon.Orbs] = ink =>
        {
            // Gold is listed last and so lies over both of the others.
            foreach (var (x, y, color) in new[] { (-12, 10, Blue), (13, 10, Pink), (0, -12, Gold) })
            {
                ink.Oval(x, y, 14, 14, color);
                ink.Dot(x - 5, y - 6, 4, 3, SKColors.White.WithAlpha(220));
            }
        },
        [Icon.ClassGear] = ink =>
        {
            // The book is shrunk and moved left to make room for the medal at 15,15.
            ink.At(-5, 3, 0, .9f, () => Equipment.All[Icon.Tome](ink));
            ink.Mark("M0,-13 A13,13 0 1,0 .01,-13Z", 15, 15, .95f, Gold);
            // The same circle again at a smaller scale: a radius of 13 * .5 = 6.5 inside 13 * .95
            // = 12.35 leaves a gold rim.
            ink.Mark("M0,-13 A13,13 0 1,0 .01,-13Z", 15, 15, .5f, Teal);
        },
        [Icon.Essence] = ink =>
        {
            ink.Shape("M-8,-24 L8,-24 L8,-13 C25,-8 27,24 14,28 L-14,28 C-27,24 -25,-8 -8,-13Z", Cream);
            ink.Patch("M-18,8 Q-10,3 0,7 Q10,11 18,7 C20,18 17,25 12,25 L-12,25 C-17,25 -20,18 -18,8Z", Green);
            ink.Twice(() => ink.Dot(6, 14, 2.4f, 3.4f, Colors.Ink));
            ink.Stroke("M-3,19 Q0,22 3,19", Colors.Ink, 2);
            // The lid comes last to cover the mouth of the jar at y -24.
            ink.Shape("M-11,-31 L11,-31 L9,-21 L-9,-21Z", Red);
        },
        [Icon.Collection] = ink =>
        {
            ink.Shape("M0,-18 C-10,-27 -24,-26 -30,-21 L-30,20 C-22,15 -10,15 0,23 C10,15 22,15 30,20 L30,-21 C24,-26 10,-27 0,-18Z", Cream);
            ink.Stroke("M0,-17 L0,21", Wood, 3);
            ink.FlatMark(Marks.Star, -15, -3, .8f, Gold.Shaded(.1f));
            ink.FlatMark(Marks.Heart, 15, -4, .66f, Red);
            ink.Stroke("M-30,24 C-22,19 -10,19 0,27 C10,19 22,19 30,24", Red, 4);
        },
        [Icon.Achievements] = ink =>
        {
            // The ribbons come before the rosette, which hides their upper ends.
            ink.Shape("M-20,8 L-8,4 L-4,29 L-12,24 L-20,29Z M20,8 L8,4 L4,29 L12,24 L20,29Z", Blue);
            ink.Mark(Marks.Spikes(12, 15, 12.6f), 0, -8, 1.55f, Gold);
            ink.FlatMark(Marks.Star, 0, -8, 1.05f, SKColors.White);
        },
        [Icon.Fate] = ink =>
        {
            ink.Mark(Marks.Heart, 0, 0, 1.85f, Pink);
            ink.Wire("M-30,14 C-18,-4 -8,20 2,2 C8,-10 18,4 30,-14", Red, 3);
        },
        [Icon.Fishing] = ink =>
        {
            ink.Stroke("M22,-25 L22,2", Colors.Ink, 2);
            // The rod is painted after the line, so that its tip covers the line's upper end at
            // 22,-25.
            ink.Taper(Wood, (-27, 6, 4), (-4, -14, 3), (23, -27, 1.4f));
            ink.At(7, 13, 0, .78f, () => FishPlans.Carp(ink, new FishLook(FishPlans.Carp, Scales.Belly, 0x4FA8F0, 0xF2F7FF, 0xFF8A3C)));
        },
        [Icon.Seals] = ink => Tokens.Seal(ink, Gold, Marks.Star),
        [Icon.Teams] = ink =>
        {
            ink.Taper(Wood, (-20, 29, 3), (-20, -28, 3));
            ink.Shape("M-17,-27 L14,-27 L7,-15 L14,-3 L-17,-3Z", Blue);
            // The second flag follows the whole of the first, as it overlaps that cloth between y
            // -9 and -3.
            ink.Taper(Wood, (2, 29, 3), (2, -9, 3));
            ink.Shape("M5,-9 L30,-9 L24,1 L30,11 L5,11Z", Red);
        },
        [Icon.Abilities] = ink =>
        {
            ink.Shape("M0,-29 L25,-15 L25,14 L0,29 L-25,14 L-25,-15Z", Violet);
            ink.Patch("M0,-21 L17,4 L-11,12Z", Pink.Lit(.2f));
            ink.Stroke("M0,-23 L0,23 M-20,-12 L20,12 M20,-12 L-20,12", SKColors.White.WithAlpha(170), 2.4f);
            // Covers the point where the three lines cross.
            ink.Dot(0, 0, 4, 4, SKColors.White);
        },
    };
}
