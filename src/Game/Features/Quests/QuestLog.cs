namespace Tarnwick.Game.Features.Quests;

/// <summary>Notes how far players come with the guide.</summary>
static class QuestLog
{
    /// <summary>Each of the first steps is told apart, later ones only in these strides.</summary>
    const int Steps = 40, Stride = 20, LastStride = 251;

    public static void Started(int number)
    {
        bool isTold = number <= Steps || number <= LastStride && number % Stride == 0;
        if (ZtGameSetting.Ins.TellsAttribution)
            ZtAppServices.Ins.SendAttribution("af_tutorial_completion", isTold ? [("af_tutorial_id", number)] : []);
        ZtAppServices.Ins.LogEvent("GQUEST", "START", number);
    }

    /// <summary>Once for each quest of the guide, whenever the game ends. Past it the same mark belongs to the friends' talks.</summary>
    public static void Done()
    {
        var player = DB_PlayerGameData.Ins;
        if (player.questLogDone.Value != 0 || QuestManager.instance.IsPastGuide) return;
        player.questLogDone.Value = 1;
        ZtAppServices.Ins.LogEvent("GQUEST", "DONE", player.questGuideNumber.Value);
    }
}
