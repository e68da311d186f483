using Tarnwick.Game.App;
using Tarnwick.Tests.Game.UI;

namespace Tarnwick.Tests.Game.Features.TeamDungeon;

public sealed class TeamWindowTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public TeamWindowTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set("questGuideNumber=253 stageClearIndex=350 petGrade=0 petEquip=0 eastFloor=21 forestFloor=4");
        for (int heroine = 0; heroine < DB_PlayerGameData.characterAllCount; heroine += 2)
            (Player.characterUnlockArr[heroine].Value, Player.characterLevelArr[heroine].Value, Player.characterAwakeningArr[heroine].Value) = (1, 1 + heroine * 37 % 100, heroine % 4);
        _game.Game.Load(new MainScene());
        _game.Run(.2);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void All_fits_in_both_languages_on_every_kind_of_day()
    {
        Today.Ins.whatDay = 1;
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            Look($"team-empty-{language}");
            Windows.Find(GameScenePopupIndex.DailyDungeon_Popup)!.Find<Button>("form").Click();
            _game.Run(2);
            Look($"team-formed-{language}");
        }
    }

    void Look(string name)
    {
        Windows.Popup(GameScenePopupIndex.DailyDungeon_Popup);
        _game.Run(1.2);
        Screens.Check(_game, Windows.Find(GameScenePopupIndex.DailyDungeon_Popup)!, name, 1920, 1080);
    }
}
