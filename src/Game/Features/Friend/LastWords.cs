namespace Tarnwick.Game.Features.Friend;

/// <summary>The first story ends with the player alone, who must choose one out of eleven heroines.</summary>
static class LastWords
{
    static readonly string[] Words = ["New/Talk_Quest58", "New/Talk_Quest59", "New/Talk_Quest60"];

    public static void Begin() => UI_NpcPopUp.MakePopUp(Line(0));

    static NpcLine Line(int number) => FriendLine.OfPlayer(Words[number]) with
    {
        Ok = number < Words.Length - 1
            ? FriendLine.Answer("New/Talk_Quest_Button_Done", () => UI_NpcPopUp.Current!.ChangeNpcPopup(Line(number + 1)))
            : FriendLine.Answer("New/Talk_Quest_Button_Select", Choose),
    };

    static void Choose()
    {
        DB_PlayerGameData.Ins.npcDialogueCnt.Value++;
        FriendTalks.instance.End(UI_NpcPopUp.Current!);
        PopupManager.instance.Popup(GameScenePopupIndex.SrSelectPopup);
    }
}
