namespace Tarnwick.Game.Features.Notices;

/// <summary>The news as they greet the player when she comes back; the menu shows them again.</summary>
public sealed class NoticePopup_Front : NoticePopup
{
    public static void Greet()
    {
        if (ZtGameSetting.Ins.noticeMsg_01 != "") PopupManager.instance.PopupByItself(GameScenePopupIndex.NoticeFrontPopup);
    }
}
