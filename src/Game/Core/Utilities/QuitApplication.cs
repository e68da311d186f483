namespace Tarnwick.Game.Core;

/// <summary>Anything in the game may ask for its end; the window answers.</summary>
public sealed class QuitApplication
{
    /// <summary>Raised when the game wants to end.</summary>
    public event Action? Asked;

    public static void Quit() => RunningGame.Current.Get<QuitApplication>().Asked?.Invoke();
}
