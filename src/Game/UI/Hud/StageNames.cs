using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.UI;

/// <summary>What a stage is called: its world and its number there.</summary>
static class StageNames
{
    public static string Of(int stageIndex)
    {
        var stages = StageManager.instance;
        int world = stages.GetWorldIndex(stageIndex);
        var terms = RunningGame.Current.Get<Scene>().Terms;
        return terms.Format("Hud/Stage", terms[$"New/World_{world}"], stageIndex - stages.GetPrevStageSumCount(world) + 1);
    }
}
