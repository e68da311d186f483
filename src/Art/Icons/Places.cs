using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Where the menus lead.</summary>
static class Places
{
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Heroes] = ink =>
        {
            ink.Shape("M-27,28 C-26,8 26,8 27,28Z", Red);
            ink.Oval(0, -6, 23, 23, Orange);
            ink.Shape("M-16,-4 C-18,18 18,18 16,-4 C6,-4 0,-10 -2,-16 C-6,-8 -10,-4 -16,-4Z", Cream);
            ink.Twice(() => ink.Dot(7, 2, 2.8f, 4, Dark));
        },
        [Icon.Growth] = ink =>
        {
            ink.Shape("M0,-30 L26,-4 L12,-4 L12,10 L-12,10 L-12,-4 L-26,-4Z", Green);
            ink.Shape("M-12,16 L12,16 L12,27 L-12,27Z", Green);
        },
        [Icon.Summon] = ink =>
        {
            ink.Taper(Violet, (-20, 26, 6), (20, 26, 6));
            ink.Oval(0, -4, 25, 25, Teal);
            ink.Dot(-9, -14, 7, 5, SKColors.White.WithAlpha(200));
            ink.At(3, 0, 0, .95f, () => ink.Shape(Palette.Star, Gold));
        },
        [Icon.Dungeon] = ink =>
        {
            ink.Shape("M-27,26 L-27,-8 C-27,-36 27,-36 27,-8 L27,26Z", Steel);
            ink.Shape("M-15,26 L-15,-4 C-15,-20 15,-20 15,-4 L15,26Z", Dark);
            ink.Twice(() => ink.Dot(6, 4, 3.5f, 4.5f, Gold));
        },
        [Icon.Forge] = ink =>
        {
            ink.Shape("M-28,2 L22,2 Q20,12 8,14 L10,27 L-16,27 L-12,14 Q-24,12 -28,2Z", Steel);
            ink.At(4, -10, 58, 1, () =>
            {
                ink.Taper(Wood, (0, 24, 4), (0, -10, 4));
                ink.Shape("M-15,-22 L15,-22 L15,-7 L-15,-7Z", Orange);
            });
        },
        [Icon.Pets] = ink =>
        {
            ink.Shape("M0,2 C14,2 24,16 18,25 C12,30 6,24 0,24 C-6,24 -12,30 -18,25 C-24,16 -14,2 0,2Z", Orange);
            ink.Twice(() => ink.Oval(9, -16, 7, 10, Orange));
            ink.Twice(() => ink.Oval(23, -2, 6.5f, 9, Orange));
        },
        [Icon.Shop] = ink =>
        {
            ink.Shape("M-23,-6 L23,-6 L23,26 L-23,26Z", Cream);
            ink.Patch("M4,6 L17,6 L17,25 L4,25Z M-17,6 L-3,6 L-3,17 L-17,17Z", Blue);
            ink.Shape("M-22,-27 L22,-27 L30,-8 Q22,4 15,-6 Q7,4 0,-6 Q-7,4 -15,-6 Q-22,4 -30,-8Z", Red);
            ink.Stroke("M-8,-24 L-10,-8 M8,-24 L10,-8", Cream, 5);
        },
        [Icon.Calendar] = ink =>
        {
            ink.Shape("M-25,-20 L25,-20 L25,26 L-25,26Z", Cream);
            ink.Shape("M-25,-22 L25,-22 L25,-7 L-25,-7Z", Red);
            ink.Stroke("M-10,10 L-2,18 L12,2", Green, 7);
            ink.Twice(() => ink.Stroke("M13,-29 L13,-18", Dark, 5));
        },
        [Icon.Mail] = ink =>
        {
            ink.Shape("M-29,-19 L29,-19 L29,21 L-29,21Z", Cream);
            ink.Stroke("M-26,-16 L0,6 L26,-16", Wood, 4);
            ink.Oval(0, 4, 8, 8, Red);
        },
        [Icon.Trophy] = ink =>
        {
            ink.Twice(() => ink.Wire("M14,-18 C34,-22 30,4 12,2", Gold, 4));
            ink.Shape("M-18,-26 L18,-26 C18,-2 10,8 4,10 L5,18 L-5,18 L-4,10 C-10,8 -18,-2 -18,-26Z", Gold);
            ink.Shape("M-15,17 L15,17 L17,28 L-17,28Z", Wood);
        },
        [Icon.Wheel] = ink =>
        {
            ink.Oval(0, 3, 26, 26, Cream);
            for (int part = 0; part < 3; part++)
                ink.At(0, 3, part * 120, 1, () => ink.Patch("M0,0 L-11,-19 Q0,-25 11,-19Z", part == 0 ? Red : part == 1 ? Teal : Gold));
            ink.Dot(0, 3, 6, 6, Dark);
            ink.Shape("M-8,-31 L8,-31 L0,-17Z", Red);
        },
        [Icon.Offer] = ink => ink.At(0, 0, 24, 1, () =>
        {
            ink.Shape("M-16,-12 L0,-28 L16,-12 L16,27 L-16,27Z", Red);
            ink.Dot(0, -13, 4.5f, 4.5f, Dark);
            ink.At(0, 8, 0, .95f, () => ink.Patch(Palette.Star, Cream));
        }),
        [Icon.Festival] = ink =>
        {
            ink.Stroke("M0,-30 L0,-20 M0,20 L0,30", Gold, 5);
            ink.Shape("M-12,-20 L12,-20 C32,-10 32,12 12,21 L-12,21 C-32,12 -32,-10 -12,-20Z", Red);
            ink.Stroke("M0,-18 L0,19 M-13,-16 Q-21,0 -13,17 M13,-16 Q21,0 13,17", Orange, 3);
            ink.Shape("M-14,-24 L14,-24 L14,-16 L-14,-16Z M-14,17 L14,17 L14,25 L-14,25Z", Gold);
        },
        [Icon.Pass] = ink =>
        {
            ink.Shape("M-18,-28 L-4,-28 L2,-4 L-10,2Z", Blue);
            ink.Shape("M18,-28 L4,-28 L-2,-4 L10,2Z", Red);
            ink.Oval(0, 10, 18, 18, Gold);
            ink.At(0, 11, 0, .85f, () => ink.Patch(Palette.Star, Cream));
        },
        [Icon.Menu] = ink =>
        {
            SKColor[] colors = [Red, Gold, Teal, Violet];
            for (int i = 0; i < 4; i++)
                ink.At(i % 2 * 28 - 14, i / 2 * 28 - 14, 0, 1, () => ink.Shape("M-10,-11 L10,-11 L11,10 L-11,10Z", colors[i]));
        },
        [Icon.Map] = ink =>
        {
            ink.Shape("M-28,-18 L-9,-24 L9,-18 L28,-24 L28,18 L9,25 L-9,18 L-28,24Z", Cream);
            ink.Stroke("M-18,10 L-8,0 L2,8", Wood, 4);
            ink.Stroke("M8,-8 L18,2 M18,-8 L8,2", Red, 5);
        },
    };
}
