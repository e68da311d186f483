using Tarnwick.Game.App;
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Exploration;

public sealed class ExplorationWindowTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, 0)]
    [InlineData(37, 0)]
    [InlineData(184, 1)]
    [InlineData(254, 2)]
    [InlineData(399, 3)]
    [InlineData(500, 4)]
    public void The_way_to_a_stage_fits_in_both_languages(int won, int map)
    {
        Open($"questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData={won} exploreMapIndex={map} exploreKey={won % 4}");
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            foreach (var window in new[] { GameScenePopupIndex.ExplorePopup, GameScenePopupIndex.ExploreDetailPopup, GameScenePopupIndex.ExploreEnterPopup })
            {
                _game.Open(window);
                Screens.Check(_game, Windows.Find(window), $"{window}-{won}-{language}", 1920, 1080);
            }
            Windows.HidePopupAll();
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(254, false)]
    [InlineData(309, true)]
    [InlineData(499, false)]
    public void A_box_fits_in_both_languages(int stage, bool isAuto)
    {
        Open($"questGuideNumber=253 petGrade=5 petEquip=0 exploreStageClearData={stage} exploreMapIndex={stage / 100}");
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            ExploreReward.instance.Show(ExplorationBox.Fill(stage, isAuto, 2000));
            double passed = 0;
            for (; !Box.Find<Button>("main").IsLive && passed < 20; passed += .5) _game.Run(.5);
            Assert.True(passed < 20);
            Screens.Check(_game, Box, $"Box-{stage}-{language}", 1920, 1080);
            Windows.HidePopupAll();
        }
    }

    [Fact]
    public void A_newcomer_clicks_the_first_place_wins_and_sees_five_weapons()
    {
        Open("questGuideNumber=20 goldDmg=40");
        Press("menu5");
        Press("ExplorePopup", GameScenePopupIndex.Dungeon_Popup);
        _game.KeepPicture("newcomer-map");
        Press("main", GameScenePopupIndex.ExplorePopup);
        Assert.Equal((DungeonType.EXPLORE, 0), (EnemySpawnManager.instance!.dungeonType, Windows.PopupActiveCount()));
        _game.Run(3);
        _game.KeepPicture("newcomer-fight");
        Assert.Contains(_game.Scene.Root.Everything().OfType<Label>(), static label => label is { IsLive: true, Text: "Daisy Farm" });

        for (int passed = 0; !Windows.IsOpen(GameScenePopupIndex.ExploreReward) && passed < 30; passed++) _game.Run(1);
        Assert.Equal((1, 2, 2000, 5), (Explorer.Won, Explorer.Key.Value, DB_PlayerGameData.Ins.diamond.Value, DB_PlayerGameData.Ins.weaponCount.Sum(static weapon => weapon.Value)));
        _game.Press(Key.Escape);
        _game.Press(Key.D1);
        _game.Run(.6);
        _game.KeepPicture("newcomer-cards");
        Assert.True(Windows.IsOpen(GameScenePopupIndex.ExploreReward)); // it has to be watched
        _game.Run(5);
        _game.KeepPicture("newcomer-after");
        Assert.Equal((DungeonType.NORMAL, 0), (EnemySpawnManager.instance.dungeonType, Windows.PopupActiveCount()));
        Assert.True(QuestManager.instance.IsDone);
    }

    [Fact]
    public void Who_loses_keeps_her_key_and_finds_herself_before_the_stage_again()
    {
        Open("questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData=312 exploreMapIndex=3");
        Explorer.Fight();
        _game.Run(30);
        Assert.Equal((312, 3, DungeonType.NORMAL), (Explorer.Won, Explorer.Key.Value, EnemySpawnManager.instance!.dungeonType));
        Assert.Equal("ExplorePopup ExploreDetailPopup ExploreEnterPopup", string.Join(' ', Windows.popupGoStack));
    }

    [Fact]
    public void The_choice_goes_with_the_last_key()
    {
        Open("questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData=312 exploreMapIndex=3 exploreKey=2");
        foreach (bool stays in new[] { true, false })
        {
            _game.Open(GameScenePopupIndex.ExploreEnterPopup);
            Press("sweep", GameScenePopupIndex.ExploreEnterPopup);
            Assert.Equal(stays, Windows.IsOpen(GameScenePopupIndex.ExploreEnterPopup));
            Windows.HidePopup(GameScenePopupIndex.ExploreReward);
        }
    }

    [Fact]
    public void A_box_that_something_else_closes_ends_the_run_all_the_same()
    {
        Open("questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData=312 exploreMapIndex=3");
        Explorer.Fight();
        _game.Run(1);
        EnemySpawnManager.instance!.CompleteStage();
        _game.Run(.5);
        Assert.Equal((DungeonType.EXPLORE, true), (EnemySpawnManager.instance.dungeonType, Windows.IsOpen(GameScenePopupIndex.ExploreReward)));
        Windows.HidePopupAll();
        _game.Run(3);
        Assert.Equal((DungeonType.NORMAL, 0, false), (EnemySpawnManager.instance.dungeonType, Windows.PopupActiveCount(), Windows.IsHeld));
        Assert.NotEmpty(EnemySpawnManager.instance.currentWave);
    }

    [Fact]
    public void She_walks_on_when_a_place_is_done()
    {
        Open("questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData=229 exploreMapIndex=2");
        Windows.Popup(GameScenePopupIndex.ExplorePopup);
        _game.Run(1);
        Windows.HidePopupAll();
        DB_PlayerGameData.Ins.exploreStageClearData.Value = 230;
        _game.Run(1);
        Windows.Popup(GameScenePopupIndex.ExplorePopup);
        for (int i = 0; i < 8; i++)
        {
            _game.Run(.3);
            _game.KeepPicture($"walk-{i}");
        }
        Press("main", GameScenePopupIndex.ExplorePopup);
        Assert.True(Windows.IsOpen(GameScenePopupIndex.ExploreDetailPopup));
    }

    void Press(string button, GameScenePopupIndex? window = null)
    {
        _game.Click(window is { } index ? Windows.Find(index).Find<Button>(button) : _game.Find<Button>(button));
        _game.Run(.4);
    }

    static PopupObjectParent Box => Windows.Find(GameScenePopupIndex.ExploreReward);

    void Open(string player)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set(player);
        _game.Game.Load(new MainScene());
        _game.Run(.2);
    }
}
