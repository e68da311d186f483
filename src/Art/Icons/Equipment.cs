/*
 * Maps each equipment Icon to an action that paints it around 0,0 in fixed colours, with no
 * material or rank. A caller looks up the icon and runs the action with an Ink. Sword, axe, bow
 * and wand are drawn straight and then turned as a whole by At, so their numbers are easiest to
 * change as if the weapon were not tilted. The order of calls decides what covers what.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>What heroines wear and carry.</summary>
static class Equipment
{
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Sword] = ink => ink.At(0, 0, 45, 1, () =>
        {
            ink.Shape("M-7,12 L-7,-28 L0,-37 L7,-28 L7,12Z", Steel);
            ink.Stroke("M0,-26 L0,8", Blue, 3);
            ink.Taper(Wood, (0, 16, 4), (0, 31, 4));
            // The guard comes last to cover both the foot of the blade and the top of the grip.
            ink.Taper(Gold, (-15, 13, 5), (15, 13, 5));
        }),
        [Icon.Axe] = ink => ink.At(-2, 2, 35, 1, () =>
        {
            ink.Taper(Wood, (0, 32, 4), (0, -28, 4));
            ink.Shape("M3,-28 C18,-34 32,-24 30,-8 C28,4 22,8 18,10 C14,0 10,-4 3,-4Z", Steel);
            ink.Shape("M-3,-26 L-14,-28 L-14,-6 L-3,-8Z", Steel);
        }),
        [Icon.Bow] = ink => ink.At(0, 0, 45, 1, () =>
        {
            ink.Stroke("M-10,-29 L-10,29", Cream, 2.5f);
            ink.Taper(Wood, (-12, -30, 2), (10, -18, 5), (10, 18, 5), (-12, 30, 2));
            ink.Stroke("M-18,0 L26,0", Dark, 4);
            // The arrow lies along x here, and the turn of 45 around the block makes it slant.
            ink.Shape("M34,0 L22,-7 L22,7Z", Steel);
        }),
        [Icon.Wand] = ink => ink.At(0, 0, 40, 1, () =>
        {
            ink.Taper(Violet, (0, 32, 4), (0, -8, 4));
            ink.At(0, -16, 0, 1.35f, () => ink.Shape(Palette.Star, Gold));
        }),
        [Icon.Tome] = ink =>
        {
            ink.Shape("M-22,-26 L20,-26 L24,-20 L24,26 L-18,26 Q-24,24 -22,16Z", Violet);
            ink.Patch("M-17,17 L20,17 L20,22 L-17,22Z", Cream);
            ink.At(1, -6, 0, .95f, () => ink.Shape(Palette.Star, Gold));
        },
        [Icon.Shield] = ink =>
        {
            ink.Shape("M0,-29 L25,-20 C26,4 18,20 0,30 C-18,20 -26,4 -25,-20Z", Blue);
            // Roughly the outer shape at .6 of its size (25 becomes 15, 30 becomes 18), which
            // leaves an even blue border.
            ink.Shape("M0,-18 L15,-13 C15,2 10,12 0,18 C-10,12 -15,2 -15,-13Z", Gold);
        },
        [Icon.Helmet] = ink =>
        {
            // The plume goes first so that the helmet hides its root.
            ink.Taper(Red, (0, -20, 5), (14, -34, 6), (30, -26, 0));
            ink.Shape("M-24,18 C-30,-30 30,-30 24,18 L10,24 L8,4 L-8,4 L-10,24Z", Steel);
            ink.Stroke("M-22,-2 L22,-2", Gold, 5);
        },
        [Icon.Armour] = ink =>
        {
            ink.Shape("M-14,-26 Q0,-14 14,-26 L29,-18 L24,0 L18,0 L17,26 Q0,32 -17,26 L-18,0 L-24,0 L-29,-18Z", Steel);
            ink.Stroke("M-17,12 Q0,18 17,12", Gold, 4);
            ink.Shape("M0,-10 L7,-1 L0,9 L-7,-1Z", Red);
        },
        [Icon.Gloves] = ink =>
        {
            ink.Shape("M-16,26 L-16,-2 C-18,-24 18,-26 18,-4 L26,-10 C32,-4 24,10 16,14 L16,26Z", Orange);
            // The cuff reaches from 16 to 28 and covers the open end of the glove at 26.
            ink.Shape("M-20,16 L20,16 L20,28 L-20,28Z", Cream);
        },
        [Icon.Boots] = ink =>
        {
            ink.Shape("M-16,-26 L8,-26 L9,4 C28,6 30,14 28,24 L-17,24Z", Wood);
            ink.Stroke("M-15,20 L27,20", Dark, 6);
            ink.Shape("M-19,-29 L11,-29 L11,-18 L-19,-18Z", Cream);
        },
        [Icon.Ring] = ink =>
        {
            ink.Canvas.DrawCircle(0, 9, 17, Pens.Stroke(Ink.Outline(Gold), 12));
            // Over the 12 wide outline a 7 wide band leaves 2.5 on each side. The gem comes next
            // and hides the top of the circle.
            ink.Canvas.DrawCircle(0, 9, 17, Pens.Stroke(Gold, 7));
            ink.Shape("M-10,-26 L10,-26 L16,-18 L0,-4 L-16,-18Z", Red);
        },
        [Icon.Necklace] = ink =>
        {
            ink.Stroke("M-22,-26 C-22,2 -8,10 0,10 C8,10 22,2 22,-26", Ink.Outline(Gold), 9);
            // Must repeat the path of the line above exactly, or the outline would no longer frame
            // the chain evenly.
            ink.Stroke("M-22,-26 C-22,2 -8,10 0,10 C8,10 22,2 22,-26", Gold, 4);
            ink.Shape("M0,2 L12,15 L0,30 L-12,15Z", Green);
        },
        [Icon.Cloak] = ink =>
        {
            ink.Shape("M-10,-24 L10,-24 C18,-4 26,14 28,26 Q14,20 0,28 Q-14,20 -28,26 C-26,14 -18,-4 -10,-24Z", Red);
            ink.Shape("M-14,-28 L14,-28 L12,-17 L-12,-17Z", Gold);
        },
        [Icon.Crown] = ink =>
        {
            ink.Shape("M-24,18 L-29,-14 L-14,-2 L0,-24 L14,-2 L29,-14 L24,18 Q0,26 -24,18Z", Gold);
            ink.Dot(0, 8, 5, 6, Red);
            // One jewel given at x 14 yields the pair. The middle one stays outside Twice, which
            // would only paint it over itself.
            ink.Twice(() => ink.Dot(14, 8, 3.5f, 4, Blue));
        },
        [Icon.Belt] = ink =>
        {
            ink.Shape("M-31,-9 Q0,-1 31,-9 L31,9 Q0,17 -31,9Z", Wood);
            ink.Shape("M-13,-13 L13,-13 L13,17 L-13,17Z", Gold);
            // A patch in the belt's own colour makes the solid buckle look hollow.
            ink.Patch("M-6,-5 L6,-5 L6,9 L-6,9Z", Wood);
        },
        [Icon.Charm] = ink =>
        {
            ink.Stroke("M0,-12 C-8,-30 8,-30 0,-12", Red, 4);
            ink.Shape("M-15,-10 L15,-10 L18,24 L-18,24Z", Pink);
            ink.At(0, 8, 0, .9f, () => ink.Shape(Palette.Star, Cream));
        },
    };
}
