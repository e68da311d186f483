namespace Tarnwick.Game.Features.Characters;

/// <summary>The four places for supporters open one after the other: the first with the quests, the rest with the stages.</summary>
public static class SupportPlaces
{
    public const int Count = 4;

    const int FirstQuest = 2;

    static readonly int[] Stages = [0, 15, 100, 200];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsOpen(int place) =>
        place == 0 ? QuestGate.IsOpen(FirstQuest) : Player.stageClearIndex.Value >= Stages[place];

    /// <summary>What opens this place, for one that is closed.</summary>
    public static string Why(int place) => place == 0
        ? QuestGate.ClosedBy(FirstQuest) ?? ""
        : RunningGame.Current.Get<Scene>().Terms.Format("Party/OpensWithStage", Stages[place]);
}
