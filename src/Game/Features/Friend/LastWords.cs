/*
 * Leads through three lines in one popup, then fills the gauge and opens the selection of a
 * heroine. Each line is built only when the one before is answered, and the last one's answer
 * calls Choose, which counts the talk and starts the closing steps.
 */
namespace Tarnwick.Game.Features.Friend;

/// <summary>The first story ends with the player alone, who must choose one out of eleven heroines.</summary>
static class LastWords
{
    const float LastPoint = 1;

    static readonly string[] Words = ["New/Talk_Quest58", "New/Talk_Quest59", "New/Talk_Quest60"];

    public static void Begin() => UI_NpcPopUp.MakePopUp(Line(0));

    /// <summary>
    /// Numbers 0 and 1 lead to the next line; 2, the last index, offers the choice.
    /// </summary>
    static NpcLine Line(int number) => FriendLine.OfPlayer(Words[number]) with
    {
        Ok = number < Words.Length - 1
            ? FriendLine.Answer("New/Talk_Quest_Button_Done", () => UI_NpcPopUp.Current!.ChangeNpcPopup(Line(number + 1)))
            : FriendLine.Answer("New/Talk_Quest_Button_Select", Choose),
    };

    static void Choose()
    {
        DB_PlayerGameData.Ins.npcDialogueCnt.Value++;
        FriendTalks.instance.Run(ShowFullHeart(UI_NpcPopUp.Current!));
    }

    static IEnumerator<Wait> ShowFullHeart(UI_NpcPopUp talk)
    {
        var filling = TalkPay.Fill(talk, LastPoint);
        while (filling.MoveNext()) yield return filling.Current;
        var clock = RunningGame.Current.Get<Scene>().Clock;
        double seen = clock.RealTime + ZtGameSetting.Ins.f_delay_npc_time;
        // A hurried talk ends the pause early; otherwise it lasts until the real time set above.
        yield return Wait.Until(() => talk.IsHurried || clock.RealTime >= seen);
        FriendTalks.instance.End(talk);
        PopupManager.instance.Popup(GameScenePopupIndex.SrSelectPopup);
    }
}
