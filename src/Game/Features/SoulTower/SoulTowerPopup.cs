using Tarnwick.Game.Features.Sweeps;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>The soul tower's page: who guards it, its floors with what they pay, and the way in.</summary>
public sealed class SoulTowerPopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly PipRow _keys = new(GoodsKind.Of(GoodsType.SoulKey).Icon, 44) { Name = "keys" };
    readonly TowerScene _scene = new() { Grow = 1.3f };
    readonly FloorLadder _floors = new() { Grow = 1 };
    readonly RunDeeds _deeds = new(GoodsType.SoulKey, GameScenePopupIndex.SoulTower_AutoBattle_Popup, TowerRuns.Fight);
    Refresher _refresher = null!;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public override void PopupStart()
    {
        base.PopupStart();
        _floors.Enter();
        _refresher.Ask();
    }

    protected override void OnFrame()
    {
        if (PopupManager.instance.popupGoStack is [.., var top] && top == Index) _floors.Tell();
    }

    protected override Node Build()
    {
        _refresher = this.Follows([Player.soulTowerKey, Player.soulTowerFloor, Player.equippedCharacter, DataChanged.OnLanguageChanged], Write);
        return new WindowFrame("Unlock/SoulTower", new Column
        {
            Gap = 14,
            Content = [new Row { Grow = 1, Gap = 14, Items = Align.Stretch, Content = [_scene, _floors] }, _deeds],
        }, Leave, _keys);
    }

    void Write()
    {
        _keys.Show(Player.soulTowerKey.Value, PeriodResets.KeysADay);
        _deeds.Show(Player.soulTowerKey.Value, wasWon: Player.soulTowerFloor.Value > 0);
        _scene.Write();
        _floors.Write();
    }
}
