using Tarnwick.Game.UI;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.Features.Pets;

/// <summary>What lies around a pet at home.</summary>
static class PetThings
{
    const string Pillow = "M-290,-2 C-302,-36 -264,-50 -208,-48 C-110,-40 110,-40 208,-48 C264,-50 302,-36 290,-2 C304,36 260,50 208,46 C110,52 -110,52 -208,46 C-260,50 -304,36 -290,-2Z";
    const string Shell = "M-52,-30 L-36,-14 L-20,-32 L-2,-14 L16,-34 L34,-14 L52,-30 C56,10 30,34 0,34 C-30,34 -56,10 -52,-30Z";
    const string Cloud = "M120,300 C40,310 20,220 84,196 C50,120 130,70 184,104 C214,36 330,30 356,96 C430,80 470,160 430,206 C470,270 400,330 340,306 C300,350 180,350 120,300Z";

    const string Bit = "M-66,40 C-104,40 -104,-2 -70,-6 C-70,-40 -30,-52 -10,-32 C10,-56 54,-44 56,-14 C96,-18 102,40 66,40Z";

    static readonly SKColor
        Shade = Ink.WithAlpha(120), Pink = Hex(0xF27E9A), Braid = Hex(0xFFD27A), Button = Hex(0xFFC845),
        Eggshell = Hex(0xFFF4DC), Speckle = Hex(0x9AD86A), Puff = Hex(0xFFFDF8);

    /// <summary>Its middle is where the pet's feet stand.</summary>
    public static Painting Cushion() => new(static (ink, size) => ink.At(size.Width / 2, size.Height / 2, 0, 1, () =>
    {
        ink.Canvas.DrawOval(0, 24, 330, 36, Pens.Blur(Shade, 10));
        ink.Relief = 9;
        ink.Shape(Pillow, Pink);
        ink.Stroke("M-264,16 C-140,32 140,32 264,16", Braid, 7);
        ink.Oval(-290, -6, 13, 13, Button);
        ink.Oval(290, -6, 13, 13, Button);
    }), spill: 20) { Width = 680, Height = 130, Line = 4 };

    /// <summary>Half of the shell it came from, and its ball.</summary>
    public static Painting Toys() => new(static (ink, _) =>
    {
        ink.Relief = 9;
        ink.Canvas.DrawOval(66, 80, 62, 11, Pens.Blur(Shade, 5));
        ink.Canvas.DrawOval(172, 90, 38, 9, Pens.Blur(Shade, 5));
        ink.At(62, 46, 8, 1, () => PaintShell(ink));
        ink.At(168, 62, 0, 1, () =>
        {
            ink.Oval(0, 0, 30, 30, Style.Sky);
            ink.Patch("M-29,-6 Q0,-20 29,-6 L29,8 Q0,-6 -29,8Z", Eggshell);
            ink.Dot(-10, -16, 7, 5, SKColors.White.WithAlpha(200));
        });
    }, spill: 10) { Width = 210, Height = 100, Line = 4 };

    /// <summary>The upper half of the shell, which it throws off.</summary>
    public static Painting HalfShell() =>
        new(static (ink, size) => ink.At(size.Width / 2, size.Height / 2, 0, 1, () => PaintShell(ink)), spill: 10) { Width = 110, Height = 76, Line = 4 };

    /// <summary>A bit of the cloud, once the dream has burst.</summary>
    public static Painting Puffs(float size) =>
        new((ink, room) => ink.At(room.Width / 2, room.Height / 2, 0, size, () => ink.Shape(Bit, Puff)), spill: 16)
        {
            Width = 190 * size,
            Height = 96 * size,
            Line = 4,
        };

    /// <summary>The cloud that it dreams in. Small ones lead to its head at the lower left.</summary>
    public static Painting Dream() => new(static (ink, _) =>
    {
        ink.Shape(Cloud, Puff);
        ink.Oval(58, 330, 26, 20, Puff);
        ink.Oval(10, 372, 15, 12, Puff);
    }, spill: 16) { Width = 460, Height = 390, Line = 4 };

    static void PaintShell(Art.Hand.Ink ink)
    {
        ink.Shape(Shell, Eggshell);
        ink.Dot(-16, 6, 9, 8, Speckle);
        ink.Dot(20, 12, 7, 6, Speckle);
    }
}
