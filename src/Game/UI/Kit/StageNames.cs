using Tarnwick.Game.Battle;

namespace Tarnwick.Game.UI;

/// <summary>What worlds and stages are called. After the first round of lands each returns at another hour.</summary>
public static class StageNames
{
    const int Lands = 13;

    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    public static string World(int world)
    {
        string land = Terms[$"New/StageName{world % Lands}"];
        return world < Lands ? land : Terms.Format("Worlds/AtHour", Terms[$"New/StageNameFront_{world / Lands}"], land);
    }

    public static string Of(int stageIndex)
    {
        var stages = StageManager.instance;
        int world = stages.GetWorldIndex(stageIndex);
        return Terms.Format("Worlds/Stage", World(world), stageIndex - stages.GetPrevStageSumCount(world) + 1);
    }
}
