namespace Tarnwick.Game.Battle;

/// <summary>The auto battle: the last stage that was won brings its box once more, for a key and without a fight.</summary>
public static class ExplorationSweep
{
    public const int Diamonds = 100;

    /// <summary>A run under way pays with its key at its end.</summary>
    public static int FreeKeys => Explorer.Key.Value - (CurrentFight.Ins.dungeonType == DungeonType.EXPLORE ? 1 : 0);

    /// <summary>It opens with the first place that is done.</summary>
    public static bool IsOpen => Explorer.Won >= Explorer.StagesOfPlace;

    /// <returns>Nothing where it can't be done.</returns>
    public static ExplorationBox? Settle()
    {
        if (!IsOpen || FreeKeys < 1) return null;
        ExplorationBox box = null!;
        DB_Pref.SaveTogether(() =>
        {
            Explorer.Key.Value--;
            box = ExplorationBox.Fill(Explorer.Won - 1, isAuto: true, Diamonds);
            QuestManager.instance.Count(EQuestType.ExplorePlainEntranceCleared);
        });
        return box;
    }
}
