using Tarnwick.Art.Icons;
using Tarnwick.Art.Places;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.PowerSaving;

/// <summary>Covers the fight while nobody plays: how long already, and what it has brought. Dragging across it ends it.</summary>
public sealed class EnergySavingPanel() : PopupObjectParent(WindowKind.Overlay)
{
    static readonly Surface Dark = new(Style.PlumDeep.Shaded(.35f), Style.PlumDeep.Shaded(.75f), 0);

    readonly Label _stage = new(Style.HeadingLight, Align.Center) { Name = "stage", Plain = true };
    readonly Label savingTimer = new(Style.DisplayLight, Align.Center) { Name = "time", Plain = true };
    readonly KillPace _pace = new();
    readonly EarnedLine _eventGoods = new("", static () => EnergySaving.getEvtGoods);
    readonly EarnedLine _essence = new(PlacePictures.FlagOf(0), static () => EnergySaving.getEssenceGoods);
    float _seconds;
    int _shown;

    public override void PopupStart()
    {
        base.PopupStart();
        _eventGoods.Picture = GoodsKind.Of(GoodsType.RotationGoods).Icon;
        _essence.Picture = PlacePictures.FlagOf(DB_PlayerGameData.Ins.currentStageIndex.Value / StageManager.StagesOfWorld);
        _seconds = 0;
        ShowTime(0);
        EnergySaving.Begin();
    }

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        EnergySaving.End();
    }

    protected override void OnDestroyed() => EnergySaving.End();

    protected override void OnFrame()
    {
        if (!EnergySaving.isSaving) return;
        _stage.Text = StageNames.Of(DB_PlayerGameData.Ins.currentStageIndex.Value);
        _seconds += Scene.Clock.Delta;
        if ((int)_seconds != _shown) ShowTime((int)_seconds);
    }

    protected override Node Build() => new WakingDrag(Leave)
    {
        Content =
        [
            new Panel(Dark) { Fills = true },
            new Column
            {
                Pin = new(.5f, .45f),
                Width = 1100,
                Gap = Style.Edge,
                Items = Align.Center,
                Content =
                [
                    new IconView(Icon.PowerSaving, 150),
                    new Column { Gap = Style.Tight, Content = [Words.Term("New/PowerSaving_SaveTime", Style.HeadingLight, Align.Center), savingTimer, _stage] },
                    Earned(),
                    _pace,
                ],
            },
            Words.Term("Settings/DragToWake", Style.BodyLight, Align.Center).Pinned(.5f, 1, 0, -60),
        ],
    };

    Grid Earned() => new()
    {
        Columns = 3,
        Width = 760,
        CellHeight = 64,
        Gap = Style.Gap,
        Content =
        [
            new EarnedLine(GoodsKind.Of(GoodsType.Gold).Icon, static () => EnergySaving.getGold),
            new EarnedLine(GoodsKind.Of(GoodsType.EnchantStone).Icon, static () => EnergySaving.getEnchant),
            // a kill brings as many hero coins as enchant stones
            new EarnedLine(GoodsKind.Of(GoodsType.HeroCoin).Icon, static () => EnergySaving.getEnchant),
            new EarnedLine(GoodsKind.Of(GoodsType.Dice).Icon, static () => EnergySaving.getDice),
            _eventGoods,
            _essence,
        ],
    };

    void ShowTime(int seconds)
    {
        _shown = seconds;
        savingTimer.Text = $"{seconds / 3600:00} : {seconds % 3600 / 60:00} : {seconds % 60:00}";
    }
}
