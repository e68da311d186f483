using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>What the menu offers around the game.</summary>
static class Services
{
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Settings] = ink =>
        {
            for (int tooth = 0; tooth < 8; tooth++) ink.At(0, 0, tooth * 45, 1, () => ink.Shape("M-6,-30 L6,-30 L7,-16 L-7,-16Z", Steel));
            ink.Oval(0, 0, 22, 22, Steel);
            ink.Dot(0, 0, 9, 9, Dark);
        },
        [Icon.Notice] = ink =>
        {
            ink.Shape("M-12,14 L-2,14 L3,29 L-7,29Z", Wood);
            ink.Shape("M-28,-8 L-8,-10 L18,-26 L18,26 L-8,14 L-28,12Z", Orange);
            ink.Shape("M14,-28 Q20,-30 21,-24 L21,24 Q20,30 14,28Z", Cream);
            ink.Wire("M27,-9 Q31,0 27,9", Gold, 3);
        },
        [Icon.Coupon] = ink =>
        {
            ink.Shape("M-29,-19 L29,-19 L29,-7 Q21,0 29,7 L29,19 L-29,19 L-29,7 Q-21,0 -29,-7Z", Green);
            ink.Beads("M-10,-15 L-10,16", Cream, 2.6f, 5);
            ink.Write("%", 9, 0, 1.15f, Cream, 4);
        },
        [Icon.PowerSaving] = ink =>
        {
            ink.Mark(Marks.Moon, -2, 2, 1.95f, Gold);
            ink.Write("Z", 15, -14, .8f, Violet, 5);
            ink.Write("Z", 24, -1, .5f, Violet, 5);
        },
        [Icon.Boosts] = ink =>
        {
            ink.Shape("M-8,14 L8,14 L4,28 L0,22 L-4,28Z", Orange);
            ink.Twice(() => ink.Shape("M8,2 L20,14 L17,22 L6,15Z", Red));
            ink.Shape("M0,-31 C15,-20 15,4 9,17 L-9,17 C-15,4 -15,-20 0,-31Z", Cream);
            ink.Oval(0, -8, 6, 6, Blue);
        },
        [Icon.Profile] = ink =>
        {
            ink.Shape("M-30,-21 L30,-21 L30,21 L-30,21Z", Cream);
            ink.Patch("M-30,-21 L30,-21 L30,-13 L-30,-13Z", Blue);
            ink.Dot(-14, -2, 6.5f, 7, Orange);
            ink.Patch("M-25,17 C-24,6 -4,6 -3,17Z", Red);
            ink.Stroke("M5,-3 L22,-3 M5,6 L22,6 M5,14 L15,14", Wood, 3.4f);
        },
        [Icon.Help] = ink => { ink.Oval(0, 0, 28, 28, Teal); ink.Write("?", 0, 0, 1.6f, SKColors.White, 5.5f); },
        [Icon.Community] = ink =>
        {
            foreach (var (x, y, size, color) in new[] { (-15f, -3f, .8f, Blue), (15f, -3f, .8f, Green), (0f, 3f, 1f, Red) })
                ink.Sized(x, y, 0, size, () => { ink.Shape("M-17,25 C-17,3 17,3 17,25Z", color); ink.Oval(0, -8, 12, 12, Cream.Shaded(.08f)); });
        },
        [Icon.Invite] = ink =>
        {
            ink.Shape("M-26,28 C-26,4 12,4 12,28Z", Blue);
            ink.Oval(-7, -9, 14, 14, Cream.Shaded(.08f));
            ink.Mark("M-4,-12 L4,-12 L4,-4 L12,-4 L12,4 L4,4 L4,12 L-4,12 L-4,4 L-12,4 L-12,-4 L-4,-4Z", 19, -12, .95f, Green);
        },
        [Icon.SoulBox] = ink => { Goods.All[Icon.Chest](ink); ink.At(0, -15, 0, .5f, () => Tokens.Soul(ink, Teal, Marks.Spark)); },
        [Icon.SevenDays] = ink => Day(ink, Blue, "7"),
        [Icon.PurchaseDays] = ink => { Day(ink, Green, ""); ink.At(0, 9, 0, .6f, () => Goods.All[Icon.Diamond](ink)); },
        [Icon.Collaboration] = ink =>
        {
            ink.Mark(Marks.Star, -9, -5, 1.5f, Pink, -14);
            ink.Mark(Marks.Star, 11, 9, 1.3f, Gold, 14);
        },
    };

    static void Day(Ink ink, SKColor color, string number)
    {
        ink.Shape("M-25,-20 L25,-20 L25,26 L-25,26Z", Cream);
        ink.Shape("M-25,-22 L25,-22 L25,-7 L-25,-7Z", color);
        ink.Twice(() => ink.Stroke("M13,-29 L13,-18", Dark, 5));
        if (number != "") ink.Write(number, 0, 10, 1.25f, color, 5.5f);
    }
}
