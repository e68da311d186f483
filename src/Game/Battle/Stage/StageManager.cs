using Tarnwick.Art.Monsters;

namespace Tarnwick.Game.Battle;

/// <summary>The worlds of normal stages, one after another: thirteen lands, each at seven hours.</summary>
public sealed class StageManager
{
    public const int Worlds = 91, StagesOfWorld = 100;

    /// <summary>Enemies of a wave: so many in the first world, more in each later one, give or take a few.</summary>
    const int FirstCrowd = 8, MoreEachWorld = 3, LargestCrowd = 30, GiveOrTake = 2;

    static readonly string[] Lands =
        ["field", "forest", "desert", "snow", "volcano", "sea", "swamp", "sky", "cave", "ruin", "sweets", "temple", "madfield"];

    public static StageManager instance => RunningGame.Current.Get<StageManager>();

    public static int LandsOfRegion => Lands.Length;

    public StageDataScriptableObject[] worldDataList { get; } = [.. Enumerable.Range(0, Worlds).Select(WorldOf)];

    /// <summary>The world of a stage; what lies beyond the last stage belongs to the last world.</summary>
    public int GetWorldIndex(int stageIndex)
    {
        int end = 0;
        for (int world = 0; world < worldDataList.Length; world++)
            if (stageIndex < (end += worldDataList[world].stageCount)) return world;
        return worldDataList.Length - 1;
    }

    public StageDataScriptableObject GetWorldData(int stageIndex) => worldDataList[GetWorldIndex(stageIndex)];

    /// <summary>The number of a world's first stage.</summary>
    public int GetPrevStageSumCount(int worldIndex)
    {
        int stages = 0;
        for (int world = 0; world < worldIndex; world++) stages += worldDataList[world].stageCount;
        return stages;
    }

    static StageDataScriptableObject WorldOf(int world)
    {
        int crowd = Math.Min(FirstCrowd + MoreEachWorld * world, LargestCrowd);
        string monsters = MonsterPictures.Folder(Lands[world % Lands.Length], world / Lands.Length);
        return new(monsters, crowd - GiveOrTake, crowd + GiveOrTake + 1, StagesOfWorld);
    }
}
