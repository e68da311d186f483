namespace Tarnwick.Game.Features.Quests;

/// <summary>Windows that some quests open when they are claimed: each has something new to show.</summary>
static class QuestOpenings
{
    static readonly Dictionary<int, (string Open, GameScenePopupIndex Window, int Page)> Windows = new()
    {
        [44] = ("Days28", GameScenePopupIndex.DailyAttendancePopup, 0),
        [50] = ("Events", GameScenePopupIndex.EventPopup, 0),
        [72] = ("Events", GameScenePopupIndex.EventPopup, 2),
        [103] = ("Events", GameScenePopupIndex.EventPopup, 3),
        [142] = ("Roulette", GameScenePopupIndex.RoulettePopup, 0),
        [252] = ("SevenDays", GameScenePopupIndex.EventPopup, 1),
    };

    public static void Open(int number)
    {
        if (Windows.TryGetValue(number, out var next) && QuestGate.IsOpen(next.Open))
            RunningGame.Current.Get<Scene>().Tasks.Run(OpenInTurn(next.Window, next.Page));
    }

    /// <summary>Banners, talks and what the player looks at come first.</summary>
    static IEnumerator<Wait> OpenInTurn(GameScenePopupIndex window, int page)
    {
        yield return Wait.Frame;
        yield return Wait.Until(static () =>
            UnlockEffectManager.instance.Waiting.Count == 0 && UI_NpcPopUp.Current is null && PopupManager.instance.PopupActiveCount() == 0);
        PopupManager.instance.PopupByItself(window, page);
    }
}
