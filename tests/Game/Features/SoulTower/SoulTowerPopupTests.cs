using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.SoulTower;

public sealed class SoulTowerPopupTests : IDisposable
{
    const GameScenePopupIndex Page = GameScenePopupIndex.SoulTower_Popup, Sweeps = GameScenePopupIndex.SoulTower_AutoBattle_Popup;

    readonly HeadlessGame _game = new();

    public SoulTowerPopupTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set("questGuideNumber=253 stageClearIndex=350 petGrade=0 petEquip=0 goldDmg=40000 soulTowerFloor=1");
        _game.Game.Load(new MainScene());
        _game.Run(.2);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;
    static EnemySpawnManager Fight => EnemySpawnManager.instance!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_floor_is_won_and_swept_through_the_windows()
    {
        _game.Open(GameScenePopupIndex.Dungeon_Popup);
        _game.Press($"{Page}", GameScenePopupIndex.Dungeon_Popup);
        _game.Press("main", Page);
        Assert.Equal((DungeonType.SOUL_TOWER, 0), (Fight.dungeonType, Windows.PopupActiveCount()));
        for (int second = 0; Fight.dungeonType == DungeonType.SOUL_TOWER && second < 60; second++) _game.Run(1);
        _game.Run(4);
        Assert.Equal((2, 2), (Player.soulTowerFloor.Value, Player.soulTowerKey.Value));
        Assert.True(Windows.IsOpen(Page) && Windows.IsOpen(GameScenePopupIndex.ItemEarnPopup));

        Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
        _game.Run(1);
        _game.Press("sweep", Page);
        Assert.False(Windows.Find(Sweeps).Find<Button>("sweep 3").Interactable);
        _game.Press("sweep 1", Sweeps);
        Assert.Equal((2, 1), (Player.soulTowerFloor.Value, Player.soulTowerKey.Value));
        Assert.Equal(22, Player.warriorStone.Value + Player.commanderStone.Value + Player.wizardStone.Value);
    }

    [Fact]
    public void Who_loses_a_floor_stands_before_it_again()
    {
        RunStart.Enter(DungeonType.SOUL_TOWER, 1);
        _game.Run(.1);
        BossTimeManager.instance!.time = .01f;
        _game.Run(4);
        Assert.Equal((true, 1, 3), (Windows.IsOpen(Page), Player.soulTowerFloor.Value, Player.soulTowerKey.Value));
    }

    [Fact]
    public void New_keys_come_while_the_page_is_open()
    {
        Player.soulTowerKey.Value = 0;
        var fight = _game.Open(Page).Find<Button>("main");
        Assert.False(fight.Interactable);
        PeriodResets.UpdateDailyQuest(Player, 3);
        _game.Run(.1);
        Assert.True(fight.Interactable);
    }

    [Fact]
    public void Page_and_sweeps_fit_in_both_languages()
    {
        PlayerValues.Set("soulTowerFloor=98765 soulTowerKey=12");
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            foreach (var window in new[] { Page, Sweeps })
            {
                Windows.HidePopupAll();
                Windows.Popup(window);
                _game.Run(1.2);
                Screens.Check(_game, Windows.Find(window), $"{window}-{language}", 1920, 1080);
            }
        }
    }
}
