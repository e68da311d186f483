using Tarnwick.Game.Core;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The four places for supporters open one after the other: the first with the quests, the rest with the stages.</summary>
public static class SupportPlaces
{
    public const int Count = 4;

    const int FirstQuest = 2;

    static readonly int[] Stages = [0, 15, 100, 200];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsOpen(int place) =>
        place == 0 ? Player.questGuideNumber.Value >= FirstQuest : Player.stageClearIndex.Value >= Stages[place];

    /// <summary>What opens this place, for one that is closed.</summary>
    public static string Why(int place)
    {
        var terms = RunningGame.Current.Get<Scene>().Terms;
        return place == 0 ? terms.Format("New/Dungeon_Unlock_Quest", FirstQuest) : terms.Format("Party/OpensWithStage", Stages[place]);
    }
}
