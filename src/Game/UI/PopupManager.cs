namespace Tarnwick.Game.UI;

/// <summary>The windows of the game scene, by number.</summary>
public enum GameScenePopupIndex
{
    OfflineRewardPopup = 18,
    NoticePopup = 55,
    NoticeFrontPopup = 104,
}

/// <summary>Opens and closes the windows of the game scene. Until they are built it remembers which were asked for.</summary>
public sealed partial class PopupManager
{
    public static PopupManager instance => RunningGame.Current.Get<PopupManager>();

    /// <summary>The open windows, the topmost last.</summary>
    public List<GameScenePopupIndex> popupGoStack { get; } = [];

    public void Popup(GameScenePopupIndex index)
    {
        popupGoStack.Remove(index);
        popupGoStack.Add(index);
    }

    public void HidePopup(GameScenePopupIndex index) => popupGoStack.Remove(index);
}
