using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>What a creature wears or grows on its head.</summary>
public enum Topping
{
    None, Leaf, Horns, Horn, Crown, Bow, Cap, Halo, Flower, Feather, Gem,
    Bucket, Ears, Antlers, Snow, Bone, Star, Helmet, Antenna, Pearl, Goggles,
}

/// <summary>Each topping sits with its foot at 0,0.</summary>
public static class Toppings
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845), Green = Colors.Hex(0x6CC85C), Horn = Colors.Hex(0xF6E3B8), Steel = Colors.Hex(0xB9C2DA);

    static readonly Dictionary<Topping, Action<Ink, SKColor>> Drawings = new()
    {
        [Topping.Leaf] = (ink, _) =>
        {
            ink.Taper(Green.Shaded(.2f), (0, 6, 5), (5, -16, 5));
            ink.Shape("M4,-12 C14,-42 46,-40 50,-30 C42,-10 20,-4 4,-12Z", Green);
            ink.Shape("M4,-12 C-4,-34 -28,-36 -34,-28 C-28,-10 -12,-6 4,-12Z", Green.Shaded(.1f));
        },
        [Topping.Horns] = (ink, _) => ink.Twice(() => ink.Taper(Horn, (22, 6, 11), (40, -18, 8), (34, -46, 0))),
        [Topping.Horn] = (ink, _) =>
        {
            ink.Taper(Horn, (-8, 6, 11), (-18, -24, 7), (-30, -54, 0));
            ink.Stroke("M-18,-6 L-2,-8 M-22,-22 L-10,-24", Horn.Shaded(.4f), 3);
        },
        [Topping.Crown] = (ink, color) =>
        {
            ink.Shape("M-30,8 L-36,-28 L-17,-12 L0,-36 L17,-12 L36,-28 L30,8 Q0,16 -30,8Z", Gold);
            ink.Dot(0, -6, 6, 7, color);
            ink.Dot(-19, -3, 4, 4, color);
            ink.Dot(19, -3, 4, 4, color);
        },
        [Topping.Bow] = (ink, color) =>
        {
            ink.Shape("M14,0 L-22,-24 L-24,16Z", color);
            ink.Shape("M14,0 L50,-24 L50,16Z", color);
            ink.Oval(14, -2, 9, 10, color.Lit(.2f));
        },
        [Topping.Cap] = (ink, color) =>
        {
            ink.Shape("M-40,6 C-36,-34 4,-48 30,-38 C52,-30 64,-8 70,12 C58,8 48,-4 38,-8 L38,8 Q0,-8 -40,6Z", color);
            ink.Oval(72, 14, 10, 10, SKColors.White);
            ink.Shape("M-44,10 Q0,-8 42,10 L42,-2 Q0,-18 -44,-2Z", SKColors.White);
        },
        [Topping.Halo] = (ink, _) =>
        {
            ink.Glow(0, -26, 48, Gold.WithAlpha(120));
            ink.Wire("M-32,-24 C-32,-38 32,-38 32,-24 C32,-10 -32,-10 -32,-24Z", Colors.Hex(0xFFE98A), 6);
        },
        [Topping.Flower] = (ink, color) =>
        {
            for (int i = 0; i < 5; i++) ink.At(18, -8, i * 72, 1, () => ink.Oval(0, -14, 9, 11, color));
            ink.Oval(18, -8, 8, 8, Gold);
        },
        [Topping.Feather] = (ink, color) =>
        {
            ink.Taper(color, (0, 8, 4), (8, -24, 12), (30, -58, 0));
            ink.Taper(color.Shaded(.2f), (6, 8, 4), (30, -10, 10), (60, -26, 0));
        },
        [Topping.Gem] = (ink, color) =>
        {
            ink.Shape("M-22,8 L-28,-20 L-12,-34 L2,-16 L0,8Z", color);
            ink.Shape("M-4,8 L-2,-36 L14,-56 L28,-34 L24,8Z", color.Lit(.2f));
            ink.Shape("M20,8 L26,-14 L42,-20 L42,6Z", color.Shaded(.1f));
        },
        [Topping.Bucket] = (ink, color) =>
        {
            ink.Wire("M-34,4 C-40,-8 -30,-14 -26,-8", Steel, 3);
            ink.Shape("M-36,8 L-26,-38 L30,-38 L40,8 Q0,20 -36,8Z", color);
            ink.Stroke("M-30,-6 Q2,4 34,-6", Steel, 6);
        },
        [Topping.Ears] = (ink, color) => ink.Twice(() =>
        {
            ink.Shape("M14,6 L34,-42 L54,18Z", color);
            ink.Patch("M26,2 L34,-26 L44,8Z", color.Lit(.5f));
        }),
        [Topping.Antlers] = (ink, _) => ink.Twice(() =>
            ink.Wire("M16,6 C22,-20 40,-22 44,-50 M30,-18 L52,-24 M40,-34 L28,-52", Colors.Hex(0xB07A4A), 6)),
        [Topping.Snow] = (ink, _) => ink.Shape("M-44,12 C-52,-14 -26,-26 -14,-20 C-6,-36 26,-34 28,-18 C46,-22 56,-2 46,12 C32,4 22,18 8,8 C-6,18 -20,4 -44,12Z", Colors.Hex(0xF4FAFF)),
        [Topping.Bone] = (ink, _) => ink.At(0, -10, -18, 1, () =>
        {
            var bone = Colors.Hex(0xFFF6E2);
            ink.Shape("M-28,-6 C-44,-20 -52,-4 -40,0 C-52,6 -42,20 -28,7 L28,7 C42,20 52,6 40,0 C52,-4 44,-20 28,-6Z", bone);
        }),
        [Topping.Star] = (ink, _) =>
        {
            ink.Glow(0, -26, 42, Gold.WithAlpha(120));
            ink.Shape("M0,-54 L8,-34 L30,-32 L13,-18 L19,3 L0,-9 L-19,3 L-13,-18 L-30,-32 L-8,-34Z", Colors.Hex(0xFFE070));
        },
        [Topping.Helmet] = (ink, color) =>
        {
            ink.Twice(() => ink.Taper(Horn, (38, -6, 10), (62, -16, 8), (66, -46, 0)));
            ink.Shape("M-44,14 C-48,-46 48,-46 44,14 Q0,0 -44,14Z", Steel);
            ink.Shape("M-48,16 Q0,-2 48,16 L46,2 Q0,-16 -46,2Z", color);
        },
        [Topping.Antenna] = (ink, color) => ink.Twice(() =>
        {
            ink.Wire("M10,6 C14,-20 26,-30 38,-32", color.Shaded(.2f), 4);
            ink.Oval(40, -34, 9, 9, color.Lit(.2f));
        }),
        [Topping.Pearl] = (ink, _) =>
        {
            ink.Shape("M-38,10 L-46,-16 L-22,-30 L0,-36 L22,-30 L46,-16 L38,10 Q0,20 -38,10Z", Colors.Hex(0xFFB6C2));
            ink.Stroke("M0,8 L0,-28 M-12,8 L-24,-22 M12,8 L24,-22", Colors.Hex(0xE58A9C), 4);
            ink.Oval(0, 6, 11, 11, Colors.Hex(0xFFFDF5));
        },
        [Topping.Goggles] = (ink, color) =>
        {
            ink.Shape("M-50,16 Q0,2 48,16 L46,-2 Q0,-14 -48,-2Z", color);
            ink.Oval(-22, 4, 17, 15, Steel);
            ink.Oval(18, 4, 18, 15, Steel);
            ink.Dot(-22, 4, 11, 10, Colors.Hex(0x7CE0F0));
            ink.Dot(18, 4, 12, 10, Colors.Hex(0x7CE0F0));
        },
    };

    public static void Draw(Ink ink, Spot spot, Topping topping, SKColor color)
    {
        if (Drawings.TryGetValue(topping, out var drawing)) ink.At(spot.X, spot.Y, 0, spot.Scale, () => drawing(ink, color));
    }
}
