namespace Tarnwick.Game.Core;

/// <summary>A notice of the server's operators, with ways to the store and to the community.</summary>
public static class UI_PopUp_Server
{
    public static void MakePopUp(string title, string message) => RunningGame.Current.Get<MessageBoxes>().Show(new(
        title, message, false,
        new MessageButton(TD.OK),
        new MessageButton(TD.Text("Server/GoStore"), OpenURL.UpdateURL, Closes: false),
        new MessageButton(TD.GO_CAFE, static () => OpenURL.Open(ZtGameSetting.Ins.s_menu_lock_cafe), Closes: false)));
}
