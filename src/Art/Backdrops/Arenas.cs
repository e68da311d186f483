/*
 * Holds the landscapes of the arenas as plain data: nothing is drawn while the list is built,
 * since each entry only stores colours, strips and a painter for its sky.
 * BackdropPictures.Backdrop takes the entry at its index less the number of worlds and hands it to
 * a LayerPainter, whose Make returns the finished layers. Arenas have no hours of their own, so
 * they get the first one of Hour.All, which is plain and lays no filter over the colours written
 * here. A caller can still ask for another hour. An arena's place in the list therefore settles
 * its number and the names of its tiles.
 */
using Tarnwick.Art.Backdrops.Scenery;

namespace Tarnwick.Art.Backdrops;

/// <summary>Where the side modes, the daily areas and the raids are fought, in the order of their backdrops after the worlds.</summary>
public static class Arenas
{
    /// <summary>
    /// Shortens the sky painters below, which take an SKColor where the land's own properties hold
    /// bare numbers such as 0x2A1448. It passes no alpha, so that is left to the default of
    /// Colors.Hex. Being static, it lets the painters use it without capturing anything.
    /// </summary>
    static SKColor Hex(uint color) => Colors.Hex(color);

    /// <summary>
    /// The order is part of the contract, because BackdropPictures counts on from the last world.
    /// With thirteen lands at seven hours there are 91 worlds, so the dice dungeon at place 0 is
    /// backdrop 91, the red dragon's crater at place 11 is 102 and the ice queen's court at place
    /// 16 is 107. An entry put in the middle shifts the number of all that follow; one added at the
    /// end moves none, and Count grows with the array by itself. The blank lines part five, six and
    /// six entries. The array is made once, so the lands are shared by all the backdrops built from
    /// them.
    /// </summary>
    public static readonly Land[] All =
    [
        new("dice dungeon")
        {
            // The sky's calls run in the order written, so what comes later lies over what came
            // before: here the motes come last, in front of the ceiling and the shafts. The forest
            // folk have shafts and then the canopy, the beast's hollow has them the other way
            // round. Entries that leave out Heaven or Open, as the treasure island does, take the
            // defaults of Land. The strips go from far to near, each with its ridge, its colour
            // and its growths. A growth that stands alone is written as new Growth, several as
            // plain new.
            SkyTop = 0x2A1448, SkyMiddle = 0x6A2A6E, SkyLow = 0xD8628A, Heaven = Heaven.None,
            Sky = sky => { sky.Shafts(Hex(0xFFE08A), 7); sky.Ceiling(Ridges.Billows, 170, Hex(0x8A2448)); sky.Motes(Hex(0xFFE08A), 90, 3, 160); },
            Far = new(Ridges.Flat, 40, 0x7A3A7A, new Growth(Buildings.Banner, 9, 1.1f)),
            Middle = new(Ridges.Flat, 20, 0x643070, new(Wonders.DicePile, 5, .9f), new(Wonders.Candles, 5, .8f)),
            Near = new(Ridges.Flat, 16, 0x4C2460, new(Wonders.DicePile, 2, 1.3f), new(Buildings.Banner, 3, 1.1f), new(Wonders.Candles, 3, 1)),
            Floor = new(0x5E3478, 0xD8708C, Pavings.Checks, Details.Coins, Details.Pebbles),
            Landmarks = [Buildings.Castle],
        },
        new("treasure island")
        {
            SkyTop = 0x2E9CE8, SkyMiddle = 0x86DCF4, SkyLow = 0xFFF6D8,
            Sky = sky => sky.Heaps(8, 1, 70, 360),
            Far = new(Ridges.Flat, 14, 0x3CB4D0, new Growth(Rocks.Boulder, 3, .8f)),
            Middle = new(Ridges.Flat, 16, 0x58CCD8, new(Seabed.Ship, 1, .8f), new(Rocks.Boulder, 4, .5f)),
            Near = new(Ridges.Flat, 20, 0xF0D89C, new(Trees.Palm, 4, 1.3f), new(Trees.Bush, 4, .7f), new(Rocks.Boulder, 2, .7f)),
            Floor = new(0xF6DFA4, 0xFFEFC8, Pavings.Ripples, Details.Coins, Details.Pebbles),
            Landmarks = [Rocks.SkyIsle],
        },
        new("mine")
        {
            SkyTop = 0x2C2038, SkyMiddle = 0x5E4458, SkyLow = 0xB87E66, Open = .3f, Heaven = Heaven.None,
            Sky = sky => { sky.Ceiling(Ridges.Jagged, 180, Hex(0x4E3A50)); sky.Motes(Hex(0xFFD08A), 60, 2.6f, 200); },
            Far = new(Ridges.Jagged, 130, 0x8C6464, new Growth(Wonders.MineFrame, 5, .9f, Even: true)),
            Middle = new(Ridges.Steps, 60, 0x745058, new(Rocks.Crystals, 5, .7f), new(Wonders.Cart, 3, .8f), new(Rocks.Stalagmite, 4, .7f)),
            Near = new(Ridges.Flat, 24, 0x54394A, new(Wonders.MineFrame, 2, 1.3f), new(Wonders.Cart, 2, 1), new(Rocks.Boulder, 4, .9f), new(Rocks.Crystals, 2, .9f)),
            Floor = new(0x7A5A5C, 0xB08C78, Pavings.Planks, Details.Gems, Details.Pebbles),
            Landmarks = [Rocks.GreatCrystal],
        },
        new("land of trials")
        {
            SkyTop = 0x4C8CD8, SkyMiddle = 0xF0CCA0, SkyLow = 0xFFEAC0,
            Sky = sky => { sky.Heaps(5, .9f, 60, 240); sky.Veils(6, 130); },
            Far = new(Ridges.Flat, 20, 0xD8B494, new Growth(Wonders.Arena, 3, .97f, Even: true)),
            Middle = new(Ridges.Flat, 26, 0xC89C7C, new(Buildings.Banner, 7, .8f), new(Ruins.Column, 5, .8f)),
            Near = new(Ridges.Flat, 18, 0xAE8068, new(Buildings.Banner, 3, 1.25f), new(Ruins.Column, 3, 1.2f), new(Buildings.Palisade, 2, .8f)),
            Floor = new(0xD8B088, 0xF2D8AE, Pavings.Earth, Details.FallenStones, Details.Grass, Details.Clover),
            Landmarks = [Buildings.Banner],
        },
        new("soul tower")
        {
            SkyTop = 0x10143C, SkyMiddle = 0x2C3A80, SkyLow = 0x6888CC, Open = .3f, Heaven = Heaven.None,
            Sky = sky => { sky.Stars(); sky.Motes(Hex(0x9AE8FF), 90, 3, 120); },
            Far = new(Ridges.Battlements, 410, 0x3C4A8C, new Growth(Wonders.TowerWindow, 7, .84f, Even: true)),
            Middle = new(Ridges.Flat, 20, 0x303C7C, new(Wonders.Candles, 9, .8f), new(Buildings.StoneLantern, 4, .8f)),
            Near = new(Ridges.Flat, 14, 0x242C62, new(Buildings.StoneLantern, 4, 1.3f), new(Wonders.Candles, 6, 1)),
            Floor = new(0x38427E, 0x7080BC, Pavings.Tiles, Details.GlowCaps, Details.Grass),
            Landmarks = [Buildings.Banner],
        },

        new("forest folk")
        {
            SkyTop = 0x58B4C8, SkyMiddle = 0xB4E8C0, SkyLow = 0xFBFFD4,
            Sky = sky => { sky.Shafts(Hex(0xFFFFD0), 9); sky.Canopy(Hex(0x5AAE6A)); sky.Motes(Hex(0xFFFFB0), 50, 3, 200); },
            Far = new(Ridges.Billows, 100, 0x94CCA4, new Growth(Trees.Elder, 3, .8f)),
            Middle = new(Ridges.Rolling, 50, 0x6CB884, new(Trees.Round, 6, .7f), new(Trees.Tall, 6, .7f), new(Buildings.Cottage, 2, .55f)),
            Near = new(Ridges.Billows, 26, 0x489A68, new(Trees.Round, 3, 1.4f), new(Trees.BerryBush, 5, 1)),
            Floor = new(0x86CC6C, 0xD8C494, Pavings.Earth, Details.Flowers, Details.Grass, Details.Clover),
            Landmarks = [Trees.Elder],
        },
        new("eastern realm")
        {
            SkyTop = 0x7A94E0, SkyMiddle = 0xF8C4D0, SkyLow = 0xFFF0DC,
            Sky = sky => { sky.Scrolls(10); sky.Motes(Hex(0xFFB0CC), 110, 4, 100); },
            Far = new(Ridges.Jagged, 90, 0xB4B4DC, new(Rocks.Alp, 1, 1.3f), new(Buildings.Pagoda, 2, .6f)),
            Middle = new(Ridges.Rolling, 40, 0xE0B4C8, new(Trees.Blossom, 11, .7f), new(Buildings.Gate, 2, .6f)),
            Near = new(Ridges.Flat, 20, 0x9AA884, new(Trees.Blossom, 4, 1.4f), new(Buildings.StoneLantern, 4, 1)),
            Floor = new(0xB4CC92, 0xE2D6CE, Pavings.Tiles, Details.Petals, Details.Grass),
            Landmarks = [Buildings.Pagoda],
        },
        new("southern coast")
        {
            SkyTop = 0x28A4D8, SkyMiddle = 0x8CE4E0, SkyLow = 0xFFF2BC,
            Sky = sky => { sky.Heaps(6, 1, 70, 320); sky.Veils(5, 130); },
            Far = new(Ridges.Billows, 110, 0x68C4A8, new(Rocks.Arch, 1, .7f), new(Trees.Palm, 9, .7f)),
            Middle = new(Ridges.Billows, 50, 0x44AE94, new(Trees.Palm, 7, .8f), new(Buildings.StiltHut, 3, .6f)),
            Near = new(Ridges.Billows, 26, 0x2E907C, new(Trees.Palm, 4, 1.35f), new(Trees.BerryBush, 5, .9f)),
            Floor = new(0x96CC78, 0xFCE2AE, Pavings.Ripples, Details.Shells, Details.Pebbles, Details.Starfish),
            Landmarks = [Buildings.DomeCity],
        },
        new("mercenary camp")
        {
            SkyTop = 0x546C9C, SkyMiddle = 0xDCA48C, SkyLow = 0xFFDCA4, Heaven = Heaven.LowSun,
            Sky = sky => { sky.Heaps(6, .9f, 80, 300); sky.Veils(9, 120); },
            Far = new(Ridges.Jagged, 120, 0xB09498, new Growth(Rocks.Mesa, 3, .8f)),
            Middle = new(Ridges.Rolling, 40, 0xA48870, new(Buildings.Tent, 5, .7f), new(Buildings.Palisade, 3, .7f), new(Buildings.Banner, 3, .7f)),
            Near = new(Ridges.Flat, 20, 0x80695C, new(Buildings.Tent, 2, 1.2f), new(Buildings.Palisade, 2, 1), new(Buildings.Banner, 3, 1), new(Rocks.Boulder, 2, .7f)),
            Floor = new(0xB4A074, 0xDCBE94, Pavings.Earth, Details.Pebbles),
            Landmarks = [Ruins.BrokenTower],
        },
        new("imperial city")
        {
            SkyTop = 0x3E84DC, SkyMiddle = 0xA8D4F6, SkyLow = 0xFFF4E0,
            Sky = sky => sky.Heaps(8),
            Far = new(Ridges.Flat, 50, 0xB8C4E4, new Growth(Buildings.Castle, 2, .8f)),
            Middle = new(Ridges.Flat, 26, 0xB4C8A8, new(Buildings.Cottage, 6, .74f), new(Trees.Tall, 8, .6f)),
            Near = new(Ridges.Flat, 18, 0x7CAA7C, new(Buildings.Banner, 5, 1.15f), new(Trees.Tall, 4, 1), new(Trees.Bush, 5, .8f)),
            Floor = new(0x9CCB7C, 0xE6DCD2, Pavings.Cobbles, Details.Flowers, Details.Grass, Details.Clover),
            Landmarks = [Buildings.Castle],
        },
        new("other world")
        {
            SkyTop = 0x180E40, SkyMiddle = 0x4A3CA8, SkyLow = 0x8CE0DC, Heaven = Heaven.None,
            Sky = sky => { sky.Stars(); sky.Aurora(); sky.Scatter(Wonders.Rift, 3, SKColors.White, 210, 300, .74f); sky.Scatter(Rocks.SkyIsle, 3, Hex(0x6A64C0), 190, 360, .5f); },
            Far = new(Ridges.Spikes, 130, 0x5C58B4, new(Rocks.GreatCrystal, 2, .6f), new(Rocks.Spike, 5, 1)),
            Middle = new(Ridges.Dunes, 60, 0x483E98, new(Wonders.CurlTree, 5, .8f), new(Rocks.Crystals, 5, .7f)),
            Near = new(Ridges.Billows, 26, 0x32297A, new(Wonders.CurlTree, 3, 1.25f), new(Rocks.Crystals, 4, .9f), new(Wonders.EyePlant, 3, .9f)),
            Floor = new(0x4E4AA0, 0x8C94D8, Pavings.Tiles, Details.Gems, Details.Pebbles),
            Landmarks = [Wonders.ClockTower],
        },

        new("red dragon's crater")
        {
            SkyTop = 0x2E0C1E, SkyMiddle = 0xA82C2C, SkyLow = 0xFFB050, Heaven = Heaven.None,
            Sky = sky => { sky.Banks(Hex(0x6A2030), 230); sky.Motes(Hex(0xFFD060), 190, 3, 120); },
            Far = new(Ridges.Jagged, 170, 0xA03838, new Growth(Rocks.Volcano, 2, .9f)),
            Middle = new(Ridges.Spikes, 90, 0x742A38, new Growth(Rocks.HotSpike, 11, .9f)),
            Near = new(Ridges.Jagged, 30, 0x4C1A2E, new(Rocks.HotSpike, 5, 1.1f), new(Rocks.Boulder, 3, .9f)),
            Floor = new(0x6A2C38, 0xA0504C, Pavings.Cracks, Details.Embers, Details.Pebbles),
            Landmarks = [Rocks.Volcano],
        },
        new("black dragon's reef")
        {
            SkyTop = 0x14182C, SkyMiddle = 0x3E4A68, SkyLow = 0x9CA8B8, Heaven = Heaven.None,
            Sky = sky => { sky.Banks(Hex(0x343C58), 280); sky.Rain(); },
            Far = new(Ridges.Jagged, 180, 0x5A6684, new Growth(Rocks.Spike, 11, 1.3f)),
            Middle = new(Ridges.Spikes, 90, 0x414A68, new(Rocks.Spike, 7, 1), new(Trees.Bare, 5, .8f)),
            Near = new(Ridges.Jagged, 28, 0x2A3048, new(Rocks.Spike, 4, 1.1f), new(Trees.Bare, 3, 1.2f)),
            Floor = new(0x464E68, 0x767E98, Pavings.Cobbles, Details.Bones, Details.Pebbles, Details.Grass),
            Landmarks = [Ruins.BrokenTower],
        },
        new("beast's hollow")
        {
            SkyTop = 0x1E3A3E, SkyMiddle = 0x4E8A6A, SkyLow = 0xD0E49A, Heaven = Heaven.None,
            Sky = sky => { sky.Canopy(Hex(0x2C5A50)); sky.Shafts(Hex(0xE8FFB0), 6); },
            Far = new(Ridges.Billows, 130, 0x6CA480, new Growth(Trees.Elder, 3, .8f)),
            Middle = new(Ridges.Rolling, 60, 0x4A8268, new(Trees.Bare, 7, .9f), new(Trees.Willow, 3, .9f)),
            Near = new(Ridges.Billows, 28, 0x2E5A50, new(Wonders.Thorns, 5, 1.1f), new(Trees.Bare, 3, 1.3f)),
            Floor = new(0x5A8C5C, 0xA49E7C, Pavings.Earth, Details.Bones, Details.Pebbles, Details.Grass),
            Landmarks = [Rocks.Arch],
        },
        new("reaper's graveyard")
        {
            SkyTop = 0x181638, SkyMiddle = 0x46408A, SkyLow = 0xA8C0C8, Heaven = Heaven.Moon,
            Sky = sky => { sky.Veils(22, 70); sky.Motes(Hex(0xA8FFE0), 60, 3.4f, 300); },
            Far = new(Ridges.Rolling, 80, 0x6A70A4, new(Trees.Bare, 8, 1), new(Ruins.BrokenTower, 1, .8f)),
            Middle = new(Ridges.Rolling, 50, 0x4A4C84, new(Ruins.Gravestone, 13, .7f), new(Trees.Bare, 3, .8f)),
            Near = new(Ridges.Flat, 22, 0x32326A, new(Ruins.Gravestone, 7, 1.2f), new(Trees.Bare, 3, 1.3f), new(Wonders.Candles, 3, .8f)),
            Floor = new(0x4C6484, 0x8488B0, Pavings.Cobbles, Details.Bones, Details.Pebbles, Details.Grass),
            Landmarks = [Buildings.Castle],
        },
        new("fallen god's altar")
        {
            SkyTop = 0x24102E, SkyMiddle = 0x7A3C70, SkyLow = 0xE8B890, Heaven = Heaven.None,
            Sky = sky => { sky.Banks(Hex(0x50285A), 200); sky.Scatter(Wonders.Rift, 1, SKColors.White, 250, 260, 1); sky.Scatter(Wonders.Shard, 12, Hex(0x5A3A74), 100, 460, .9f); },
            Far = new(Ridges.Steps, 110, 0x94607E, new Growth(Ruins.Colonnade, 3, .8f)),
            Middle = new(Ridges.Steps, 50, 0x744A6C, new(Ruins.Column, 9, .9f), new(Wonders.Candles, 4, .8f)),
            Near = new(Ridges.Flat, 22, 0x4E3054, new(Ruins.Column, 4, 1.5f), new(Wonders.Candles, 5, 1.1f), new(Wonders.Thorns, 2, .9f)),
            Floor = new(0x684868, 0xB08CA0, Pavings.Tiles, Details.Eyes, Details.Grass),
            Landmarks = [Ruins.Colonnade],
        },
        new("ice queen's court")
        {
            SkyTop = 0x1A2C70, SkyMiddle = 0x4C8CD8, SkyLow = 0xD4F6FF, Heaven = Heaven.Moon,
            Sky = sky => { sky.Aurora(); sky.Motes(SKColors.White, 210, 3.2f); },
            Far = new(Ridges.Jagged, 150, 0x88B8E8, new Growth(Buildings.IcePalace, 2, .8f)),
            Middle = new(Ridges.Spikes, 80, 0x7CACDF, new(Rocks.GreatCrystal, 3, .45f), new(Trees.SnowPine, 7, .7f)),
            Near = new(Ridges.Jagged, 26, 0x6C9AD4, new(Rocks.Crystals, 4, 1), new(Rocks.SnowDrift, 4, 1), new(Trees.SnowPine, 3, 1.2f)),
            Floor = new(0xD4ECFF, 0xA8D0F2, Pavings.Tiles, Details.IceShards, Details.SnowHeap),
            Landmarks = [Buildings.IcePalace],
        },
    ];
}
