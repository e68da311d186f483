namespace Tarnwick.Game.App;

/// <summary>The windows of the title screen.</summary>
public enum StartScenePopupIndex { AlertPanel, NicknamePopup, ExitPopup, Terms_of_Use, Language_Popup, Local_Popup }
