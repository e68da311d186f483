using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Worlds;

public sealed class MapTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void She_goes_to_any_stage_that_she_has_reached()
    {
        Player.stageClearIndex.Value = 1450;
        Player.currentStageIndex.Value = 1447;
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        _game.Open(GameScenePopupIndex.MapSelectPopup);
        _game.KeepPicture("map");
        var map = PopupManager.instance.Find(GameScenePopupIndex.MapSelectPopup);
        _game.Click(map.Everything().OfType<StageRow>().First(static row => row.IsLive && row.Stage == 1450));
        _game.Click(map.Find<Button>("go"));
        Assert.Equal(1450, Player.currentStageIndex.Value);
        Assert.False(PopupManager.instance.IsOpen(GameScenePopupIndex.MapSelectPopup));
        Assert.False(WorldMap.GoTo(1451));
    }

    [Fact]
    public void Stages_open_while_the_map_is_open_and_it_says_why_it_rests_in_a_challenge()
    {
        Player.stageClearIndex.Value = Player.currentStageIndex.Value = 2;
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        var map = _game.Open(GameScenePopupIndex.MapSelectPopup);
        var row = map.Everything().OfType<StageRow>().First(static row => row.IsLive && row.Stage == 3);
        Assert.True(row.Find<IconView>().Active);
        Player.stageClearIndex.Value = 3;
        _game.Step();
        Assert.False(row.Find<IconView>().Active);

        EnemySpawnManager.instance!.dungeonType = DungeonType.MINE;
        PopupManager.instance.HidePopupAll();
        _game.Press(Key.M);
        Assert.Equal((_game.Scene.Terms["Map/Rests"], 0), (UI_Controller.Ins.LastToast, PopupManager.instance.PopupActiveCount()));
    }

    [Fact]
    public void Another_region_shows_from_its_first_world_on()
    {
        Player.stageClearIndex.Value = 1450;
        Player.currentStageIndex.Value = 1250;
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        var map = _game.Open(GameScenePopupIndex.MapSelectPopup);
        var worlds = map.Find<RecycledList<int, WorldRow>>();
        Assert.True(worlds.Position > 0);
        _game.Click(map.Find<Tabs>()[1]);
        Assert.Equal((0, 13), (worlds.Position, worlds.RowOf(0)!.World));
    }

    [Theory]
    [InlineData(1299, 0)]
    [InlineData(1300, 1)]
    [InlineData(7800, 6)]
    public void Regions_open_every_thirteen_worlds(int cleared, int last)
    {
        Player.stageClearIndex.Value = cleared;
        Assert.Equal(last, Enumerable.Range(0, WorldMap.Regions).Last(WorldMap.IsRegionOpen));
    }
}
