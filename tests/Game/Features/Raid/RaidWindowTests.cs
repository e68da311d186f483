using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Raid;
using Tarnwick.Game.UI;
using Tarnwick.Tests.Game.UI;

namespace Tarnwick.Tests.Game.Features.Raid;

public sealed class RaidWindowTests : IDisposable
{
    const GameScenePopupIndex Raid = GameScenePopupIndex.WorldRaidTabView, Result = GameScenePopupIndex.WorldRaidResultPopup;
    const int Leader = 28, Friend = 12;

    readonly HeadlessGame _game = new();

    public RaidWindowTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        ZtGameSetting.Ins.i_world_raid_min = 1000;
        PlayerValues.Set($"questGuideNumber=260 stageClearIndex=350 petGrade=0 petEquip=0 goldDmg=40000 fSelCha={Leader} equippedCharacter={Leader} subCharacterEquipArr[1]={Friend}");
        for (int heroine = 0; heroine < DB_PlayerGameData.characterAllCount; heroine += 2)
            (Player.characterUnlockArr[heroine].Value, Player.characterLevelArr[heroine].Value, Player.characterAwakeningArr[heroine].Value) = (1, 1 + heroine * 37 % 100, heroine % 4);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("en", 4, 43)]
    [InlineData("ko", 1, 3)]
    [InlineData("en", 6, 12)]
    [InlineData("ko", 2, 12)]
    public void Everything_fits(string language, int boss, int leader)
    {
        (Player.worldRaidRecords[1].Value, Player.worldRaidRecords[4].Value, Player.worldRaidRecords[6].Value) = (6_214_800_000_000, 621_480_000_000, 15_000_000_000);
        Player.worldraidGoods.Value = 1240;
        _game.Scene.Terms.Language = language;
        Start(boss);
        Windows.Popup(GameScenePopupIndex.Dungeon_Popup);
        _game.Run(.6);
        _game.Find<Tabs>().Previous();
        _game.Run(2);
        Screens.Check(_game, Windows.Find(GameScenePopupIndex.Dungeon_Popup)!, $"raid-hub-{boss}-{language}", 1920, 1080);
        Windows.Popup(Raid);
        _game.Run(.6);
        Look($"raid-empty-{boss}-{language}");
        int[] party = [leader, 28, 40, 60, -1];
        for (int place = 0; place < party.Length; place++) Player.worldRaidFormingArr[place].Value = party[place];
        Windows.HidePopup(Raid);
        _game.Run(.4);
        Windows.Popup(Raid);
        _game.Run(3);
        Look($"raid-{boss}-{language}");
        Press(Raid, "form");
        Look($"raid-list-{boss}-{language}");
    }

    void Start(int boss)
    {
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        Today.Ins.worldraidTwoWeek = boss;
        Today.Ins.EndsIn(ResetPeriod.TwoWeeks, 9 * 86400 + 40000);
    }

    void Look(string name) => Screens.Check(_game, Windows.Find(Raid)!, name, 1920, 1080);

    static Button Find(GameScenePopupIndex window, string button) => Windows.Find(window)!.Find<Button>(button);

    void Press(GameScenePopupIndex window, string button) => Press(Find(window, button));

    void Press(Button button)
    {
        _game.Click(button);
        _game.Run(.4);
    }
}
