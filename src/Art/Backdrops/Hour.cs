namespace Tarnwick.Art.Backdrops;

public enum Heaven { Sun, LowSun, Moon, None }

/// <summary>
/// A time of day and its weather. The first shows a land as it is; the others draw its sky and its colours
/// towards their own light, so that the same land feels new.
/// </summary>
public sealed record Hour(Heaven Heaven)
{
    public uint SkyTop { get; init; }
    public uint SkyMiddle { get; init; }
    public uint SkyLow { get; init; }
    public uint Light { get; init; } = 0xFFF6D0;

    /// <summary>The colour of the light on the land, and of what glimmers in its shadows.</summary>
    public uint Shine { get; init; } = 0xFFFFFF;
    public uint Shadow { get; init; }

    /// <summary>How far leaves and grass turn from green to violet.</summary>
    public float Dream { get; init; }

    /// <summary>The hour at which a land shows its own colours.</summary>
    public bool IsPlain => SkyTop == 0;

    public bool Stars { get; init; }
    public bool Aurora { get; init; }
    public bool Rain { get; init; }

    public static readonly Hour[] All =
    [
        new(Heaven.Sun),
        new(Heaven.Sun) { SkyTop = 0x8AA4EA, SkyMiddle = 0xF5B9D4, SkyLow = 0xFFEACB, Light = 0xFFF0E0, Shine = 0xFFE6EA, Shadow = 0x1C0812 },
        new(Heaven.LowSun) { SkyTop = 0x5C4292, SkyMiddle = 0xEE7460, SkyLow = 0xFFCB78, Light = 0xFFE9B0, Shine = 0xF4C4AC, Shadow = 0x140A26 },
        new(Heaven.Moon) { SkyTop = 0x141C50, SkyMiddle = 0x2F4496, SkyLow = 0x8296DC, Light = 0xF2F4FF, Shine = 0x7E96D6, Shadow = 0x060A1C, Stars = true },
        new(Heaven.None) { SkyTop = 0x47667E, SkyMiddle = 0x7C9FB0, SkyLow = 0xC2D8D6, Light = 0xE4F0F0, Shine = 0xA8C6D2, Shadow = 0x060E16, Rain = true },
        new(Heaven.LowSun) { SkyTop = 0x58AECB, SkyMiddle = 0xF6DF9E, SkyLow = 0xFFF4CE, Light = 0xFFF8DC, Shine = 0xFFEAA0, Shadow = 0x200C00 },
        new(Heaven.Moon) { SkyTop = 0x2B1C68, SkyMiddle = 0x7E4ECC, SkyLow = 0xF4AEE2, Light = 0xFFE4F6, Shine = 0xDCBCF4, Shadow = 0x100618, Dream = .62f, Stars = true, Aurora = true },
    ];

    /// <summary>Lays the hour's light over whatever is drawn through it.</summary>
    public SKColorFilter? Grade()
    {
        if (IsPlain) return null;
        SKColor shine = Colors.Hex(Shine), shadow = Colors.Hex(Shadow);
        float red = shine.Red / 255f, green = shine.Green / 255f, blue = shine.Blue / 255f;
        return SKColorFilter.CreateColorMatrix(
        [
            red, 0, 0, 0, shadow.Red / 255f,
            0, green * (1 - .4f * Dream), 0, 0, shadow.Green / 255f,
            0, blue * .72f * Dream, blue * (1 - .6f * Dream), 0, shadow.Blue / 255f,
            0, 0, 0, 1, 0,
        ]);
    }
}
