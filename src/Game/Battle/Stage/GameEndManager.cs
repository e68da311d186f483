namespace Tarnwick.Game.Battle.Stage;

/// <summary>Ends a fight, won or lost, and starts the next stage a moment later; there is none outside the main scene.</summary>
public sealed partial class GameEndManager : Node
{
    public static GameEndManager? instance => RunningGame.Current.Find<GameEndManager>();

    public void StartGame() { }
    public void ClearGame() { }
    public void FailGame() { }
    public void ReInitStage() { }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
