using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>Another stage, or the last box once more without a fight.</summary>
public sealed class ExploreEnterPopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly PipRow _keys = new(GoodsKind.Of(GoodsType.ExploreKey).Icon) { Name = "keys" };
    readonly BoxOffer _fight = new("Dungeons/Fight", Style.Honey, ExplorationRun.Diamonds, Explorer.Fight, "main");
    BoxOffer _sweep = null!;

    protected override Node Build()
    {
        _sweep = new("Dungeons/Sweep", Style.Violet, ExplorationSweep.Diamonds, Sweep, "sweep");
        this.Follows([DB_PlayerGameData.Ins.exploreStageClearData, Explorer.Key], Write);
        return new WindowFrame("Unlock/Exploration", new Row { Gap = 14, Items = Align.Stretch, Content = [_sweep, _fight] }, Leave, _keys);
    }

    void Sweep()
    {
        if (ExplorationSweep.Settle() is not { } box) return;
        if (ExplorationSweep.FreeKeys == 0) Leave();
        ExploreReward.instance.Show(box);
    }

    void Write()
    {
        int won = Explorer.Won;
        _keys.Show(Explorer.Key.Value, PeriodResets.KeysADay);
        _sweep.Show(Math.Max(0, won - 1), ExplorationSweep.FreeKeys > 0, ExplorationSweep.IsOpen ? null : "Explore/AfterFirstPlace");
        _fight.Show(Math.Min(won, Explorer.Stages - 1), Explorer.Key.Value > 0, Explorer.IsDone ? "Explore/AllWon" : null);
    }
}
