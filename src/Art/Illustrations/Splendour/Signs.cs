/*
 * Paints the signs behind her from plain geometry, with y growing downwards, so that -600 lies
 * high above 0. Later shapes cover earlier ones, so the order of calls runs from back to front. No
 * state is kept: places and sizes come from loop counters and fixed numbers, and the layout does
 * not vary from one painting to the next. Sunwheel and Halo share Band for their rings, Gears sets
 * its wheels through Gear, and Ribbons and Scarf leave the cloth to Streamer.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Signs of power that float behind her.</summary>
static class Signs
{
    public static void Crystals(Ink ink, Sitter she) => ink.Twice(() =>
    {
        for (int i = 0; i < 5; i++)
            ink.At(34, -600, 22 + i * 23, 1, () =>
            {
                // The second crystal is the longest, and the others lose 34 for each step away
                // from it: 246, 280, 246, 212, 178.
                float length = 280 - MathF.Abs(i - 1) * 34;
                ink.Glow(0, -length + 60, 60, she.Dyes.Gem.WithAlpha(70));
                ink.Shape($"M-6,-90 L-21,{-length + 64} L0,{-length} L21,{-length + 64} L6,-90Z", she.Dyes.Gem.Lit(.1f + i * .06f));
                ink.Patch($"M0,-96 L0,{-length + 8} L-18,{-length + 64}Z", SKColors.White.WithAlpha(120));
            });
    });

    public static void Sunwheel(Ink ink, Sitter she)
    {
        ink.Glow(0, -690, 300, she.Metal.WithAlpha(120));
        // The rays start at 196, inside the outer edge of the first band (192 + 7 = 199), so the
        // band has to come after them to hide their feet.
        for (int i = 0; i < 16; i++)
            ink.At(0, -690, i * 22.5f, 1, () => ink.Shape(i % 2 == 0 ? "M-14,-196 L0,-270 L14,-196Z" : "M-10,-196 L0,-236 L10,-196Z", she.Metal));
        Band(ink, -690, 192, she.Metal, 14);
        Band(ink, -690, 164, she.Dyes.Trim, 6);
        // Turned by half a step of 45 degrees, the gems sit at the feet of the short, odd-numbered
        // rays.
        for (int i = 0; i < 8; i++)
            ink.At(0, -690, i * 45 + 22.5f, 1, () => ink.Oval(0, -192, 8, 8, she.Dyes.Gem));
    }

    public static void Gears(Ink ink, Sitter she)
    {
        Gear(ink, -168, -700, 92, she.Metal.Shaded(.1f), she);
        Gear(ink, 176, -620, 74, Colors.Hex(0xB98A6A), she);
        Gear(ink, -196, -520, 52, Colors.Hex(0xA8B0C8), she);
        Gear(ink, 150, -790, 46, she.Metal, she);
    }

    /// <summary>
    /// The wheel is built at radius 92 and scaled, so a radius of 46 gives half size. The radius
    /// also serves as the angle, which turns wheels of different sizes differently.
    /// </summary>
    static void Gear(Ink ink, float x, float y, float radius, SKColor color, Sitter she) => ink.At(x, y, radius, radius / 92, () =>
    {
        var teeth = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        var outline = new List<SKPoint>();
        for (int i = 0; i < 48; i++)
        {
            // Steps of 7.5 degrees, two points out at 92 and two in at 76, make twelve teeth. The
            // count has to stay a multiple of four, or the pattern breaks where the outline
            // closes.
            float angle = i * MathF.PI / 24, reach = i % 4 < 2 ? 92 : 76;
            outline.Add(new(MathF.Cos(angle) * reach, MathF.Sin(angle) * reach));
        }
        teeth.AddPoly([.. outline], true);
        // Even-odd filling turns this inner circle into a hole, which the spokes then bridge.
        teeth.AddCircle(0, 0, 44);
        using var gear = teeth.Detach();
        ink.Shape(gear, color);
        ink.Stroke("M-44,0 L44,0 M0,-44 L0,44", Ink.Outline(color), 15);
        ink.Stroke("M-44,0 L44,0 M0,-44 L0,44", color, 9);
        ink.Oval(0, 0, 13, 13, she.Dyes.Gem);
    });

    public static void Blossoms(Ink ink, Sitter she)
    {
        var petal = she.Accent.Lit(.4f);
        for (int i = 0; i < 11; i++)
        {
            // The angles run from 150 to 390 degrees over the top and leave a gap below. The
            // remainders scatter the flowers without chance: number 1 stands at 174 degrees, 251
            // out, at size 1.22.
            float angle = (150 + i * 24) * MathF.PI / 180, reach = 214 + i * 37 % 50;
            float x = MathF.Cos(angle) * reach, y = -600 + MathF.Sin(angle) * reach * 1.2f, size = 1 + i * 5 % 4 * .22f;
            ink.At(x, y, i * 50, size, () => Motifs.Flower(ink, i % 3 == 0 ? SKColors.White : petal));
        }
        for (int i = 0; i < 9; i++)
            ink.At(-250 + i * 63, -160 - i * 97 % 330, i * 70, .8f, () => ink.Shape("M0,-12 C12,-8 12,8 0,14 C-12,8 -12,-8 0,-12Z", petal));
    }

    /// <summary>The floating band of a heavenly dancer.</summary>
    public static void Ribbons(Ink ink, Sitter she)
    {
        var silk = Colors.Mix(she.Dyes.Gem, SKColors.White, .34f);
        Streamer.Draw(ink, silk.Shaded(.14f), (40, -600, 6), (150, -560, 15), (232, -470, 10), (214, -350, 17), (262, -250, 11), (246, -160, 16));
        Streamer.Draw(ink, silk, (-30, -610, 6), (-150, -560, 16), (-236, -640, 10), (-238, -780, 17), (-170, -876, 10), (-96, -890, 16));
        Streamer.Draw(ink, silk.Shaded(.07f), (30, -620, 6), (150, -660, 15), (222, -740, 10), (214, -850, 15), (252, -920, 14));
        Streamer.Draw(ink, silk.Shaded(.07f), (-40, -590, 6), (-150, -500, 14), (-216, -400, 10), (-196, -290, 15), (-244, -200, 15));
    }

    /// <summary>A long scarf in the wind.</summary>
    public static void Scarf(Ink ink, Sitter she)
    {
        var wool = she.Accent;
        Streamer.Draw(ink, wool.Shaded(.2f), (-20, -668, 12), (-110, -700, 20), (-180, -640, 18), (-246, -668, 18), (-300, -640, 19));
        Streamer.Draw(ink, wool, (-20, -660, 13), (-104, -644, 22), (-168, -566, 19), (-232, -570, 19), (-284, -516, 20));
    }

    /// <summary>The sign of the highest rank when nothing else rises behind her.</summary>
    public static void Halo(Ink ink, Sitter she)
    {
        ink.Glow(0, -640, 290, she.Dyes.Gem.WithAlpha(90));
        Band(ink, -640, 226, she.Metal, 7);
        Band(ink, -640, 202, she.Dyes.Gem.Lit(.3f), 4);
        for (int i = 0; i < 12; i++)
            ink.At(0, -640, i * 30, 1, () => ink.Shape(i % 3 == 0 ? "M0,-262 L13,-226 L0,-196 L-13,-226Z" : "M0,-236 L6,-226 L0,-214 L-6,-226Z", i % 3 == 0 ? she.Dyes.Gem : she.Metal));
    }

    static void Band(Ink ink, float y, float radius, SKColor color, float width)
    {
        // The wider stroke goes first, so that a rim of ink.Line stays visible on both sides of
        // the coloured one.
        ink.Canvas.DrawCircle(0, y, radius, Pens.Stroke(Ink.Outline(color), width + ink.Line * 2));
        ink.Canvas.DrawCircle(0, y, radius, Pens.Stroke(color, width));
    }
}
