using Tarnwick.Game.Battle;

namespace Tarnwick.Game.UI;

/// <summary>What worlds and stages are called. After the first round of lands each returns at another hour.</summary>
public static class StageNames
{
    const int Lands = 13;

    public static string World(int world)
    {
        var terms = RunningGame.Current.Get<Scene>().Terms;
        string land = terms[$"New/StageName{world % Lands}"];
        return world < Lands ? land : $"{terms[$"New/StageNameFront_{world / Lands}"]}-{land}";
    }

    public static string Of(int stageIndex)
    {
        var stages = StageManager.instance;
        int world = stages.GetWorldIndex(stageIndex);
        return $"{World(world)} {stageIndex - stages.GetPrevStageSumCount(world) + 1}";
    }
}
