using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

public sealed class KeyDungeonTests : IDisposable
{
    const double LongestRun = 200;

    readonly HeadlessGame _game = new();

    public KeyDungeonTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set("questGuideNumber=253 stageClearIndex=350 petGrade=0 petEquip=0 goldDmg=40000");
        _game.Game.Load(new MainScene());
        _game.Run(.2);
    }

    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(GameScenePopupIndex.TreasureIsland_Popup, 0)]
    [InlineData(GameScenePopupIndex.MinePopup, 1)]
    [InlineData(GameScenePopupIndex.LandOfTrialsPopup, 2)]
    [InlineData(GameScenePopupIndex.DiceDungeonPopup, 3)]
    public void A_run_pays_and_can_then_be_swept(GameScenePopupIndex page, int which)
    {
        var dungeon = KeyDungeon.All[which];
        _game.Open(GameScenePopupIndex.Dungeon_Popup);
        Windows.Find(GameScenePopupIndex.Dungeon_Popup)!.Find<TabPages>().Show("Dungeons/Goods");
        _game.Run(.1);
        _game.Press($"{page}", GameScenePopupIndex.Dungeon_Popup);
        Assert.False(Windows.Find(page)!.Find<Button>("sweep").Interactable);
        _game.Press("main", page);
        Assert.Equal((dungeon.Mode, 0), (EnemySpawnManager.instance!.dungeonType, Windows.PopupActiveCount()));

        for (double passed = 0; dungeon.Run.Visits.Value == 0 && passed < LongestRun; passed += 1) _game.Run(1);
        _game.Run(4);
        Assert.Equal((2, DungeonType.NORMAL), (dungeon.Run.Key.Value, EnemySpawnManager.instance.dungeonType));
        Assert.True(dungeon.Run.Best.Amount > 0);
        Assert.Equal(dungeon.Run.Best.Amount, dungeon.Run.Last.Amount);
        _game.KeepPicture($"{page}-back");

        _game.Close(GameScenePopupIndex.ItemEarnPopup);
        _game.Press("sweep", page);
        Assert.False(Windows.Find(dungeon.SweepWindow)!.Find<Button>("sweep 3").Interactable);
        decimal before = GoodsKind.Of(dungeon.Run.Goods).Amount;
        _game.Press("sweep 1", dungeon.SweepWindow);
        Assert.Equal(1, dungeon.Run.Key.Value);
        Assert.True(GoodsKind.Of(dungeon.Run.Goods).Amount >= before + dungeon.Run.Best.Amount);
        Assert.True(Windows.IsOpen(GameScenePopupIndex.ItemEarnPopup));

        _game.Close(GameScenePopupIndex.ItemEarnPopup);
        _game.Press("sweep 1", dungeon.SweepWindow);
        Assert.Equal([page, GameScenePopupIndex.ItemEarnPopup], Windows.popupGoStack);
    }

    [Fact]
    public void Each_run_that_costs_keys_has_its_place_among_the_dungeons() => Faults.None(
        Enum.GetValues<DungeonType>().Where(static mode => BattleMode.Of(mode) is CollectingRun).Except(KeyDungeon.All.Select(static dungeon => dungeon.Mode))
            .Select(static mode => $"{mode}"),
        "KeyDungeon.All has each dungeon whose runs cost keys");

    [Fact]
    public void All_pages_fit_in_both_languages()
    {
        PlayerValues.Set("treasureIslandHighestGold=497570000000 treasureIslandBackGold=441200000000 treasureIslandKey=5");
        PlayerValues.Set("landOfTrialsKey=0 mineHighestEnchantStone=12600000 mineBackEnchantStone=12600000");
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            foreach (var dungeon in KeyDungeon.All)
                foreach (var window in new[] { dungeon.Run.Window, dungeon.SweepWindow })
                {
                    Windows.HidePopupAll();
                    Windows.Popup(window);
                    _game.Run(1.2);
                    Screens.Check(_game, Windows.Find(window), $"{window}-{language}", 1920, 1080);
                }
        }
    }
}
