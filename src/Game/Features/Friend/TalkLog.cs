namespace Tarnwick.Game.Features.Friend;

/// <summary>Notes how far players come in the second story.</summary>
static class TalkLog
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static int Talk => Player.npcDialogueCnt.Value - TalkBook.SecondBegins;

    /// <summary>Once for each talk, however often it is begun.</summary>
    public static void Begun()
    {
        if (!Affinity.IsSecondGauge || Player.questLogDone.Value != 0) return;
        Player.questLogDone.Value = 1;
        ZtAppServices.Ins.LogEvent("L2QUEST", "START", Talk);
    }

    /// <summary>Called when the talk has been counted.</summary>
    public static void Done()
    {
        Player.questLogDone.Value = 0;
        ZtAppServices.Ins.LogEvent("L2QUEST", "DONE", Talk - 1);
        ZtAppServices.Ins.LogEvent($"REWARD_LOVE_2_COMPLETE_{Talk}");
    }
}
