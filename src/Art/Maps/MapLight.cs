using Tarnwick.Art.Backdrops;

namespace Tarnwick.Art.Maps;

/// <summary>The light of one of the five maps: of its sea, its foam, its clouds, and of the sun or moon above.</summary>
sealed record MapLight(uint SeaFar, uint Sea, uint SeaNear, uint Foam, uint CloudFar, uint CloudNear, uint Sky, byte Strength)
{
    /// <summary>Weaker than over a fight, so that ten lands stay ten colours.</summary>
    const float Whiter = .34f, Brighter = .7f;

    /// <summary>Day, dawn, dusk, moonlight, rain.</summary>
    public static readonly MapLight[] All =
    [
        new(0x9CE6EE, 0x48BCE6, 0x2A74CC, 0xF4FFFF, 0xFFFFFF, 0xBCD8F6, 0xFFF6C0, 90),
        new(0xFFD9CC, 0xE8A4CC, 0x8488DE, 0xFFF2F4, 0xFFEDEA, 0xD6BCEE, 0xFFF0D0, 130),
        new(0xF6A27A, 0xC8688C, 0x4E3C86, 0xFFE2C0, 0xF2B4A4, 0xC98CB6, 0xFFD890, 120),
        new(0x4A62B8, 0x2A3A8C, 0x141A50, 0xB8CCFF, 0x93A4E0, 0x4C58A4, 0xC8D8FF, 80),
        new(0xA6C0C8, 0x5E8CA0, 0x34566E, 0xE0F0F2, 0xCCD8DE, 0x8498A6, 0xE8F4F4, 60),
    ];

    public static SKColorFilter Grade(int map)
    {
        var hour = Hour.All[map];
        SKColor shine = Colors.Mix(Colors.Hex(hour.Shine), SKColors.White, Whiter), shadow = Colors.Hex(hour.Shadow);
        return SKColorFilter.CreateColorMatrix(
        [
            shine.Red / 255f, 0, 0, 0, shadow.Red / 255f * Brighter,
            0, shine.Green / 255f, 0, 0, 0,
            0, 0, shine.Blue / 255f, 0, shadow.Blue / 255f * Brighter,
            0, 0, 0, 1, 0,
        ]);
    }
}
