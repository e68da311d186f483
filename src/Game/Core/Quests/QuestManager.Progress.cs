using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Core;

// Until the guide's own goals are judged, every stage that is won counts as a quest done, without a reward, so that all
// that quests open does open.
public sealed partial class QuestManager
{
    const int LastOpening = 253;

    public string GoalTerm => Player.questGuideNumber.Value == 0 ? "Quests/First" : "Quests/WinStage";

    /// <summary>How much of the stage is behind her.</summary>
    public float Progress => IsAtStage ? Math.Clamp((float)WavesWon / Waves!.waveCount, 0, 1) : 0;

    public string ProgressText => IsAtStage ? $"{WavesWon} / {Waves!.waveCount}" : "";

    static EnemySpawnManager? Waves => EnemySpawnManager.instance;
    static bool IsAtStage => Waves is { dungeonType: DungeonType.NORMAL, waveCount: > 0 };
    static int WavesWon => Math.Max(0, Waves!.waveIndex - 1);

    /// <summary>Called when the waves or the boss of a normal stage have fallen.</summary>
    public void StageWon()
    {
        var number = DB_PlayerGameData.Ins.questGuideNumber;
        if (number.Value < LastOpening) number.Value++;
    }
}
