using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Goods of events and offers, by their listed names.</summary>
static class EventThings
{
    public static Dictionary<string, Action<Ink>> All => new()
    {
        ["luckyBox"] = ink =>
        {
            ink.Shape("M-24,-6 L24,-6 L21,27 L-21,27Z", Green);
            ink.Shape("M-28,-17 L28,-17 L28,-4 L-28,-4Z", Green.Lit(.15f));
            ink.At(0, 10, 0, .95f, () => ink.Patch(Marks.Clover, Cream));
            ink.Twice(() => ink.Shape("M0,-17 C4,-32 22,-31 20,-23 C18,-16 8,-15 0,-17Z", Gold));
        },
        ["rotationGoods"] = ink =>
        {
            ink.Shape("M-31,-12 L-15,-5 L-15,6 L-31,13Z M31,-12 L15,-5 L15,6 L31,13Z", Pink);
            ink.Oval(0, 0, 19, 18, Red);
            ink.Stroke("M-10,-12 Q2,0 -8,13 M4,-15 Q14,0 6,14", Cream, 4.5f);
        },
        ["rotationGoods2"] = ink =>
        {
            ink.Oval(0, 0, 26, 26, Sand);
            ink.Patch("M-24,-6 C-20,-28 22,-28 24,-6 C20,0 15,-8 10,0 C6,6 0,-6 -6,0 C-12,6 -18,-6 -24,-6Z", Pink);
            ink.Dot(0, 0, 7, 7, Wood);
            ink.Stroke("M-12,-14 L-9,-11 M6,-18 L9,-16 M15,-10 L12,-8", Cream, 3);
        },
        ["bonusStatIcon"] = ink =>
        {
            ink.At(-4, 2, 0, 1.75f, () => ink.Shape(Marks.Arrow, Green));
            ink.At(18, 18, 0, 1, () => ink.Shape("M-4,-11 L4,-11 L4,-4 L11,-4 L11,4 L4,4 L4,11 L-4,11 L-4,4 L-11,4 L-11,-4 L-4,-4Z", Gold));
        },
        ["adfree"] = ink =>
        {
            ink.Shape("M-28,-18 L28,-18 L28,16 L-28,16Z", Night);
            ink.Patch("M-22,-12 L22,-12 L22,10 L-22,10Z", Blue.Lit(.3f));
            ink.Patch("M-6,-9 L9,-1 L-6,7Z", Cream);
            ink.Wire("M-22,25 L22,-26", Red, 6);
        },
        ["infinityBuff"] = ink => ink.Wire("M0,0 C-8,-14 -24,-15 -24,0 C-24,15 -8,14 0,0 C8,-14 24,-15 24,0 C24,15 8,14 0,0Z", Gold, 8),
        ["mini3Coin"] = ink =>
        {
            ink.Shape("M-19,-28 L19,-28 L19,26 L12,21 L6,27 L0,21 L-6,27 L-12,21 L-19,26Z", Cream);
            ink.Stroke("M-10,-17 L10,-17 M-10,-8 L10,-8 M-10,1 L2,1", Wood, 3.5f);
            ink.Dot(9, 9, 6.5f, 6.5f, Red);
        },
        ["mini4Coin"] = ink => ink.At(0, 0, 40, 1, () =>
        {
            ink.Taper(Wood, (0, 29, 4), (0, -8, 4));
            ink.Shape("M-19,-25 L19,-25 L22,-15 L19,-6 L-19,-6 L-22,-15Z", Teal);
            ink.Patch("M-8,-24 L-3,-24 L-3,-7 L-8,-7Z M3,-24 L8,-24 L8,-7 L3,-7Z", Gold);
        }),
        ["randomGoods"] = ink => { Goods.All[Icon.Gift](ink); ink.Write("?", 0, 12, .8f, SKColors.White); },
    };
}
