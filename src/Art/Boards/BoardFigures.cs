using Tarnwick.Art.Altar;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Art.Boards;

/// <summary>What the boards show: a tree, a lotus, a winged sword and three slates.</summary>
static class BoardFigures
{
    static readonly SKColor
        Red = Hex(0xF0566A), Orange = Hex(0xFF8A3C), Gold = Hex(0xFFC23A), Steel = Hex(0xD5E2F2), Teal = Hex(0x38C8C0), Green = Hex(0x58C07A), Wood = Hex(0xB5713F);

    static readonly Dictionary<string, Action<Ink>> GearDrawings = ClassGear.All.ToDictionary();

    public static void Tree(Ink ink) => ink.At(336, 0, 0, 1, () =>
    {
        ink.Twice(() => ink.Taper(Wood, (0, 226, 20), (44, 254, 13), (112, 272, 5), (150, 270, 0)));
        ink.Twice(() => ink.Taper(Wood, (4, 176, 14), (60, 134, 11), (130, 112, 6)));
        ink.Taper(Wood, (0, 270, 34), (0, 216, 22), (0, 150, 18), (0, 100, 12));
        ink.Stroke("M-8,250 Q-2,214 -8,170 M9,246 Q4,206 9,168", Wood.Shaded(.4f), 3);
        var leaf = Green;
        ink.Twice(() =>
        {
            ink.Shape("M100,150 C70,140 70,96 104,88 C110,58 160,56 176,80 C214,70 238,104 222,132 C214,160 130,166 100,150Z", leaf.Shaded(.12f));
            ink.Shape("M34,108 C16,92 26,52 62,52 C78,24 132,28 142,58 C172,64 172,104 144,112 C120,124 60,126 34,108Z", leaf);
        });
        ink.Shape("M-74,92 C-98,70 -78,32 -46,34 C-34,4 34,4 46,34 C78,32 98,70 74,92 C44,114 -44,114 -74,92Z", leaf.Lit(.14f));
        foreach (var (x, y) in new[] { (-50, 62), (20, 40), (96, 84), (-110, 96), (-170, 122), (160, 108), (52, 88), (-14, 84) }) ink.Stroke($"M{x - 9},{y} q9,-9 18,0", leaf.Lit(.42f), 3.4f);
    });

    public static void Lotus(Ink ink) => ink.At(336, 226, 0, 1, () =>
    {
        const string petal = "M0,8 C-44,-30 -36,-104 0,-146 C36,-104 44,-30 0,8Z", wide = "M0,10 C-52,-14 -50,-84 0,-118 C50,-84 52,-14 0,10Z";
        ink.Twice(() => { ink.Shape("M96,22 C120,4 250,4 268,22 C250,44 120,44 96,22Z", Green.Shaded(.1f)); ink.Stroke("M112,22 L252,22", Green.Lit(.3f), 3); });
        var far = Hex(0x7FD6DA);
        ink.Twice(() =>
        {
            ink.At(0, 0, 84, 1.2f, () => ink.Shape(petal, far));
            ink.At(0, 0, 56, 1.12f, () => ink.Shape(petal, far.Lit(.15f)));
            ink.At(0, 0, 28, 1.12f, () => ink.Shape(petal, far.Lit(.3f)));
        });
        ink.Shape(petal, Hex(0xE8FFFB));
        ink.Twice(() => { ink.At(0, 6, 68, 1, () => ink.Shape(wide, Hex(0xBFF2EE))); ink.At(0, 8, 38, .98f, () => ink.Shape(wide, Hex(0xDDFBF6))); });
        ink.At(0, 12, 0, .86f, () => ink.Shape(wide, Hex(0xF6FFFC)));
        ink.At(0, -178, 0, 1.25f, () => { ink.Shape(Marks.Drop, Teal); ink.Dot(-4, 2, 2.6f, 4, SKColors.White.WithAlpha(220)); });
    });

    public static void WingedSword(Ink ink) => ink.At(336, 0, 0, 1, () =>
    {
        ink.Twice(() =>
        {
            ink.Taper(Red, (14, 204, 8), (96, 222, 17), (150, 232, 13), (204, 216, 0));
            ink.Taper(Red, (14, 200, 8), (112, 196, 20), (180, 196, 15), (244, 168, 0));
            ink.Taper(Orange, (14, 196, 9), (120, 166, 23), (200, 156, 17), (276, 118, 0));
            ink.Taper(Orange.Lit(.1f), (14, 192, 10), (116, 134, 25), (206, 112, 19), (300, 70, 0));
            ink.Taper(Gold, (14, 188, 10), (100, 104, 25), (196, 66, 19), (312, 26, 0));
        });
        ink.Shape("M0,6 C26,44 40,88 34,132 C52,116 50,100 54,88 C74,130 66,190 34,216 L-34,216 C-66,190 -74,130 -54,88 C-50,100 -52,116 -34,132 C-40,88 -26,44 0,6Z", Orange);
        ink.Shape("M0,24 L17,52 L15,196 L-15,196 L-17,52Z", Steel);
        ink.Patch("M0,26 L0,194 L-13,194 L-15,54Z", SKColors.White.WithAlpha(130));
        ink.Stroke("M0,62 L0,176", Hex(0x9FB4D4), 4);
        ink.Shape("M-58,186 Q-50,204 -26,200 L26,200 Q50,204 58,186 Q62,214 30,216 L-30,216 Q-62,214 -58,186Z", Gold);
        ink.Shape("M-8,214 L8,214 L7,248 L-7,248Z", Hex(0x8A3C58));
        ink.Stroke("M-7,224 L7,228 M-7,234 L7,238", Gold, 3);
        ink.Oval(0, 256, 12, 12, Gold);
        ink.Shape("M0,194 L11,206 L0,218 L-11,206Z", Red);
    });

    public static void Slates(Ink ink) => ink.At(336, 0, 0, 1, () =>
    {
        ink.Twice(() =>
        {
            ink.At(158, 146, 7, 1, () => Stone(ink, 62, 106, "M-22,-56 L-22,-20 M-22,-56 L0,-38 L-22,-24 M22,-50 L22,-12 M22,-34 L6,-46 M-20,14 L0,44 L20,14 M0,8 L0,60"));
        });
        ink.At(0, 138, 0, 1, () => Stone(ink, 84, 128, "M-36,-76 L-36,-30 M-36,-76 L-10,-54 L-36,-36 M12,-78 L12,-28 M12,-50 L38,-74 M12,-48 L38,-28 M-38,4 L-12,44 L14,4 L38,44 M0,62 L0,104 M-20,80 L20,80"));
    });

    /// <summary>The light that orbs go around.</summary>
    public static void WayOfOrbs(Ink ink) => ink.At(336, 132, 0, 1, () => OrbRing.PaintWay(ink));

    /// <summary>One book for each class, on stands.</summary>
    public static void Books(Ink ink)
    {
        for (int i = 0; i < 3; i++)
            ink.At(160 + i * 176, i == 1 ? 118 : 134, 0, 1, () =>
            {
                ink.Shape("M-58,92 L58,92 L70,124 L-70,124Z M-44,70 L44,70 L52,92 L-52,92Z", Hex(0xB9C0DE));
                ink.At(0, 0, 0, 2.5f, () => GearDrawings[$"ClassWeapon_{20 + i}"](ink));
            });
    }

    static void Stone(Ink ink, float half, float high, string runes)
    {
        ink.Shape(FormattableString.Invariant($"M{-half},{high} L{-half},{-high * .5f} Q{-half},{-high} 0,{-high} Q{half},{-high} {half},{-high * .5f} L{half},{high} L{half * .3f},{high - 8} L{-half * .2f},{high + 4}Z"), Hex(0xB9C0DE));
        ink.Stroke(runes, Hex(0x5A3AA8), 9);
        ink.Stroke(runes, Hex(0xE6C8FF), 4);
    }
}
