namespace Tarnwick.Game.Battle.Stage;

/// <summary>The worlds of normal stages, one after another.</summary>
public sealed class StageManager
{
    const int Worlds = 91, StagesOfWorld = 100;

    public static StageManager instance => RunningGame.Current.Get<StageManager>();

    public StageDataScriptableObject[] worldDataList { get; } =
        [.. Enumerable.Range(0, Worlds).Select(static _ => new StageDataScriptableObject("field", 6, 11, StagesOfWorld))];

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
}
