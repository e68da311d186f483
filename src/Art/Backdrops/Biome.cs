/*
 * Describes a landscape as data: bare colour numbers for the sky and each layer, and drawing
 * methods for the things that stand on them. A Prop is handed only an ink and a colour and draws
 * around 0,0, so whoever calls it has to move the ink to the right place first. The required
 * properties make the compiler refuse an incomplete landscape, while the sun, the stars and the
 * clouds have defaults that an entry changes only where it differs.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>One thing of the scenery, standing at 0,0.</summary>
public delegate void Prop(Ink ink, SKColor color);

/// <summary>A landscape: its light, the colour of each layer from far to near, and what stands on them.</summary>
public sealed record Biome(string Name)
{
    /// <summary>
    /// Colours are written as red, green and blue without alpha, and have to be turned into an
    /// SKColor before they are painted.
    /// </summary>
    public required uint SkyTop { get; init; }
    public required uint SkyMiddle { get; init; }
    public required uint SkyLow { get; init; }
    public required uint Light { get; init; }
    /// <summary>
    /// Coral Deep moves it to 960, -40, so that its middle lies above the upper edge.
    /// </summary>
    public SKPoint Sun { get; init; } = new(1380, 250);
    /// <summary>
    /// May be 0, as in Ember Ridge.
    /// </summary>
    public float SunSize { get; init; } = 80;
    public bool Stars { get; init; }
    public bool Clouds { get; init; } = true;

    public required uint Far { get; init; }
    public required uint Middle { get; init; }
    public required uint Near { get; init; }
    public required uint Ground { get; init; }
    public required uint Road { get; init; }

    /// <summary>
    /// These hold methods, not pictures: each one draws afresh whenever it is called.
    /// </summary>
    public required Prop FarProp { get; init; }
    public required Prop Landmark { get; init; }
    public required Prop MiddleProp { get; init; }
    public required Prop NearProp { get; init; }
    public required Prop Detail { get; init; }

    /// <summary>
    /// Middle and near share one prop in all entries but Coral Deep, which has kelp behind coral.
    /// </summary>
    public static readonly Biome[] All =
    [
        new("Honey Meadow")
        {
            // Sun, SunSize, Stars and Clouds are left out here, so this land has the sun at 1380,
            // 250 with size 80, clouds and no stars.
            SkyTop = 0x5FB8EE, SkyMiddle = 0xA9DDF5, SkyLow = 0xFFF0C9, Light = 0xFFF6D0,
            Far = 0x9CC4E4, Middle = 0x8CCBA6, Near = 0x62B27C, Ground = 0x9AD465, Road = 0xF2D7A0,
            FarProp = FarScenery.Peak, Landmark = FarScenery.Castle, MiddleProp = Trees.Round, NearProp = Trees.Round, Detail = Details.Flowers,
        },
        new("Moonlit Wood")
        {
            SkyTop = 0x2B2263, SkyMiddle = 0x5B46A6, SkyLow = 0xC98FD6, Light = 0xFFF3D6, SunSize = 104, Stars = true, Clouds = false,
            Far = 0x7A64BC, Middle = 0x5A4E9E, Near = 0x3E4488, Ground = 0x4F8A86, Road = 0xA99AC0,
            FarProp = FarScenery.Peak, Landmark = FarScenery.Castle, MiddleProp = Trees.Pine, NearProp = Trees.Pine, Detail = Details.GlowCaps,
        },
        new("Amber Dunes")
        {
            SkyTop = 0xF08A5C, SkyMiddle = 0xFFB870, SkyLow = 0xFFE7B0, Light = 0xFFF8DC, Sun = new(520, 360), SunSize = 96,
            Far = 0xE89A72, Middle = 0xE6A862, Near = 0xD08A50, Ground = 0xF3C87C, Road = 0xFFE6B4,
            FarProp = FarScenery.Mesa, Landmark = FarScenery.Pyramid, MiddleProp = Trees.Palm, NearProp = Trees.Palm, Detail = Details.Pebbles,
        },
        new("Frostpeak")
        {
            SkyTop = 0x3F78C8, SkyMiddle = 0x8FC4F0, SkyLow = 0xE9F5FF, Light = 0xFFFFFF, SunSize = 60,
            Far = 0xA4C2EA, Middle = 0x8FB2DC, Near = 0x6F98C6, Ground = 0xEAF5FF, Road = 0xC6DCF2,
            FarProp = FarScenery.Peak, Landmark = FarScenery.IceSpire, MiddleProp = Trees.SnowPine, NearProp = Trees.SnowPine, Detail = Details.IceShards,
        },
        new("Ember Ridge")
        {
            SkyTop = 0x3A1D3E, SkyMiddle = 0x9A3A4A, SkyLow = 0xFF9A5A, Light = 0xFFD08A, SunSize = 0,
            Far = 0x7E3A4E, Middle = 0x64304A, Near = 0x4C2440, Ground = 0x7A4650, Road = 0xA8686A,
            FarProp = FarScenery.Mesa, Landmark = FarScenery.Volcano, MiddleProp = Trees.Bare, NearProp = Trees.Bare, Detail = Details.Embers,
        },
        new("Coral Deep")
        {
            SkyTop = 0x7FE3E6, SkyMiddle = 0x2FA4C8, SkyLow = 0x2578B0, Light = 0xE6FFFA, Sun = new(960, -40), SunSize = 130, Clouds = false,
            Far = 0x2C86B6, Middle = 0x2A74A8, Near = 0x2B5F98, Ground = 0xE9D7A8, Road = 0xF8EDCB,
            FarProp = FarScenery.Mesa, Landmark = FarScenery.Temple, MiddleProp = Trees.Kelp, NearProp = Trees.Coral, Detail = Details.Shells,
        },
    ];
}
