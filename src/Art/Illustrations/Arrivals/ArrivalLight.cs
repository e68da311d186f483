/*
 * Looks up the light in which a team's heroines arrive, from a table that is built once. Each row
 * gives seven plain colours, which the private Of turns into four sky colours and four for the
 * ground.
 */
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The colours in which the heroines of a team arrive: the sky from above to the horizon, and what lies at their feet.</summary>
sealed record ArrivalLight(SKColor[] Sky, SKColor Far, SKColor FarDeep, SKColor Near, SKColor NearDeep)
{
    static readonly Dictionary<Team, ArrivalLight> All = new()
    {
        [Team.OtherWorld] = Of(0x14104A, 0x3A2480, 0x7A3FA8, 0xDC92E0, 0x8A4CB8, 0xFFC8E6, 0xB066CC),
        [Team.Forest] = Of(0x0C2E40, 0x1C5A58, 0x58A070, 0x7CC468, 0x2C7054, 0xC2EC8A, 0x4E9E60),
        [Team.East] = Of(0x28144E, 0x6E2C74, 0xDA6C92, 0xF4A0BE, 0xA8447E, 0xFFD4E0, 0xE07CA0),
        [Team.South] = Of(0x0E245A, 0x1A5C92, 0x3CB0B4, 0x6ED8D6, 0x1A74A0, 0xD2FFF6, 0x44B8C0),
        [Team.Mercenary] = Of(0x1C1032, 0x5C2842, 0xD06C40, 0xD8885A, 0x64304A, 0xFFC684, 0xA84E44),
        [Team.Empire] = Of(0x161A56, 0x44409C, 0xDE9C74, 0xF6C890, 0xA8687C, 0xFFF2CC, 0xE4AC78),
    };

    /// <summary>
    /// A team without a row in the table throws KeyNotFoundException, so a new team needs its row
    /// first.
    /// </summary>
    public static ArrivalLight Of(Team team) => All[team];

    /// <summary>
    /// The uppermost colour serves twice, as first and last entry of the sky.
    /// </summary>
    static ArrivalLight Of(uint above, uint middle, uint low, uint far, uint farDeep, uint near, uint nearDeep) => new(
        [Colors.Hex(above, 250), Colors.Hex(middle, 215), Colors.Hex(low, 120), Colors.Hex(above, 150)],
        Colors.Hex(far), Colors.Hex(farDeep), Colors.Hex(near), Colors.Hex(nearDeep));
}
