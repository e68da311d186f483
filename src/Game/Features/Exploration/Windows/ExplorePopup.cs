using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>The five maps of the exploration, each at its own hour.</summary>
public sealed class ExplorePopup() : PopupObjectParent(WindowKind.Full)
{
    const float TabsWidth = 880;

    static readonly string[] Hours = ["Day", "Dawn", "Dusk", "Moonlight", "Rain"];

    readonly PipRow _keys = new(GoodsKind.Of(GoodsType.ExploreKey).Icon) { Name = "keys" };
    readonly IconView[] _finished = [.. Hours.Select(static _ => new IconView(Icon.Check, 24))];
    TabPages _maps = null!;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>She finds herself on the last map that has opened.</summary>
    public override void PopupStart()
    {
        base.PopupStart();
        _maps.Show(Player.exploreMapIndex.Value);
    }

    protected override Node Build()
    {
        _maps = new TabPages([.. Hours.Select(static (hour, map) => new TabPage($"Explore/{hour}", () => new MapView(map, Enter), () => ClosedBy(map)))], inTitle: true);
        _maps.Tabs.Width = TabsWidth;
        for (int map = 0; map < Hours.Length; map++) _maps.Tabs.PinToWords(map, _finished[map].Pinned(0, .5f, -30, 0));
        this.Follows([Explorer.Key, Player.exploreStageClearData, Player.exploreMapIndex], Write);
        return new WindowFrame("Unlock/Exploration", _maps, Leave, new Row { Gap = 18, Content = [_maps.Tabs, _keys] });
    }

    static string? ClosedBy(int map) => map <= Player.exploreMapIndex.Value ? null : TD.Text("Explore/MapOpens");

    /// <summary>The very first stage begins without any further window.</summary>
    static void Enter()
    {
        if (Explorer.Won == 0) Explorer.Fight();
        else PopupManager.instance.Popup(GameScenePopupIndex.ExploreDetailPopup);
    }

    void Write()
    {
        _keys.Show(Explorer.Key.Value, PeriodResets.KeysADay);
        for (int map = 0; map < _finished.Length; map++)
            _finished[map].Active = Explorer.Won >= (map + 1) * Explorer.PlacesOfMap * Explorer.StagesOfPlace;
        _maps.Review();
    }
}
