using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Rhythm;

/// <summary>A concert in the hills under a large moon: all of it that stands still.</summary>
public static class RhythmStage
{
    public const float FieldWidth = 1840, FieldHeight = 840;

    /// <summary>Where the singers stand, from the middle and from above.</summary>
    public const float Singer = 620, Floor = 690;

    public const float MoonY = 217, MoonRadius = 92;

    const int Stars = 150;

    static readonly SKColor Moonlight = Colors.Hex(0xFFF6DC), Craters = Colors.Hex(0xF4DDB4);

    /// <summary>The colour of the evening, seen from afar.</summary>
    public static readonly SKColor Dusk = Colors.Hex(0x4B3594);

    /// <param name="size">At least as large as the field, which lies in its middle and at its foot.</param>
    public static void Paint(Ink ink, SKSize size)
    {
        PaintSky(ink, size);
        ink.Canvas.Translate((size.Width - FieldWidth) / 2, size.Height - FieldHeight);
        float beside = (size.Width - FieldWidth) / 2 + 10;
        ink.Glow(RhythmRoad.Middle, MoonY, 470, Colors.Hex(0xFFE9B8, 150));
        PaintHills(ink, beside);
        ink.Canvas.DrawRect(-beside, 690, size.Width + 20, 160, Pens.Ramp(Colors.Hex(0x6A3E96), Colors.Hex(0x35205A), 690, 840));
        RhythmRoad.Paint(ink);
        PaintMoon(ink, RhythmRoad.Middle, MoonY, 1);
        PaintPodium(ink, RhythmRoad.Middle - Singer, RhythmRoad.Blue, -1);
        PaintPodium(ink, RhythmRoad.Middle + Singer, RhythmRoad.Pink, 1);
    }

    public static void PaintMoon(Ink ink, float x, float y, float size) => ink.At(x, y, 0, size, () =>
    {
        ink.Dot(0, 0, MoonRadius, MoonRadius, Moonlight);
        foreach (var (dx, dy, crater) in new[] { (-50f, 40f, 12f), (54, -44, 11), (62, 30, 9), (-62, -24, 8) }) ink.Dot(dx, dy, crater, crater, Craters);
    });

    /// <summary>A moon to write a score on, within 168 of 0, 0.</summary>
    public static void PaintSign(Ink ink)
    {
        ink.Oval(0, 0, 160, 160, Moonlight);
        for (int i = -2; i <= 2; i++) ink.Mark(Marks.Star, i * 52, -112 + 7 * i * i, i == 0 ? 1.6f : 1.25f, Colors.Hex(0xFFCB4A), i * 10);
    }

    /// <summary>In the fever the moon is gold and has rays.</summary>
    public static Picture Sun { get; } = Picture.Around(440, 440, static canvas =>
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 0 };
        ink.Glow(0, 0, 215, Colors.Hex(0xFFE27A, 200));
        ink.FlatMark(Marks.Spikes(16, 15, 9.6f), 0, 0, 11f, Colors.Hex(0xFFC93A, 235));
        ink.Dot(0, 0, MoonRadius, MoonRadius, Colors.Hex(0xFFF0A8));
    });

    /// <summary>Falls from the roof onto a singer, who stands at 0, 0.</summary>
    public static Picture Beam(SKColor color) => new(new(-260, -700, 260, 70), SKPoint.Empty, canvas =>
    {
        using var light = SKPath.ParseSvgPathData("M-20,-700 L20,-700 L230,20 Q0,74 -230,20Z");
        canvas.DrawPath(light, Pens.Ramp(color.Lit(.5f).WithAlpha(130), color.Lit(.5f).WithAlpha(16), -700, 50));
    });

    static void PaintSky(Ink ink, SKSize size)
    {
        SKColor[] dusk = [Colors.Hex(0x1E1A55), Colors.Hex(0x4B3594), Colors.Hex(0xC264B4), Colors.Hex(0xFFB49A)];
        using (var air = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height - 200), dusk, SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = air, IsDither = true })
            ink.Canvas.DrawRect(SKRect.Create(size), paint);
        var dice = new Random(4);
        for (int i = 0; i < Stars; i++)
        {
            float radius = 1 + dice.NextSingle() * 1.6f;
            ink.Dot(dice.NextSingle() * size.Width, dice.NextSingle() * (size.Height - 360), radius, radius, Colors.Hex(0xFFFFFF, (byte)dice.Next(90, 230)));
        }
    }

    static void PaintHills(Ink ink, float beside)
    {
        ink.Line = 0;
        ink.Canvas.Save();
        // they reach as far as the place does
        ink.Canvas.Translate(FieldWidth / 2, 0);
        ink.Canvas.Scale((FieldWidth + 2 * beside) / FieldWidth, 1);
        ink.Canvas.Translate(-FieldWidth / 2, 0);
        ink.Patch("M-10,600 C180,470 380,560 560,540 C760,510 840,600 920,600 C1020,600 1120,500 1320,530 C1500,560 1660,460 1860,580 L1860,860 L-10,860Z", Colors.Hex(0x6B3F98));
        ink.Patch("M-10,660 C260,560 420,650 700,640 C900,630 1100,650 1240,620 C1460,580 1640,660 1860,620 L1860,860 L-10,860Z", Colors.Hex(0x4E2D7C));
        ink.Canvas.Restore();
        ink.Line = 4;
    }

    static void PaintPodium(Ink ink, float x, SKColor color, int side) => ink.At(x, Floor + 10, 0, 1, () =>
    {
        ink.Shape("M-190,0 L-170,96 L170,96 L190,0Z", color.Shaded(.2f));
        ink.Shape("M-42,46 Q-42,36 -32,36 L32,36 Q42,36 42,46 L42,96 L-42,96Z", SKColors.White);
        ink.At(0, 68, 0, .88f, () => RhythmNotes.PaintArrow(ink, side, Colors.Hex(0x45294F)));
        ink.Oval(0, 0, 190, 40, color.Lit(.55f));
    });
}
