using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Roulette;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The wheel, and how long it still rests.</summary>
sealed class RouletteMark() : RoundMark(Icon.Wheel, "Hud/Roulette", "Roulette", static () => PopupManager.instance.Popup(GameScenePopupIndex.RoulettePopup))
{
    int _left = -1;

    protected override void OnShown()
    {
        _left = -1;
        base.OnShown();
    }

    protected override void OnFrame()
    {
        int left = Wheel.IsOver ? 0 : Wheel.SecondsLeft;
        if (left == _left) return;
        _left = left;
        Below = left > 0 ? CountdownLabel.Write(left) : null;
    }
}
