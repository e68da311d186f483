/*
 * Holds the table from which the backdrop painter draws: one Land per world, made of colours,
 * numbers and delegates. Nothing is drawn while the table is built; the scenery methods are stored
 * as Prop delegates and the skies as lambdas, which LayerPainter calls when it paints. Bands run
 * from Far to Near, with an edge, a rise, a colour and the props that stand on them, and the
 * painter turns counts and scales into places. Two local helpers add to the shared scenery:
 * Skyborne wraps a landmark in another Prop, and Cotton draws the clouds of the sweets land.
 */
using Tarnwick.Art.Backdrops.Scenery;

namespace Tarnwick.Art.Backdrops;

/// <summary>The thirteen landscapes of the worlds, in the order in which the heroine walks through them.</summary>
public static class Lands
{
    /// <summary>
    /// Serves the sky lambdas, whose methods take an SKColor, while the bands, floors and sky
    /// gradients keep plain uint values that the painter converts itself. Colours passed through
    /// here are not blended with the hour one by one; PaintSky draws the whole lambda into a layer
    /// that carries the hour's colour filter.
    /// </summary>
    static SKColor Hex(uint color) => Colors.Hex(color);

    /// <summary>
    /// Landmarks and Details need at least one entry, because the painter picks from them with a
    /// remainder by their length. An entry listed twice comes up twice as often: the volcano shows
    /// Rocks.Volcano in two of three turns. A lone growth is spelled new Growth(...), since a bare
    /// new(...) in that place would be taken for the params array itself and would not compile.
    /// Open also works as a switch: the painter draws sun, moon, stars, aurora and rain only above
    /// .5, so the sea at .45 and the cave at .3 get none of them.
    /// </summary>
    public static readonly Land[] All =
    [
        new("field")
        {
            // The three colours are the stops of the gradient from the top of the sky down to the
            // horizon. Open and Heaven are left out here, so Open stays 1 and Heaven takes the
            // zero value of its enum. In the bands below, the second argument is the rise of the
            // hills and the numbers of a growth are count and scale. The painter varies each scale
            // by .82 to 1.22, so the five Trees.Round at .5 come out between .41 and .61, and even
            // the single cottage is varied in this way.
            SkyTop = 0x4FA8EC, SkyMiddle = 0x9AD6F6, SkyLow = 0xFFF4D4,
            Sky = sky => sky.Heaps(9),
            Far = new(Ridges.Rolling, 70, 0xA0CCF0, new Growth(Rocks.Alp, 4, .95f)),
            Middle = new(Ridges.Rolling, 62, 0x86C890, new(Trees.Round, 5, .5f), new(Trees.Tall, 5, .42f), new(Buildings.Cottage, 1, .5f)),
            Near = new(Ridges.Flat, 24, 0x62B070, new(Trees.Round, 3, 1.25f), new(Trees.BerryBush, 4, .9f), new(Buildings.Fence, 3, .8f)),
            Floor = new(0x9AD465, 0xF0D39A, Pavings.Earth, Details.Flowers, Details.Grass, Details.Clover),
            Landmarks = [Buildings.Windmill, Buildings.Castle, Trees.Elder],
        },
        new("forest")
        {
            SkyTop = 0x2C2A6E, SkyMiddle = 0x4E5CAC, SkyLow = 0xA8C8D8, Heaven = Heaven.Moon,
            Sky = sky => { sky.Canopy(Hex(0x2C4470)); sky.Motes(Hex(0xD8FF9A), 46, 3.4f, 260); },
            Far = new(Ridges.Billows, 120, 0x5C7CB0, new Growth(Trees.Pine, 16, 1.1f)),
            Middle = new(Ridges.Flat, 36, 0x3E6290, new(Trees.Tall, 10, 1.05f), new(Trees.Pine, 6, .9f)),
            Near = new(Ridges.Billows, 28, 0x2E4C74, new(Trees.Pine, 3, 1.5f), new(Wonders.BigMushroom, 4, .74f), new(Trees.Bush, 4, .9f)),
            Floor = new(0x4E8E8A, 0xA29CC4, Pavings.Earth, Details.GlowCaps, Details.Grass),
            Landmarks = [Trees.Elder, Buildings.Cottage, Ruins.BrokenTower],
        },
        new("desert")
        {
            SkyTop = 0x58B4E4, SkyMiddle = 0xF6E2C4, SkyLow = 0xFFE2A4,
            Sky = sky => sky.Veils(16, 120),
            Far = new(Ridges.Dunes, 96, 0xE8A878, new(Rocks.Mesa, 3, .9f), new(Rocks.Arch, 1, .6f)),
            Middle = new(Ridges.Dunes, 84, 0xEDB468, new Growth(Trees.Palm, 5, .55f)),
            Near = new(Ridges.Flat, 20, 0xDB985A, new(Trees.Palm, 3, 1.25f), new(Rocks.Boulder, 4, .7f)),
            Floor = new(0xF4CB82, 0xFFE4B0, Pavings.Ripples, Details.SmallCactus, Details.Pebbles, Details.Bones, Details.Pebbles),
            Landmarks = [Buildings.Pyramid, Buildings.DomeCity, Rocks.Arch],
        },
        new("snow")
        {
            SkyTop = 0x3A74C8, SkyMiddle = 0x8CC4F2, SkyLow = 0xEEF8FF,
            Sky = sky => { sky.Veils(12, 170); sky.Motes(SKColors.White, 150, 3); },
            Far = new(Ridges.Jagged, 130, 0x9CBCE6, new Growth(Rocks.Alp, 5, 1.15f)),
            Middle = new(Ridges.Rolling, 56, 0xC4DCF4, new(Trees.SnowPine, 13, .6f), new(Buildings.SnowCottage, 2, .5f)),
            Near = new(Ridges.Rolling, 30, 0xAFCBEA, new(Trees.SnowPine, 5, 1.25f), new(Rocks.SnowDrift, 5, .9f)),
            Floor = new(0xEEF7FF, 0xC9DEF4, Pavings.Ripples, Details.IceShards, Details.SnowHeap),
            Landmarks = [Buildings.IcePalace, Buildings.SnowCottage, Rocks.GreatCrystal],
        },
        new("volcano")
        {
            SkyTop = 0x3A1A3C, SkyMiddle = 0x9C3448, SkyLow = 0xFFA060, Open = .75f, Heaven = Heaven.None,
            Sky = sky => { sky.Banks(Hex(0x5A2A48), 190); sky.Motes(Hex(0xFFC05A), 120, 2.6f, 160); },
            Far = new(Ridges.Jagged, 150, 0x8C3C50, new Growth(Rocks.Spike, 9, 1)),
            Middle = new(Ridges.Spikes, 70, 0x662C48, new(Rocks.HotSpike, 7, .8f), new(Trees.Bare, 4, .7f)),
            Near = new(Ridges.Jagged, 28, 0x4A2040, new(Trees.Bare, 4, 1.2f), new(Rocks.HotSpike, 3, .8f)),
            Floor = new(0x6E3C4C, 0x94586A, Pavings.Cracks, Details.Embers, Details.Pebbles),
            Landmarks = [Rocks.Volcano, Ruins.BrokenTower, Rocks.Volcano],
        },
        new("sea")
        {
            SkyTop = 0x86EAE4, SkyMiddle = 0x38B4CE, SkyLow = 0x2C86BE, Open = .45f,
            Sky = sky => { sky.Shafts(SKColors.White, 12); sky.Scatter(Seabed.Shoal, 5, Hex(0x2C7EB0), 170, 400, .7f); sky.Scatter(Seabed.Bubbles, 16, SKColors.White, 120, 560, .8f); },
            Far = new(Ridges.Steps, 100, 0x3C9CC4, new(Rocks.Arch, 2, .8f), new(Seabed.Kelp, 9, .8f)),
            Middle = new(Ridges.Rolling, 56, 0x2C7CAE, new(Seabed.FanCoral, 6, .74f), new(Seabed.Coral, 6, .7f), new(Seabed.Kelp, 5, .9f)),
            Near = new(Ridges.Billows, 24, 0x2A6699, new(Seabed.Coral, 4, 1.15f), new(Seabed.TubeCoral, 4, 1), new(Seabed.Kelp, 3, 1.15f)),
            Floor = new(0xE6D5A4, 0xF8ECC8, Pavings.Ripples, Details.Shells, Details.Pebbles, Details.Starfish),
            Landmarks = [Ruins.Colonnade, Seabed.Wreck, Seabed.GreatShell],
        },
        new("swamp")
        {
            SkyTop = 0x3C6E84, SkyMiddle = 0x8CC8A0, SkyLow = 0xF2F2B0,
            Sky = sky => { sky.Veils(26, 90); sky.Motes(Hex(0xF8FFA0), 70, 3.6f, 260); },
            Far = new(Ridges.Billows, 100, 0x84B8A0, new(Trees.Willow, 6, .8f), new(Trees.Bare, 5, 1)),
            Middle = new(Ridges.Flat, 34, 0x5C9A7E, new(Trees.Willow, 5, .85f), new(Wonders.BigMushroom, 4, .62f)),
            Near = new(Ridges.Billows, 26, 0x3E7462, new(Trees.Willow, 2, 1.4f), new(Trees.Bare, 1, 1.2f), new(Wonders.BigMushroom, 3, .8f), new(Details.Reeds, 6, 1.4f)),
            Floor = new(0x74AC60, 0xB0926E, Pavings.Planks, Details.Lilies, Details.Grass),
            Landmarks = [Buildings.StiltHut, Trees.Elder, Ruins.BrokenTower],
        },
        new("sky")
        {
            SkyTop = 0x3C8CF0, SkyMiddle = 0x8CCBFF, SkyLow = 0xFFE9F4,
            Sky = sky => { sky.Scatter(Wonders.Rainbow, 1, SKColors.White, 420, 440, 1); sky.Heaps(14, 1.1f, 60, 520); sky.Scatter(Wonders.Balloon, 3, SKColors.White, 120, 300, .8f); },
            Far = new(Ridges.Billows, 84, 0xD4E4FF, new Growth(Wonders.CloudHill, 8, 1.2f)),
            Middle = new(Ridges.Billows, 66, 0xE4EEFF, new(Wonders.CloudHill, 7, 1), new(Trees.Blossom, 4, .66f)),
            Near = new(Ridges.Billows, 30, 0xCFE0FA, new(Wonders.CloudHill, 5, 1), new(Trees.Blossom, 2, 1.2f), new(Ruins.Column, 2, .9f)),
            Floor = new(0xEAF2FF, 0xF7E6C4, Pavings.Tiles, Details.Puffs),
            Landmarks = [Skyborne(Buildings.Castle), Skyborne(Buildings.Windmill), Skyborne(Buildings.Pagoda)],
        },
        new("cave")
        {
            SkyTop = 0x1E1C4C, SkyMiddle = 0x3A3C86, SkyLow = 0x6E78CC, Open = .3f,
            Sky = sky => { sky.Shafts(Hex(0x9AE8FF), 4); sky.Ceiling(Ridges.Spikes, 230, Hex(0x3A3472)); sky.Motes(Hex(0x9AF0FF), 80, 2.6f, 200); },
            Far = new(Ridges.Spikes, 120, 0x5458A4, new(Rocks.Stalagmite, 12, 1), new(Rocks.Crystals, 3, .8f)),
            Middle = new(Ridges.Jagged, 56, 0x464690, new(Rocks.Crystals, 6, .8f), new(Rocks.Stalagmite, 7, .8f)),
            Near = new(Ridges.Flat, 26, 0x34326E, new(Rocks.Crystals, 3, 1.15f), new(Wonders.BigMushroom, 3, .9f), new(Rocks.Stalagmite, 4, .9f)),
            Floor = new(0x58548E, 0x8C88BC, Pavings.Earth, Details.Gems, Details.Pebbles),
            Landmarks = [Rocks.GreatCrystal, Wonders.MineFrame, Ruins.BrokenTower],
        },
        new("ruin")
        {
            SkyTop = 0x3E9CDC, SkyMiddle = 0xA8E0F0, SkyLow = 0xFFF0C4,
            Sky = sky => { sky.Heaps(5, .9f); sky.Veils(9, 120); },
            Far = new(Ridges.Billows, 90, 0x8CCCA8, new(Ruins.BrokenTower, 3, .62f), new(Trees.Round, 9, .66f)),
            Middle = new(Ridges.Steps, 60, 0x74BC84, new(Ruins.Column, 8, .74f), new(Trees.Tall, 5, .6f), new(Trees.Bush, 4, .7f)),
            Near = new(Ridges.Flat, 24, 0x4E9C66, new(Ruins.Column, 4, 1.25f), new(Trees.Round, 2, 1.3f), new(Trees.Bush, 4, .9f)),
            Floor = new(0x94CC72, 0xE6D6BC, Pavings.Cobbles, Details.FallenStones, Details.Grass, Details.Clover),
            Landmarks = [Ruins.Colonnade, Wonders.Arena, Ruins.BrokenTower],
        },
        new("sweets")
        {
            SkyTop = 0x86C8F8, SkyMiddle = 0xF8C8E4, SkyLow = 0xFFF4D8,
            Sky = sky => sky.Scatter(Cotton, 10, Hex(0xFFB8D8), 90, 420, .8f),
            Far = new(Ridges.Billows, 110, 0xF2B8D4, new Growth(Treats.IceMountain, 4, .72f)),
            Middle = new(Ridges.Billows, 60, 0xF6D2B0, new(Treats.Swirl, 5, .7f), new(Treats.Cane, 5, .62f), new(Treats.MintLollipop, 5, .55f)),
            Near = new(Ridges.Billows, 28, 0xF09CBE, new(Treats.Lollipop, 3, 1.12f), new(Treats.Cane, 4, .9f), new(Treats.Swirl, 4, .84f)),
            Floor = new(0xFFDCE6, 0xE0A974, Pavings.Checks, Details.Sprinkles),
            Landmarks = [Treats.CakeCastle, Treats.Pudding, Treats.IceMountain],
        },
        new("temple")
        {
            SkyTop = 0x6CB4C4, SkyMiddle = 0xF6DCC0, SkyLow = 0xFFF3DE,
            Sky = sky => { sky.Scrolls(9); sky.Motes(Hex(0xFFB0C8), 60, 4, 140); },
            Far = new(Ridges.Flat, 30, 0xB4CCC8, new Growth(Rocks.Pillar, 8, .95f)),
            Middle = new(Ridges.Rolling, 50, 0x94B8A4, new(Trees.CliffPine, 6, .7f), new(Trees.Blossom, 5, .6f), new(Buildings.Gate, 1, .6f)),
            Near = new(Ridges.Flat, 24, 0x6E9A88, new(Trees.Blossom, 3, 1.3f), new(Buildings.StoneLantern, 4, .94f), new(Trees.Bush, 3, .8f)),
            Floor = new(0xA8C48C, 0xDCD2CC, Pavings.Tiles, Details.Petals, Details.Grass),
            Landmarks = [Buildings.Pagoda, Buildings.Gate, Buildings.Pagoda],
        },
        new("madfield")
        {
            SkyTop = 0x2A1A5C, SkyMiddle = 0x8A44B0, SkyLow = 0xF4A0C8, Open = .7f, Heaven = Heaven.None,
            Sky = sky => { sky.Scatter(Wonders.Rift, 2, SKColors.White, 230, 280, .8f); sky.Scatter(Wonders.Shard, 16, Hex(0x6A4AA0), 90, 480, .8f); sky.Veils(8, 70); },
            Far = new(Ridges.Spikes, 140, 0x9A5CB4, new Growth(Rocks.Spike, 6, 1.1f)),
            Middle = new(Ridges.Dunes, 70, 0x7444A0, new(Wonders.CurlTree, 6, .8f), new(Wonders.EyePlant, 6, .7f)),
            Near = new(Ridges.Billows, 28, 0x52307E, new(Wonders.CurlTree, 3, 1.2f), new(Wonders.Thorns, 4, .9f), new(Wonders.EyePlant, 3, .9f)),
            Floor = new(0x7E5AB0, 0xC09AD8, Pavings.Checks, Details.Eyes, Details.Grass),
            Landmarks = [Wonders.ClockTower, Trees.Elder, Wonders.ClockTower],
        },
    ];

    /// <summary>Sets a landmark onto an island that hangs in the air.</summary>
    static Prop Skyborne(Prop landmark) => (ink, color) => ink.At(0, -110, 0, 1, () =>
    {
        // The island goes first, so that the landmark painted after it covers its top and seems to
        // stand on it. Both lie inside the outer shift of -110, which lifts the pair off the
        // ground line while the painter goes on placing it like any other landmark.
        ink.At(0, 0, 0, 1.3f, () => Rocks.SkyIsle(ink, color));
        // Scaled to .56 so that a full-sized building fits on the island and under the top of the
        // far layer. The castle's flag reaches about -435, which becomes -243 here, -383 with this
        // shift and -493 with the outer one. PaintFar then scales by .92 at 636, so the tip ends
        // near 182, well below that layer's top at 60.
        ink.At(10, -140, 0, .56f, () => landmark(ink, color));
    });

    /// <summary>
    /// Has the signature of a Prop so that sky.Scatter can take it like the shared scenery. The
    /// type is written Hand.Ink because only the Scenery namespace is imported here; Hand is found
    /// through the enclosing Tarnwick.Art.
    /// </summary>
    static void Cotton(Hand.Ink ink, SKColor color)
    {
        // The body takes the colour it is given, so the tint of the cloud is chosen by the caller
        // in the table. Its outline lies around 0,0, about 240 units wide before scaling.
        ink.Patch("M-120,16 C-156,-10 -126,-50 -92,-40 C-92,-84 -36,-94 -20,-66 C0,-104 62,-92 62,-54 C98,-64 130,-36 116,-12 C130,6 100,24 76,14 C40,30 -90,30 -120,16Z", color);
        // The shine must follow the body, as it is white at 150 of 255 and lets the colour below
        // show through. It stays at y -22 and above, which leaves the underside in the plain
        // colour and gives the cloud its volume.
        ink.Patch("M-92,-22 C-86,-60 -40,-70 -20,-46 C0,-80 44,-70 46,-40 C20,-56 0,-40 -12,-26 C-36,-44 -70,-40 -92,-22Z", SKColors.White.WithAlpha(150));
    }
}
