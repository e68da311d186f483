/*
 * Draws a flag from a world's number, counted from 0. Draw splits it into land and hour, paints
 * the hem, the cloth and the land's emblem over one another, and ends with the pole, which hides
 * the upper edge.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Places;

/// <summary>The flag of each world: its land gives cloth and sign, its hour the cut, the hem and the shade.</summary>
static class Flags
{
    static readonly uint[] Cloths =
        [0x5CB85C, 0x3E6EA8, 0xE8A03C, 0x5AA8E8, 0xD8483C, 0x2C9CB0, 0x6E8E4A, 0x6A8CF0, 0x7A58C8, 0x8A8296, 0xF07AA8, 0xC8403C, 0x8A3EA8];

    static readonly uint[] Hems = [0xFFD25A, 0xFFC0D2, 0xFF9A4A, 0x8CA8FF, 0x8CE0D8, 0xFFF09A, 0xE4A0FF];

    /// <summary>Where the cloth ends below, one cut for each hour.</summary>
    static readonly string[] Cuts =
    [
        "L21,20 L0,29 L-21,20Z",
        "L21,28 L0,17 L-21,28Z",
        "L21,25 L-21,25Z",
        "L21,17 C21,31 -21,31 -21,17Z",
        "L21,27 L10.5,18 L0,27 L-10.5,18 L-21,27Z",
        "L21,29 L-21,17Z",
        "L21,19 L11,28 L-11,28 L-21,19Z",
    ];

    public static void Draw(SKCanvas canvas, int world)
    {
        // Thirteen lands times seven hours make 0 to 90: world 30 is land 4 at hour 2. From 91 on
        // the hour is past the end of Hems and Cuts.
        int land = world % Cloths.Length, hour = world / Cloths.Length;
        var ink = new Ink(canvas) { Line = 2.2f, Relief = 2.6f };
        SKColor cloth = Colors.Hex(Cloths[land]), hem = Colors.Hex(Hems[hour]);
        if (hour > 0) cloth = Colors.Mix(cloth, hem.Shaded(.3f), .2f);

        ink.Shape("M-21,-24 L21,-24 " + Cuts[hour], hem);
        // The outline of the hem again, at .82 of its size, so that about 4 of the hem show at
        // each side.
        ink.At(0, -2, 0, .82f, () => ink.Canvas.DrawPath(Cloth(hour), Pens.Ramp(cloth.Lit(.14f), cloth.Shaded(.14f), -24, 28)));
        ink.At(0, -4, 0, .86f, () => Emblems.Draw(ink, land, Colors.Hex(0xFFFBF0), cloth));
        ink.Shape("M-26,-28 L26,-28 L26,-22 L-26,-22Z", Colors.Hex(0xB87A4C));
        ink.Twice(() => ink.Oval(25.8f, -25, 3.4f, 4, Colors.Hex(0xFFD25A)));
    }

    static SKPath Cloth(int hour) => SKPath.ParseSvgPathData("M-21,-24 L21,-24 " + Cuts[hour]);
}
