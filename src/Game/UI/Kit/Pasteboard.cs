namespace Tarnwick.Game.UI;

/// <summary>Lets the player paste elsewhere what she has clicked here.</summary>
public static class Pasteboard
{
    public static void Copy(string text)
    {
        RunningGame.Current.Get<Scene>().Input.WriteClipboard(text);
        UI_Controller.Ins.ShowToast(TD.Text("Kit/Copied"));
    }
}
