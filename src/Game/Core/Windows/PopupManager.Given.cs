namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class PopupManager
{
    public void PopupWithPause(GameScenePopupIndex index, object? arguments = null, bool autoDirection = true, Action? confirm = null, Action? decline = null)
    {
        PauseEvent?.Invoke();
        if (!_pausing.Contains(index)) _pausing.Add(index);
        Open(index, arguments, autoDirection, confirm, decline);
    }

    public void ExitHidePopup() => HidePopup(GameScenePopupIndex.ExitPopup);

    public void AddAutoCancel(Action targetAction) => _cancels = targetAction;

    public void RemoveAutoCancel() => _cancels = null;
}
