using static Tarnwick.Engine.Colors;

namespace Tarnwick.Engine;

/// <summary>Looks to hand to controls where no theme is near.</summary>
static class PlainLook
{
    static readonly SKColor Plum = Hex(0x3B2446), Honey = Hex(0xFFB93A), Mint = Hex(0x4DC08A), Sky = Hex(0x54AEEA), Soft = Hex(0x94758C);

    public static readonly TextStyle
        Text = new(21, Hex(0x4A2F55)), Note = new(17, Soft), Light = new(21, SKColors.White, Plum, 2.5f), Title = new(34, SKColors.White, Plum, 4);

    public static readonly Surface
        Window = new(Hex(0xFFF8EC), Hex(0xF7E8D2), 28, SKColors.White, 3, Shadow: 26),
        Card = new(SKColors.White, Hex(0xFFFCF5), 16, Hex(0xE6CFB2), 2),
        Well = new(Hex(0xF1DFC6), Hex(0xF6E8D4), 16),
        Groove = new(Plum, Plum, 12),
        Knob = new(SKColors.White, Hex(0xF3E8F5), 30, Hex(0xD9C6DC), 1.5f),
        Buy = Press(Mint), Idle = Press(Hex(0xB09AAE)), Close = Press(Hex(0xF4697A)), Bar = new(Soft.WithAlpha(150), default, 4);

    public static readonly ToggleLook Switch = new(new(Hex(0xB09AAE), Hex(0xC4B0C2), 15), new(Mint, Mint.Lit(.2f), 15), Knob);
    public static readonly SliderLook Slide = new(Groove, new(Honey.Lit(.3f), Honey, 12), Knob);
    public static readonly TabLook Choice = new(Well, Press(Honey, 12) with { Lip = 3 }, Light, Text with { Color = Soft });
    public static readonly InputLook Input = new(Well, Well with { Border = Sky, BorderWidth = 3 }, Text, Text with { Color = Soft }, Hex(0x4A2F55), Sky.WithAlpha(110));

    public static Surface Full(SKColor color) => new(color.Lit(.35f), color, 12);

    static Surface Press(SKColor color, float radius = 16) => new(color.Lit(.18f), color, radius, Lip: 5);
}
