/*
 * Maps each dungeon's Icon to the action that paints its landmark around 0,0. A caller looks up
 * the icon and runs the action with an Ink; a key that is not in the table throws on a plain
 * lookup. Some landmarks borrow drawings from Goods, Tokens and Marks, and those are reached only
 * when the action runs, not while the table is built.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>The places beside the road, each shown by its landmark.</summary>
static class Dungeons
{
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Exploration] = ink =>
        {
            ink.Oval(0, 0, 28, 28, Wood);
            ink.Dot(0, 0, 21, 21, Cream);
            // Both halves of the needle share the base from x -6 to 6 and turn together by 32; the
            // gold pin drawn next covers the joint.
            ink.At(0, 0, 32, 1, () => { ink.Shape("M0,-19 L6,0 L-6,0Z", Red); ink.Shape("M0,19 L6,0 L-6,0Z", Steel); });
            ink.Dot(0, 0, 3.4f, 3.4f, Gold);
        },
        [Icon.TreasureIsland] = ink =>
        {
            ink.Shape("M-31,16 C-20,4 20,4 31,16 C22,28 -22,28 -31,16Z", Gold.Lit(.35f));
            ink.Taper(Wood, (-9, 12, 4.6f), (-4, -6, 3.6f), (3, -16, 3));
            // The three leaves start from the same point, 3,-15, at the top of the trunk, and are
            // drawn after it to hide its end.
            ink.Shape("M3,-15 C-4,-28 -18,-26 -22,-14 C-14,-18 -6,-16 3,-15Z", Green);
            ink.Shape("M3,-15 C12,-28 24,-22 27,-9 C18,-15 10,-14 3,-15Z", Green);
            ink.Shape("M3,-15 C-2,-30 10,-34 18,-28 C12,-26 8,-20 3,-15Z", Green.Lit(.2f));
            ink.At(14, 10, 0, .46f, () => Goods.All[Icon.Chest](ink));
        },
        [Icon.SoulTower] = ink =>
        {
            ink.Shape("M-14,28 L-10,-8 L10,-8 L14,28Z", Violet.Lit(.35f));
            ink.Shape("M-18,-6 L0,-31 L18,-6Z", Violet.Shaded(.15f));
            ink.Shape("M-19,28 L19,28 L19,21 L-19,21Z", Violet.Lit(.2f));
            ink.Patch("M-4,2 Q0,-4 4,2 L4,9 L-4,9Z M-5,21 L-5,15 Q0,10 5,15 L5,21Z", Gold);
            ink.At(-22, -12, 0, .42f, () => Tokens.Soul(ink, Teal, Marks.Spark));
        },
        [Icon.TeamDungeon] = ink =>
        {
            ink.Shape("M-24,28 L-24,-6 C-24,-32 24,-32 24,-6 L24,28Z", Steel);
            // Six wedges at 30, 90 and so on up to 330 fill the circle: each spans about 61
            // degrees, a little over its sixth, so no gaps show. Marks.Teams must hold at least
            // six entries.
            for (int team = 0; team < 6; team++)
                ink.At(0, 4, team * 60 + 30, 1, () => ink.Patch("M0,0 L-9.5,-16 L9.5,-16Z", Marks.Teams[team].Color));
            // A circle of radius 18 around 0,4, where the wedges meet. Their outer corners lie
            // about 18.6 from there, so the line covers them. The end at .01 keeps the arc from
            // vanishing.
            ink.Wire("M0,-14 A18,18 0 1,0 .01,-14Z", Gold, 2.4f);
            ink.Dot(0, 4, 6, 6, Cream);
        },
        [Icon.Mine] = ink =>
        {
            ink.At(-4, -4, 0, 1, () =>
            {
                ink.Mark("M-9,-5 L0,-13 L11,-8 L10,4 L-8,5Z", -10, -8, .95f, Teal);
                ink.Mark("M-9,-5 L0,-13 L11,-8 L10,4 L-8,5Z", 8, -10, 1.15f, Gold);
                ink.Mark("M-9,-5 L0,-13 L11,-8 L10,4 L-8,5Z", 20, -5, .7f, Violet);
            });
            // The cart follows the three lumps of ore, so its front hides their lower parts and
            // they seem to lie inside.
            ink.Shape("M-28,-6 L28,-6 L20,17 L-20,17Z", Wood);
            ink.Stroke("M-25,1 L25,1 M-10,-4 L-8,15 M10,-4 L8,15", Steel, 3.6f);
            ink.Twice(() => ink.Oval(13, 21, 7, 7, Steel));
            ink.Twice(() => ink.Dot(13, 21, 2.6f, 2.6f, Dark));
        },
        [Icon.Trials] = ink =>
        {
            // The horns come before the shield, which covers their thick ends; the width of 0
            // makes the tips sharp.
            ink.Twice(() => ink.Taper(Cream, (16, -10, 7), (28, -18, 5), (27, -31, 0)));
            ink.Shape("M0,-26 L23,-18 C24,4 16,20 0,30 C-16,20 -24,4 -23,-18Z", Red.Shaded(.12f));
            ink.FlatMark(Marks.Skull, 0, 0, 1.1f, Cream);
            ink.Twice(() => ink.Dot(5, -2, 3, 3.6f, Dark));
        },
        [Icon.DiceDungeon] = ink =>
        {
            // Top, left and right faces meet at 0,-2 and show one, two and four pips. The pip on
            // top is flattened and those on the sides are narrowed, to follow the slant of the
            // faces.
            ink.Shape("M0,-29 L26,-15 L0,-2 L-26,-15Z", Cream);
            ink.Shape("M-26,-15 L0,-2 L0,29 L-26,14Z", Violet.Lit(.4f));
            ink.Shape("M26,-15 L0,-2 L0,29 L26,14Z", Violet);
            ink.Dot(0, -15, 5.4f, 3.4f, Red);
            ink.Dot(-18, -1, 3, 4, Dark);
            ink.Dot(-8, 16, 3, 4, Dark);
            ink.Dot(8, 6, 3, 4, Gold);
            ink.Dot(18, 0, 3, 4, Gold);
            ink.Dot(8, 18, 3, 4, Gold);
            ink.Dot(18, 12, 3, 4, Gold);
        },
        [Icon.WorldRaid] = ink =>
        {
            ink.Twice(() => ink.Taper(Cream, (12, -14, 6), (24, -22, 5), (26, -32, 0)));
            ink.Twice(() => ink.Shape("M20,-4 L31,-8 L27,4 L31,12 L18,12Z", Red));
            // The head is painted after horns and ears to cover their roots, and before the face,
            // which would otherwise vanish beneath it.
            ink.Shape("M0,-24 C18,-24 24,-8 22,2 L15,14 L12,28 Q0,33 -12,28 L-15,14 L-22,2 C-24,-8 -18,-24 0,-24Z", Red);
            ink.Twice(() => ink.Patch("M5,-1 L17,-8 L15,4 L8,5Z", Gold));
            ink.Twice(() => ink.Dot(11, 0, 1.6f, 3.4f, Colors.Ink));
            ink.Twice(() => ink.Dot(5, 17, 2, 2.6f, Colors.Ink));
            ink.Twice(() => ink.Patch("M5,27 L11,26 L8,34Z", SKColors.White));
        },
    };
}
