using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>The place where she stands: its land, who lives there, its ten stages, and the way into the next one.</summary>
public sealed class ExploreDetailPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const int LastText = 29;
    const float Road = .84f;

    readonly PipRow _keys = new(GoodsKind.Of(GoodsType.ExploreKey).Icon) { Name = "keys" };
    readonly StageView _land = new(0, Road, zoom: .62f, rim: Style.White) { Grow = 1 };
    readonly StageTile[] _stages = [.. Enumerable.Range(0, Explorer.StagesOfPlace).Select(static stage => new StageTile(stage))];
    readonly Label _about = new(Style.BodyText, Align.Center) { Wraps = true, Height = 60, Name = "about" };
    LivingFigure _leader = null!;
    LivingFigure[] _dwellers = [];
    DeedButton _fight = null!;
    Label _title = null!;

    protected override Node Build()
    {
        _leader = _land.Stand("", .26f, .52f);
        _dwellers = [_land.Stand("", .84f, .56f), _land.Stand("", .68f, .62f, nearer: 10)];
        _fight = new DeedButton("Dungeons/Fight", Style.Honey, Enter, style: Style.HeadingLight) { Name = "main", Width = 360, Height = 66 };
        var frame = new WindowFrame("Unlock/Exploration", new Column
        {
            Gap = 12,
            Content = [_land, _about, new Row { Height = 112, Gap = 6, Items = Align.Stretch, Content = _stages }, new Row { Along = Align.Center, Content = [_fight] }],
        }, Leave, _keys);
        _title = frame.Find<Label>("title");
        this.Follows([DB_PlayerGameData.Ins.exploreStageClearData, Explorer.Key, DB_PlayerGameData.Ins.equippedCharacter, DataChanged.OnLanguageChanged], Write);
        return frame;
    }

    /// <summary>Once a place is done there is a choice, and only that costs a key.</summary>
    static void Enter()
    {
        if (ExplorationSweep.IsOpen) PopupManager.instance.Popup(GameScenePopupIndex.ExploreEnterPopup);
        else Explorer.Fight();
    }

    void Write()
    {
        int place = Explorer.Place, world = Explorer.WorldOf(place);
        _title.Term = $"New/ExploreStageName_{place}";
        _about.Term = $"New/ExploreStageInfo_{Math.Min(place, LastText)}";
        _land.Land.Index = world;
        _leader.Who = $"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle";
        for (int i = 0; i < _dwellers.Length; i++) _dwellers[i].Who = $"Sprites/Enemy/{StageManager.instance.worldDataList[world].enemyType}/{i}";
        foreach (var stage in _stages) stage.Show(place);
        _keys.Show(Explorer.Key.Value, PeriodResets.KeysADay);
        _fight.Deed.Term = Explorer.IsDone ? "Dungeons/Sweep" : "Dungeons/Fight";
        _fight.Goods = ExplorationSweep.IsOpen ? null : new(GoodsType.ExploreKey, 1);
        _fight.Interactable = Explorer.Key.Value > 0;
    }
}
