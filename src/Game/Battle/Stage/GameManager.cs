namespace Tarnwick.Game.Battle.Stage;

/// <summary>The hub of the main scene; there is none outside it. So far it only knows which mini game runs.</summary>
public sealed partial class GameManager
{
    public static GameManager? instance => RunningGame.Current.Find<GameManager>();

    /// <summary>Which of the four mini games runs this half period, 0 to 3.</summary>
    public int miniTwoWeek { get; set; }
}
