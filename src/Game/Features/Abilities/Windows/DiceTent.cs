using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>The tent of the dice: folds of cloth and a string of lanterns.</summary>
/// <param name="covered">Its middle lies left of this.</param>
sealed class DiceTent(float covered) : Scenery
{
    const int Folds = 7;

    static readonly SKColor[] Cloth = [Hex(0xFFC58A), Hex(0xE0708C), Hex(0x8A3F86), Hex(0x482A66)];

    static readonly (float X, float Y, uint Color)[] Lanterns =
        [(-214, 92, 0xFFD25A), (-146, 115, 0x6FD0F0), (-74, 120, 0xFF93B4), (74, 120, 0x9AE07A), (146, 112, 0xFFD25A), (210, 92, 0xC79AF4)];

    protected override string Subject => $"{covered}";

    protected override void Sketch(SKCanvas canvas) => canvas.DrawRect(Bounds, Pens.Ramp(Cloth[2], Cloth[1], 0, Size.Height));

    protected override Action<SKCanvas> Painter(SKSize size)
    {
        float x = (size.Width - covered) / 2;
        return canvas => Paint(new Ink(canvas), size, x);
    }

    static void Paint(Ink ink, SKSize size, float x)
    {
        float heart = size.Height * .4f;
        using (var light = SKShader.CreateRadialGradient(new(x, heart), size.Height * .76f, Cloth, [0, .34f, .72f, 1], SKShaderTileMode.Clamp))
        using (var wall = new SKPaint { IsDither = true, Shader = light })
            ink.Canvas.DrawRect(SKRect.Create(size), wall);
        for (int i = -Folds; i <= Folds; i++)
        {
            float from = x + i * 26, to = x + i * 170;
            ink.Patch(FormattableString.Invariant($"M{from},-40 L{from + 13},-40 L{to + 85},{size.Height + 20} L{to},{size.Height + 20}Z"), Hex(0xFFF0D0, 34));
        }
        ink.Glow(x, heart, heart, Hex(0xFFF3C0, 190));
        ink.At(x, 0, 0, 1, () => PaintLanterns(ink));
    }

    static void PaintLanterns(Ink ink)
    {
        ink.Line = 3;
        ink.Stroke("M-256,62 C-186,122 -96,132 0,112 C96,132 184,118 264,58", Hex(0x4A2447), 5);
        using (var star = StarRow.Star(0, 112, 24)) ink.Shape(star, Style.Gold);
        foreach (var (x, y, color) in Lanterns)
        {
            ink.Glow(x, y + 26, 62, Hex(color, 190));
            ink.At(x, y, 0, 1, () =>
            {
                ink.Shape("M-15,10 Q-24,27 -13,44 L13,44 Q24,27 15,10Z", Hex(color));
                ink.Shape("M-10,3 L10,3 L10,10 L-10,10Z M-9,44 L9,44 L7,50 L-7,50Z", Hex(0x8A3C58));
            });
        }
    }
}
