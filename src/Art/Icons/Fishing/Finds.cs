using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>What hangs on the hook in any water, and the empty hook.</summary>
static class Finds
{
    public static readonly Dictionary<string, Action<Ink>> All = new()
    {
        ["BX_fish_Map_00_0"] = OldShoe,
        ["BX_fish_Map_00_1"] = RustyCoin,
        ["BX_fish_Map_00_2"] = MimicDoll,
        ["BX_fish_Map_00_3"] = PencilSoul,
        ["BX_fish_Map_00_4"] = Sneaker,
        ["BX_fish_Map_00_5"] = ink =>
        {
            ink.Glow(0, 0, 32, Gold.WithAlpha(200));
            FishPlans.Carp(ink, new FishLook(FishPlans.Carp, Scales.Belly, 0xFFC838, 0xFFF6C0, 0xFF9A3C));
            ink.Sparkle(20, -20, .5f);
        },
        ["BX_fish_Map_00_F"] = ink =>
        {
            ink.Wire("M4,-29 L4,8 C4,26 -20,26 -20,8 L-20,4", Steel, 4);
            ink.Shape("M-28,8 L-20,-6 L-12,8Z", Steel);
            ink.Oval(4, -26, 5, 5, Steel);
            ink.Write("?", 18, 8, 1, Dark);
        },
    };

    static void OldShoe(Ink ink)
    {
        ink.Shape("M-16,-24 L6,-26 L8,0 C24,2 30,10 28,20 L-18,22Z", Wood.Shaded(.2f));
        ink.Shape("M-20,17 L29,15 L29,23 L-20,25Z", Dark);
        ink.Stroke("M-2,-14 L6,-10 M-2,-6 L7,-2 M0,4 L9,2", Cream, 2.6f);
        ink.Shape("M-14,-22 C-22,-30 -12,-34 -6,-28 C-2,-34 8,-32 4,-24Z", Green);
        ink.Dot(17, 10, 3, 2.4f, Teal);
    }

    static void RustyCoin(Ink ink)
    {
        Tokens.Coin(ink, Colors.Hex(0xB8804A), Marks.Star, Colors.Hex(0xE0B888));
        ink.Patch("M-24,-8 C-14,-4 -16,-18 -8,-24 C-18,-22 -24,-14 -24,-8Z M24,10 C14,8 16,18 6,24 C16,24 24,18 24,10Z", Colors.Hex(0x5AA890));
    }

    static void MimicDoll(Ink ink)
    {
        ink.Shape("M-23,2 L23,2 L21,25 L-21,25Z", Green.Shaded(.1f));
        ink.Shape("M-25,-2 C-25,-29 25,-29 25,-2Z", Green);
        ink.Patch("M-20,-2 L-14,6 L-8,-2 L-2,6 L4,-2 L10,6 L16,-2 L20,4 L20,-2Z", Cream);
        ink.Twice(() => ink.Dot(9, -12, 4, 5, Dark));
        ink.Stroke("M-16,14 L-9,14 M-12.5,10.5 L-12.5,17.5 M10,16 L17,16", Cream, 2.4f);
    }

    static void PencilSoul(Ink ink)
    {
        ink.Glow(0, 2, 30, Blue.WithAlpha(150));
        ink.Shape("M0,-28 C24,-28 26,0 20,26 L12,19 L6,27 L0,20 L-6,27 L-12,19 L-20,26 C-26,0 -24,-28 0,-28Z", Blue.Lit(.7f));
        ink.Twice(() => ink.Stroke("M6,-9 L12,-3 M12,-9 L6,-3", Dark, 2.6f));
        ink.At(6, 10, 60, .62f, () => { ink.Shape("M-6,-22 L6,-22 L6,14 L0,26 L-6,14Z", Gold); ink.Patch("M-6,14 L6,14 L0,26Z", Cream); });
    }

    /// <summary>It ran here by itself.</summary>
    static void Sneaker(Ink ink) => ink.At(0, 0, -8, 1, () =>
    {
        ink.Shape("M-27,12 L29,12 C31,20 28,24 22,24 L-22,24 C-28,24 -29,18 -27,12Z", Cream);
        ink.Shape("M-26,13 C-28,0 -25,-14 -19,-21 C-14,-18 -8,-18 -3,-22 C0,-12 8,-5 18,-2 C27,1 30,6 29,13Z", Red);
        ink.Patch("M-25,13 C-26,4 -24,-2 -20,-6 C-12,-2 -10,6 -11,13Z M16,-2 C26,0 30,6 29,13 L16,13 C13,8 13,2 16,-2Z", Cream);
        ink.Stroke("M-1,-14 L7,-19 M4,-8 L12,-13 M10,-4 L17,-8", Cream, 3.2f);
        ink.Patch("M-8,9 L-2,-2 L0,4 L9,5 L0,8 L-2,12Z", Gold);
        ink.Stroke("M-20,19 L24,19", Teal, 2.6f);
    });
}
