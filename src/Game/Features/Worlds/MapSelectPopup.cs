/*
 * Lets the player pick a region, a world and a stage, and sends her there. The picked world and
 * stage live only in this window until Travel hands a stage to WorldMap.GoTo. A pick runs
 * downward: a new region picks its first world, and a new world its first stage. World and stage
 * numbers count from 0 across the whole map, so places inside a region or world are worked out
 * from them. Progress in the fight redraws the stages while the window stands.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Worlds;

/// <summary>The map of all worlds and their stages, and the way to any of them that has been reached.</summary>
public sealed class MapSelectPopup() : PopupObjectParent(WindowKind.Side)
{
    /// <summary>
    /// These are filled by Build, so nothing may touch them before it has run.
    /// </summary>
    RecycledList<int, WorldRow> _worlds = null!;
    RecycledList<int, StageRow> _stages = null!;
    Tabs _regions = null!;
    Button _go = null!;
    /// <summary>
    /// The list rows read these whenever they are drawn, so each change has to be followed by
    /// ShowAnew or by new items.
    /// </summary>
    int _world, _stage;

    public override void PopupStart()
    {
        base.PopupStart();
        QuestManager.instance.Count(EQuestType.OpenStageSelect);
        _stage = DB_PlayerGameData.Ins.currentStageIndex.Value;
        _world = StageManager.instance.GetWorldIndex(_stage);
        // Whole division gives the region and the remainder the place in it: with 13 worlds to a
        // region, world 15 is in region 1 at place 2.
        _regions.Chosen = _world / WorldMap.WorldsInRegion;
        ShowRegion(_regions.Chosen);
        // The lists have just got their items, so the layout is settled before they are asked to
        // scroll to one.
        Scene.Settle();
        _worlds.ScrollToItem(_world % WorldMap.WorldsInRegion);
        _stages.ScrollToItem(_stage - WorldMap.FirstStageOf(_world));
    }

    protected override Node Build()
    {
        _regions = new Tabs(Looks.Tabs, Enumerable.Range(1, WorldMap.Regions).Select(static region => $"{region}"));
        _regions.Changed += ChangeRegion;
        _worlds = new(() => new WorldRow(row => ChooseWorld(row.World)), (row, world) => row.Show(world, world == _world)) { Grow = 1.9f, RowHeight = WorldRow.RowHeight };
        _stages = new(() => new StageRow(row => ChooseStage(row.Stage)), ShowStage) { Grow = 1, RowHeight = StageRow.RowHeight, Gap = 6 };
        this.Follows([DB_PlayerGameData.Ins.stageClearIndex], ShowProgress);
        _go = Buttons.Make("Map/Go", Style.Honey, () => Travel(_stage), style: Style.HeadingLight, grow: 1).Named("go");
        return new WindowFrame("Map/Title", new Column
        {
            Gap = Style.Gap,
            Content =
            [
                _regions,
                new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = [_worlds, _stages] },
                new Row { Gap = Style.Gap, Content = [Buttons.Make("Map/Furthest", Style.Violet, static () => Travel(WorldMap.FurthestStage), grow: 1).Named("furthest"), _go] },
            ],
        }, Leave);
    }

    void ChangeRegion(int region)
    {
        if (!WorldMap.IsRegionOpen(region))
        {
            UI_Controller.Ins.ShowToast(Scene.Terms.Format("Map/RegionOpens", region * WorldMap.StagesInRegion));
            // Puts the tab back on the region of the chosen world, because the press has already
            // moved it.
            _regions.Chosen = _world / WorldMap.WorldsInRegion;
            return;
        }
        // Without this, a press on the present region would throw away the chosen world and stage.
        if (region == _world / WorldMap.WorldsInRegion) return;
        // Goes before ShowRegion, which draws the worlds and stages by the chosen world.
        ChooseWorld(region * WorldMap.WorldsInRegion);
        ShowRegion(region);
        _worlds.ScrollToItem(0);
    }

    void ShowRegion(int region)
    {
        _worlds.Items = [.. Enumerable.Range(region * WorldMap.WorldsInRegion, WorldMap.WorldsInRegion)];
        ShowStages();
    }

    void ShowStages()
    {
        // Stages are listed by their number on the whole map: a world that starts at 100 and has
        // 20 stages lists 100 to 119.
        int first = WorldMap.FirstStageOf(_world);
        _stages.Items = [.. Enumerable.Range(first, StageManager.instance.worldDataList[_world].stageCount)];
        _go.Interactable = WorldMap.IsStageOpen(_stage);
    }

    /// <summary>The fight beside the map goes on and opens stages.</summary>
    void ShowProgress()
    {
        _stages.ShowAnew();
        _go.Interactable = WorldMap.IsStageOpen(_stage);
    }

    /// <summary>
    /// Stage 105 in a world that starts at 100 is given the place 6.
    /// </summary>
    void ShowStage(StageRow row, int stage) => row.Show(stage, stage - WorldMap.FirstStageOf(_world) + 1, stage == _stage);

    void ChooseWorld(int world)
    {
        _world = world;
        // Closed worlds may be looked at too. Their first stage is then chosen, but ShowStages
        // switches the go button off.
        _stage = WorldMap.FirstStageOf(world);
        _worlds.ShowAnew();
        ShowStages();
        _stages.ScrollToItem(0);
    }

    void ChooseStage(int stage)
    {
        // Closed stages leave the earlier choice alone, which is why the button can be switched on
        // below without asking again.
        if (!WorldMap.IsStageOpen(stage)) return;
        _stage = stage;
        _stages.ShowAnew();
        _go.Interactable = true;
    }

    static void Travel(int stage)
    {
        if (!WorldMap.CanTravel) UI_Controller.Ins.ShowToastForScene("Map/Rests");
        // The window stays open when the map rests or GoTo refuses the stage, and closes only
        // after the fight has moved.
        if (!WorldMap.CanTravel || !WorldMap.GoTo(stage)) return;
        PopupManager.instance.HidePopup(GameScenePopupIndex.MapSelectPopup);
    }
}
