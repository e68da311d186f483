
namespace Tarnwick.Game.Battle;

/// <summary>Where the chosen point of the exploration lies: each map shows the lands at another hour.</summary>
static class ExplorationPoint
{
    const int PointsOfMap = 10;

    public static int World =>
        CurrentFight.Ins.selectedMapIndex * StageManager.LandsOfRegion + CurrentFight.Ins.targetPointIndex % PointsOfMap;

    public static StageDataScriptableObject StageData => StageManager.instance.worldDataList[World];
}
