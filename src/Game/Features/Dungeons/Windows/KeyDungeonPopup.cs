using Tarnwick.Game.Features.Sweeps;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The page of one dungeon that costs keys: who waits there, what her runs have brought, and the way in.</summary>
sealed class KeyDungeonPopup(KeyDungeon dungeon) : PopupObjectParent(WindowKind.Dialog)
{
    readonly PipRow _keys = new(GoodsKind.Of(dungeon.Key).Icon, 44) { Name = "keys" };
    readonly DungeonScene _scene = new(dungeon) { Grow = 1 };
    readonly RunRecords _records = new(dungeon);
    readonly RunDeeds _deeds = new(dungeon.Key, dungeon.SweepWindow, dungeon.Fight);

    Refresher _refresher = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        _records.Enter();
        _refresher.Ask();
    }

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        _records.Leave();
    }

    protected override void OnFrame()
    {
        if (PopupManager.instance.popupGoStack is [.., var top] && top == Index) _records.Tell();
    }

    protected override Node Build()
    {
        var run = dungeon.Run;
        _refresher = this.Follows([run.Key, run.Best.Changes, run.Last.Changes, DB_PlayerGameData.Ins.equippedCharacter, DataChanged.OnLanguageChanged], Write);
        return new WindowFrame(dungeon.Name, new Column
        {
            Gap = 14,
            Content = [_scene, _records, _deeds],
        }, Leave, _keys);
    }

    void Write()
    {
        int keys = dungeon.Run.Key.Value;
        _keys.Show(keys, PeriodResets.KeysADay);
        _deeds.Show(keys, wasWon: dungeon.Run.Best.Amount > 0);
        _scene.Write();
        _records.Write();
    }
}
