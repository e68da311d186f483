namespace Tarnwick.Game.Core;

// Until the guide's own goals are judged, every stage that is won counts as a quest done, without a reward, so that all
// that quests open does open.
public sealed partial class QuestManager
{
    const int LastOpening = 253;

    public string GoalTerm => Player.questGuideNumber.Value == 0 ? "Quests/First" : "Quests/WinStage";

    /// <summary>Called when the waves or the boss of a normal stage have fallen.</summary>
    public void StageWon()
    {
        var number = DB_PlayerGameData.Ins.questGuideNumber;
        if (number.Value < LastOpening) number.Value++;
    }
}
