namespace Tarnwick.Art.Monsters;

/// <summary>The colours of a creature: its hide, and what sets it off.</summary>
public readonly record struct Coat(SKColor Main, SKColor Accent)
{
    /// <summary>The hue that an hour or season draws everything to, and how strongly.</summary>
    readonly record struct Dye(float Hue, float Pull, float Light);

    static readonly Dye[] Dyes =
    [
        new(0, 0, 1), new(335, .62f, 1.04f), new(20, .72f, .98f), new(228, .72f, .9f),
        new(170, .66f, .96f), new(48, .74f, 1), new(284, .74f, .98f),
    ];

    public static int Tints => Dyes.Length;

    public static Coat Of(uint main, uint accent) => new(Colors.Hex(main), Colors.Hex(accent));

    /// <summary>The same creature as it looks in another part of the world.</summary>
    public Coat Tinted(int tint) => tint == 0 ? this : new(Dyed(Main, Dyes[tint], 1), Dyed(Accent, Dyes[tint], .45f));

    static SKColor Dyed(SKColor color, Dye dye, float share)
    {
        color.ToHsl(out float hue, out float saturation, out float light);
        float way = (dye.Hue - hue + 540) % 360 - 180, to = (hue + way * dye.Pull * share + 360) % 360;
        float loudest = to is > 75 and < 165 ? 50 : 66;
        return SKColor.FromHsl(to, Math.Clamp(saturation, 14, loudest), Math.Clamp(light * dye.Light, 16, 93));
    }
}
