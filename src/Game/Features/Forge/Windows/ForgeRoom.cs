using Tarnwick.Art.Hand;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The wall of the forge with its furnace, and the floor on which the anvil stands.</summary>
static class ForgeRoom
{
    /// <summary>Where the middle of the furnace is.</summary>
    public const float Middle = 336;

    public static void Paint(Ink ink, SKSize size)
    {
        PaintWall(ink, size);
        PaintFurnace(ink);
        (ink.Line, ink.Relief) = (0, 0);
        Ramp.Fill(ink.Canvas, SKRect.Create(0, 172, size.Width, size.Height - 172), 0, Hex(0x86445A), Hex(0x3F2347));
        ink.Dot(Middle, 178, 270, 12, Hex(0xFFB04A, 90));
        ink.Dot(Middle, 182, 104, 10, Hex(0x2A1434, 170));
        ink.Glow(Middle, 116, 120, Hex(0xFFB070, 150));
    }

    static void PaintWall(Ink ink, SKSize size)
    {
        var canvas = ink.Canvas;
        Ramp.Fill(canvas, SKRect.Create(size), 0, Hex(0x472752), Hex(0x7E3E50));
        for (int row = 0; row < 6; row++)
            for (int i = -1; i < 9; i++)
            {
                float warmth = (i * 37 + row * 61 + 40) % 17 / 34f + row * .06f;
                var brick = SKRect.Create(i * 84 + row % 2 * 42 + 3, row * 34 - 12, 78, 28);
                canvas.DrawRoundRect(brick, 7, 7, Pens.Fill(Mix(Hex(0x6A3C62), Hex(0xB0605A), warmth).WithAlpha(110)));
            }
        ink.Glow(Middle, 110, 330, Hex(0xFF9A3C, 200));
    }

    static void PaintFurnace(Ink ink)
    {
        const string mouth = "M232,196 L232,112 C232,34 440,34 440,112 L440,196Z";
        (ink.Line, ink.Relief) = (3.5f, 5);
        ink.Shape("M206,196 L206,104 C206,6 466,6 466,104 L466,196Z", Hex(0xB092A6));
        for (int i = 0; i < 9; i++) ink.At(Middle, 118, -88 + i * 22, 1, () => ink.Stroke("M0,-87 L0,-103", Hex(0x6A4A68, 170), 3));
        ink.Shape(mouth, Hex(0x3E1638));
        ink.Canvas.Save();
        using var path = SKPath.ParseSvgPathData(mouth);
        ink.Canvas.ClipPath(path, antialias: true);
        ink.Glow(Middle, 200, 150, Hex(0xFF8A3A, 235));
        ink.Patch("M228,200 C232,176 240,168 246,142 C256,160 264,156 270,134 C280,158 292,164 300,150 C316,172 356,172 372,150 C380,164 392,158 402,134 C408,156 416,160 426,142 C432,168 440,176 446,200Z", Hex(0xFF7A36));
        ink.Patch("M234,200 C240,184 246,180 252,164 C262,178 272,174 276,160 C286,178 300,180 310,174 C326,186 346,186 362,174 C372,180 386,178 396,160 C400,174 410,178 420,164 C426,180 432,184 438,200Z", Hex(0xFFC04A));
        ink.Canvas.Restore();
    }
}
