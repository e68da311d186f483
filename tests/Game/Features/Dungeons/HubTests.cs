using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

public sealed class HubTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public HubTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set("questGuideNumber=120 stageClearIndex=250 petGrade=0 petEquip=0 mineKey=1 soulTowerFloor=3 soulTowerKey=5 treasureIslandHighestGold=49757000000000");
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        _game.Open(GameScenePopupIndex.Dungeon_Popup);
    }

    static PopupObjectParent Hub => PopupManager.instance.Find(GameScenePopupIndex.Dungeon_Popup);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, "SoulTower_Popup", true)]
    [InlineData(1, "MinePopup", true)]
    [InlineData(1, "LandOfTrialsPopup", false)]
    [InlineData(1, "DiceDungeonPopup", false)]
    public void An_open_place_leads_to_its_window(int tab, string place, bool isOpen)
    {
        Hub.Find<TabPages>().Show(tab);
        _game.Run(.2);
        _game.Click(Hub.Find<PlaceCard>(place));
        Assert.Equal(isOpen, PopupManager.instance.IsOpen(Enum.Parse<GameScenePopupIndex>(place)));
    }

    [Fact]
    public void All_places_fit_in_both_languages()
    {
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            for (int tab = 0; tab < 2; tab++)
            {
                Hub.Find<TabPages>().Show(tab);
                _game.Run(.4);
                Screens.Check(_game, Hub, $"hub-{language}-{tab}", 1920, 1080);
            }
        }
    }

    [Fact]
    public void Nobody_goes_to_another_dungeon_from_a_run()
    {
        var door = GameManager.instance.MenuPlace("Dungeons");
        Assert.True(door.Shown);
        RunStart.Enter(DungeonType.MINE);
        Assert.False(door.Shown);
        Assert.False(PopupManager.instance.IsOpen(GameScenePopupIndex.Dungeon_Popup));
        _game.Run(1);
        ExitButton.ExitStage();
        Assert.True(door.Shown);
    }
}
