using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Skills and stats.</summary>
static class Powers
{
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Flame] = ink =>
        {
            ink.Shape("M0,-30 C8,-14 26,-6 22,12 C18,30 -18,30 -22,12 C-24,0 -12,-4 -12,-16 C-4,-12 -2,-20 0,-30Z", Orange);
            ink.Patch("M2,-6 C6,4 13,6 11,15 C8,24 -8,24 -11,15 C-12,6 0,4 2,-6Z", Gold);
        },
        [Icon.Slash] = ink =>
        {
            ink.Shape("M-28,16 C-8,16 16,0 28,-28 C26,6 4,28 -28,16Z", Teal);
            ink.Shape("M-24,-6 C-10,-6 2,-14 10,-28 C10,-8 -4,4 -24,-6Z", Cream);
        },
        [Icon.Frost] = ink =>
        {
            for (int arm = 0; arm < 3; arm++)
                ink.At(0, 0, arm * 60, 1, () => ink.Wire("M0,-26 L0,26 M-8,-21 L0,-13 L8,-21 M-8,21 L0,13 L8,21", Cream, 4));
            ink.Dot(0, 0, 7, 7, Blue);
        },
        [Icon.Bolt] = ink => ink.Shape("M6,-31 L-19,4 L-3,4 L-8,31 L20,-8 L3,-8Z", Gold),
        [Icon.Heal] = ink =>
        {
            ink.Shape("M0,27 C-42,-4 -20,-34 0,-14 C20,-34 42,-4 0,27Z", Green);
            ink.Patch("M-4,-12 L4,-12 L4,-4 L12,-4 L12,4 L4,4 L4,12 L-4,12 L-4,4 L-12,4 L-12,-4 L-4,-4Z", SKColors.White);
        },
        [Icon.Meteor] = ink =>
        {
            ink.Shape("M28,-29 L8,22 L-16,8Z", Orange);
            ink.Shape("M22,-22 L-2,20 L-16,4Z", Gold);
            ink.Oval(-8, 11, 17, 17, Dark);
            ink.Dot(-12, 7, 4, 4, Orange);
        },
        [Icon.Ward] = ink =>
        {
            ink.Wire("M0,-27 C36,-27 36,27 0,27 C-36,27 -36,-27 0,-27Z", Teal, 4);
            ink.Shape("M0,-20 L17,-13 C17,4 11,14 0,20 C-11,14 -17,4 -17,-13Z", Violet);
        },
        [Icon.Arrows] = ink =>
        {
            for (int i = -1; i <= 1; i++)
                ink.At(i * 17, MathF.Abs(i) * 8 - 4, 0, 1, () =>
                {
                    ink.Wire("M0,-22 L0,14", Cream, 4);
                    ink.Shape("M0,28 L-9,12 L9,12Z", Steel);
                });
        },
        [Icon.Target] = ink =>
        {
            ink.Oval(0, 0, 27, 27, Red);
            ink.Dot(0, 0, 18, 18, Cream);
            ink.Dot(0, 0, 10, 10, Red);
        },
        [Icon.Clover] = ink =>
        {
            ink.Stroke("M0,4 Q4,20 12,28", Green, 5);
            for (int leaf = 0; leaf < 4; leaf++)
                ink.At(0, -2, 45 + leaf * 90, 1, () => ink.Shape("M0,0 C-22,-8 -12,-28 0,-18 C12,-28 22,-8 0,0Z", Green));
        },
        [Icon.Heart] = ink => ink.Shape("M0,27 C-44,-4 -20,-36 0,-14 C20,-36 44,-4 0,27Z", Red),
        [Icon.Boot] = ink =>
        {
            ink.Shape("M-8,-24 L14,-24 L14,4 C30,6 30,14 29,24 L-10,24Z", Blue);
            ink.Wire("M-28,-10 L-16,-10 M-30,2 L-16,2 M-28,14 L-16,14", Cream, 3);
        },
        [Icon.Reload] = ink =>
        {
            ink.Wire("M20,-14 C8,-30 -24,-22 -24,2 C-24,30 18,32 23,8", Cream, 7);
            ink.Shape("M28,-28 L27,0 L4,-12Z", Cream);
        },
        [Icon.Lock] = ink =>
        {
            ink.Wire("M-13,0 L-13,-12 C-13,-30 13,-30 13,-12 L13,0", Steel, 6);
            ink.Shape("M-21,-3 L21,-3 L19,26 L-19,26Z", Gold);
            ink.Dot(0, 9, 4, 6, Dark);
        },
        [Icon.Boss] = ink =>
        {
            ink.Twice(() => ink.Taper(Cream, (16, -14, 8), (28, -24, 5), (24, -33, 0)));
            ink.Shape("M-24,-4 C-26,-32 26,-32 24,-4 C24,8 16,10 15,14 L15,26 L-15,26 L-15,14 C-16,10 -24,8 -24,-4Z", Red);
            ink.Twice(() => ink.Patch("M4,-2 L17,-10 L16,6 L6,6Z", Cream));
            ink.Stroke("M-6,18 L-6,25 M6,18 L6,25", Dark, 4);
        },
    };
}
