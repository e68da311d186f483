/*
 * Pairs a painting method with two colours, so one body can serve several monsters by adding rows
 * to the table. Draw makes a new pen and hands it to the method with both colours. It sets no
 * position or size: the caller places the canvas beforehand.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>A monster: a body plan and its colours. It stands at 0,0, is about 160 wide and looks at the player.</summary>
public sealed record Monster(string Name, Action<Ink, SKColor, SKColor> Body, uint Main, uint Accent)
{
    public void Draw(SKCanvas canvas)
    {
        var ink = new Ink(canvas) { Line = 3.6f, Relief = 7 };
        Body(ink, Colors.Hex(Main), Colors.Hex(Accent));
    }

    /// <summary>
    /// What the second colour paints is up to the body: the snout of the wolf, the horns of the
    /// imp, the lamp and feet of the angler.
    /// </summary>
    public static readonly Monster[] All =
    [
        new("Puddle", SoftBodies.Slime, 0x5CC8F0, 0x78D060),
        new("Capling", SoftBodies.Mushroom, 0xF0605E, 0xFFF2DC),
        new("Wisp", SoftBodies.Ghost, 0xCDBBF8, 0x8C68D8),
        new("Drifter", SoftBodies.Jellyfish, 0xF58CC0, 0xFFE38A),
        new("Flitter", Winged.Bat, 0x7C58C0, 0xF2A0C8),
        new("Peckle", Winged.Bird, 0xFFC24A, 0xF2784A),
        new("Buzzle", Winged.Bee, 0xFFCB3D, 0x4A3550),
        new("Drakelet", Winged.Dragon, 0x58B86A, 0xFFE2A0),
        new("Pinchy", Shelled.Crab, 0xF2704A, 0xFFD9A8),
        new("Ambler", Shelled.Snail, 0xE8A45C, 0xF7E2B0),
        new("Snapbox", Shelled.Chest, 0xB5713F, 0xFFC845),
        new("Pebbler", Shelled.Golem, 0x9A96B0, 0x6FE0C8),
        new("Prickle", Rooted.Cactus, 0x6CC06A, 0xFF8CB0),
        new("Stumpy", Rooted.Stump, 0xA8744A, 0x7CC85C),
        new("Chomplily", Rooted.Plant, 0xE0527C, 0x5CB060),
        new("Howlet", Furry.Wolf, 0x7F8CB8, 0xF3EEFF),
        new("Impkin", Furry.Imp, 0xE0506A, 0x5A2A4A),
        new("Lanternfish", Furry.Angler, 0x3F78C0, 0xFFE070),
    ];
}
