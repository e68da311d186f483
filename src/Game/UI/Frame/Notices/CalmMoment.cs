namespace Tarnwick.Game.UI;

/// <summary>
/// The moment for a window that the player hasn't asked for: she isn't talking, waiting, pressing anything or looking at
/// something that is to be seen to its end, and hasn't been for a while.
/// </summary>
/// <param name="mindsPresses">False for what can't come under her hand.</param>
public sealed class CalmMoment(bool mindsPresses = true)
{
    const float Seconds = 1;

    /// <summary>Who works through her windows presses something every second.</summary>
    const double SecondsAfterPress = 2;

    readonly Scene _scene = RunningGame.Current.Get<Scene>();
    float _calm;

    static bool IsCalm => UI_NpcPopUp.Current is null && UnlockEffectManager.instance.Waiting.Count == 0 && UI_PopUp.iPopUpCnt == 0
        && !UI_Controller.Ins.IsWaiting && !PopupManager.instance.IsHeld && !PopupManager.instance.MenuRests
        && PopupManager.instance.popupGoStack.TrueForAll(LetsOthersIn);

    /// <summary>To be asked in each frame while there is something to show.</summary>
    /// <param name="passed">Real seconds since it was asked last.</param>
    public bool HasCome(float passed)
    {
        _calm = IsCalm ? _calm + passed : 0;
        if (_calm < Seconds || mindsPresses && _scene.Clock.RealTime - _scene.Input.UsedAt < SecondsAfterPress) return false;
        _calm = 0;
        return true;
    }

    /// <summary>Dialogs, rewards and reveals are to be seen to their end. A newcomer is led through all that she opens but the forge, which stays.</summary>
    static bool LetsOthersIn(GameScenePopupIndex index) => QuestManager.instance.IsPastGuide
        ? PopupManager.instance.Find(index) is { CoversAll: false, Kind: WindowKind.Side or WindowKind.Full }
        : index == GameScenePopupIndex.RanodmEquipSlotPopup;
}
