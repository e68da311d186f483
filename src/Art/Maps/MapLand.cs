using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Backdrops.Scenery;

namespace Tarnwick.Art.Maps;

/// <summary>One thing that stands on the map, where the drawing of all maps has it.</summary>
readonly record struct MapThing(float X, float Y, float Scale, Prop Prop, uint Color);

/// <summary>Things that grow all over a land.</summary>
readonly record struct MapGrowth(int Count, float Scale, uint Color, params Prop[] Props);

/// <summary>One of the ten lands of a map.</summary>
/// <param name="Size">Of its ground, and how far that lies from its place on the road.</param>
/// <param name="Landmark">Its outline shows while clouds still hide the land.</param>
sealed record MapLand(float Size, float Dx, float Dy, MapThing Landmark, MapThing[] Things, params MapGrowth[] Growths)
{
    /// <summary>In the order in which they are explored. The sixth is a reef without any ground.</summary>
    public static readonly MapLand[] All =
    [
        new(1.2f, 0, 10, new(92, 590, .44f, Buildings.Windmill, 0x86C890), [new(262, 690, .36f, Buildings.Cottage, 0x86C890), new(100, 500, .3f, Trees.Round, 0x62B070)],
            new MapGrowth(9, .3f, 0x62B070, Trees.Round, Trees.Round, Trees.BerryBush), new MapGrowth(6, .3f, 0x9AD465, Details.Flowers)),
        new(1.16f, 0, -10, new(232, 318, .42f, Trees.Elder, 0x3E6290), [],
            new MapGrowth(17, .34f, 0x2E5C74, Trees.Pine, Trees.Tall, Trees.Pine, Wonders.BigMushroom)),
        new(1.3f, 6, 20, new(574, 612, .37f, Buildings.Pyramid, 0xE8A878), [new(700, 724, .3f, Buildings.DomeCity, 0xE8A878)],
            new MapGrowth(11, .3f, 0xDB985A, Trees.Palm, Details.SmallCactus, Rocks.Boulder)),
        new(1.28f, 10, -60, new(790, 262, .46f, Buildings.IcePalace, 0xC4DCF4), [new(568, 230, .5f, Rocks.Alp, 0x9CBCE6), new(664, 196, .44f, Rocks.Alp, 0x9CBCE6)],
            new MapGrowth(17, .32f, 0xAFCBEA, Trees.SnowPine, Trees.SnowPine, Rocks.SnowDrift)),
        new(1.26f, 52, -14, new(1020, 474, .5f, Rocks.Volcano, 0x8C3C50), [],
            new MapGrowth(10, .26f, 0x4A2040, Rocks.HotSpike, Trees.Bare)),
        new(0, 0, 0, new(1090, 740, .26f, Seabed.GreatShell, 0x2C7CAE), [new(1102, 664, .3f, Seabed.Coral, 0x2C7CAE), new(1236, 660, .3f, Seabed.FanCoral, 0x2C7CAE)]),
        new(1.1f, 16, -10, new(1470, 500, .4f, Buildings.StiltHut, 0x84B8A0), [],
            new MapGrowth(10, .34f, 0x3E7462, Trees.Willow, Details.Reeds)),
        new(1, 0, -40, new(1168, 176, .4f, Wonders.Balloon, 0xF08CB0), [],
            new MapGrowth(8, .32f, 0xE4EEFF, Trees.Blossom)),
        new(1.2f, 10, -20, new(1580, 190, .5f, Rocks.GreatCrystal, 0x5458A4), [new(1460, 200, .52f, Rocks.Alp, 0x8C88BC)],
            new MapGrowth(9, .3f, 0x34326E, Rocks.Crystals, Rocks.Stalagmite)),
        new(1.2f, 20, 0, new(1700, 440, .4f, Ruins.Colonnade, 0x8CCCA8), [],
            new MapGrowth(9, .34f, 0x4E9C66, Ruins.Column, Trees.Round)),
    ];

    /// <summary>What lies between the lands.</summary>
    public static readonly MapThing[] Between =
    [
        new(1030, 826, .34f, Seabed.Ship, 0x3C9CC4), new(892, 196, .3f, Trees.Round, 0x62B070), new(948, 176, .26f, Trees.Tall, 0x62B070),
        new(1010, 214, .3f, Trees.Round, 0x62B070), new(1064, 178, .28f, Trees.BerryBush, 0x62B070), new(950, 240, .34f, Buildings.Cottage, 0x86C890),
    ];

    /// <summary>The clouds' own land is white; seen from above it is a meadow.</summary>
    public static SKColor Ground(int land) => Colors.Hex(land == 7 ? 0xB8E08C : Lands.All[land].Floor.Grass);
}
