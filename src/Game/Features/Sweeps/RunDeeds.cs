using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Sweeps;

/// <summary>What can be done at the foot of a dungeon's page: sweep what was won, or fight.</summary>
sealed class RunDeeds : Row
{
    const float DeedHeight = 66;

    readonly DeedButton _sweep, _fight;

    public RunDeeds(GoodsType key, GameScenePopupIndex sweepWindow, Action fight)
    {
        Gap = 14;
        _sweep = Add(new DeedButton("Dungeons/Sweep", Style.Violet, () => PopupManager.instance.Popup(sweepWindow), style: Style.HeadingLight)
        {
            Name = "sweep",
            Grow = 1,
            Height = DeedHeight,
        });
        _fight = Add(new DeedButton("Dungeons/Fight", Style.Honey, fight, style: Style.HeadingLight)
        {
            Name = "main",
            Grow = 1.5f,
            Height = DeedHeight,
            Goods = new(key, 1),
        });
    }

    public void Show(int keys, bool wasWon)
    {
        _fight.Interactable = keys > 0;
        _sweep.Interactable = keys > 0 && wasWon;
        _sweep.Second.Term = wasWon ? null : "Dungeons/AfterFirstRun";
        _sweep.Second.Active = !wasWon;
    }
}
