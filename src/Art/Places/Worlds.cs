using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Monsters;

namespace Tarnwick.Art.Places;

/// <summary>The 91 worlds: thirteen lands, each at seven hours. A world's number is that of its backdrop.</summary>
public static class Worlds
{
    /// <summary>The folder of the enemies who live in a world.</summary>
    public static string EnemyType(int world) =>
        MonsterPictures.Folder(Lands.All[world % Lands.All.Length].Name, world / Lands.All.Length);
}
