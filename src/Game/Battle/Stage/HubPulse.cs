namespace Tarnwick.Game.Battle;

/// <summary>Gives the hub its frames while the main scene plays.</summary>
public sealed class HubPulse : Node
{
    GameManager _hub = null!;

    protected override void OnWake()
    {
        _hub = GameManager.instance;
        _hub.Wake(Scene.Input);
    }

    protected override void OnFrame() => _hub.Count(Scene.Clock.Delta);

    protected override void OnDestroyed() => _hub.End();
}
