using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.UI;

namespace Tarnwick.Game;

/// <summary>The scene that players spend their months in: the fight, what floats on it, and the windows.</summary>
public sealed class MainScene : Node
{
    public MainScene()
    {
        Name = "main scene";
        Fills = true;
        Fight = Add(new GameScene());
        Windows = new WindowLayer(PopupManager.instance);
        Add(new MainHud(Windows, static window => PopupManager.instance.Turn(window), static () => { }));
        Add(Windows);
    }

    public GameScene Fight { get; }
    public WindowLayer Windows { get; }
}
