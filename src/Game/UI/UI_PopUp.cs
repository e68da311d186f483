namespace Tarnwick.Game.UI;

/// <summary>The message boxes. Until their window is built, a message goes to the game's log.</summary>
public static partial class UI_PopUp
{
    public static void MakePopUp_ERROR(string title, string message) =>
        RunningGame.Current.Find<GameLog>()?.Write($"{title}: {message}");
}
