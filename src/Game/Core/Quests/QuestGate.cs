namespace Tarnwick.Game.Core;

/// <summary>What opens with a guide quest.</summary>
public static class QuestGate
{
    public static bool IsOpen(int quest) => DB_PlayerGameData.Ins.questGuideNumber.Value >= quest;

    /// <summary>Why it is closed, in the player's words; nothing once it is open.</summary>
    public static string? ClosedBy(int quest) =>
        IsOpen(quest) ? null : RunningGame.Current.Get<Scene>().Terms.Format("New/Dungeon_Unlock_Quest", quest);
}
