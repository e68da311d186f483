using Tarnwick.Game.App;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.View;
using Tarnwick.Game.UI;

namespace Tarnwick.Game;

/// <summary>The scene that players spend their months in: the fight, what floats on it, and the windows.</summary>
public sealed class MainScene : Node
{
    public MainScene()
    {
        Name = "main scene";
        Fills = true;
        Add(new BGMPlayer { titleClipPath = "" });
        Fight = Add(new GameScene());
        UI = new GameUI();
        var battle = Add(new BattleView(UI.Windows));
        battle.Earned += static (icon, amount) => EarningItemsLayoutGroup.instance.AddItem(icon, (double)amount);
        Hud = UI.Screen.Add(new MainHud(UI.Windows, PopupManager.instance.Turn));
        UI.Above.Add(new GoodsMoveEffect { Fills = true });
        Add(UI);
#if DEBUG
        UI.Above.Add(new GameMasterPanel());
#endif
    }

    public GameScene Fight { get; }
    public GameUI UI { get; }
    public MainHud Hud { get; }
}
