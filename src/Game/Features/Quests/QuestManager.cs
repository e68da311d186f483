using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.Core;

namespace Tarnwick.Game.Features.Quests;

/// <summary>
/// Leads the player through the game. So far every stage that is won counts as a quest done, without a reward, so that
/// all that quests open does open.
/// </summary>
public sealed partial class QuestManager
{
    public const int LastGuideQuest = 253;

    public static QuestManager instance => RunningGame.Current.Get<QuestManager>();

    public string GoalTerm => "Quests/WinStage";

    /// <summary>How much of the stage is behind her.</summary>
    public float Progress => EnemySpawnManager.instance is { waveCount: > 0 } waves ? Math.Clamp((float)(waves.waveIndex - 1) / waves.waveCount, 0, 1) : 0;

    public string ProgressText => EnemySpawnManager.instance is { dungeonType: DungeonType.NORMAL } waves ? $"{Math.Max(0, waves.waveIndex - 1)} / {waves.waveCount}" : "";

    /// <summary>Called when a normal stage is won.</summary>
    public void StageWon()
    {
        var number = DB_PlayerGameData.Ins.questGuideNumber;
        if (number.Value < LastGuideQuest) number.Value++;
    }
}
