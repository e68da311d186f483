using Tarnwick.Game.App;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.View;
using Tarnwick.Game.UI;

namespace Tarnwick.Game;

/// <summary>The scene that players spend their months in: the fight, what floats on it, and the windows.</summary>
public sealed class MainScene : Node
{
    readonly GameKeys _keys;

    public MainScene()
    {
        Name = "main scene";
        Fills = true;
        Fight = Add(new GameScene());
        Windows = new WindowLayer(PopupManager.instance);
        Add(new BattleView(Windows));
        Hud = Add(new MainHud(Windows, OpenPlace, static () => Tell(TD.FUNCTION_DEVELOPING)));
        Add(Windows);
        Add(new ToastLayer());
        Boxes = Add(new MessageBoxLayer());
        Add(new TipLayer());
        _keys = new(Hud, Boxes);
    }

    public GameScene Fight { get; }
    public MainHud Hud { get; }
    public WindowLayer Windows { get; }
    public MessageBoxLayer Boxes { get; }

    protected override void OnWake() => Scene.Input.KeyPressed += _keys.Take;

    protected override void OnDestroyed() => RunningGame.Current.Get<Scene>().Input.KeyPressed -= _keys.Take;

    /// <summary>A place of the menu that isn't built yet says so.</summary>
    static void OpenPlace(GameScenePopupIndex window)
    {
        if (PopupManager.instance.Find(window) is null) Tell(TD.FUNCTION_DEVELOPING);
        else PopupManager.instance.Turn(window);
    }

    static void Tell(string text) => UI_Controller.Ins.ShowToast(text);
}
