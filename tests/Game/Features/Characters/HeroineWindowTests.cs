using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Tests.Characters;

public sealed class HeroineWindowTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public HeroineWindowTests()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        PlayForMonths();
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Look()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup);
        _game.Run(.5);
        Save("heroines");
        _game.Run(.1);
        Save("heroines");
        _game.Click(_game.Find<Button>("awaken"));
        _game.Run(.2);
        Save("awakening");
        _game.Click(_game.Find<Button>("back"));
        CharacterEquipManager.instance.Choose(35);
        _game.Run(.2);
        _game.Click(_game.Find<Button>("equip"));
        _game.Run(.2);
        Save("forming");
        _game.Scene.Terms.Language = "ko";
        CharacterEquipManager.instance.StopForming();
        CharacterEquipManager.instance.Choose(16);
        _game.Run(.2);
        Save("korean");
    }

    [Theory]
    [InlineData(GameScenePopupIndex.CharacterDetailIllust)]
    [InlineData(GameScenePopupIndex.CharacterStatPopup)]
    [InlineData(GameScenePopupIndex.AwakenStarPopup)]
    [InlineData(GameScenePopupIndex.Synergy_info)]
    [InlineData(GameScenePopupIndex.CharacterDetailPopup)]
    [InlineData(GameScenePopupIndex.ColeectionPopup)]
    [InlineData(GameScenePopupIndex.ProfilePopup)]
    [InlineData(GameScenePopupIndex.ProfileSidePopup)]
    [InlineData(GameScenePopupIndex.ProfileSelectPopup)]
    public void Look2(GameScenePopupIndex w)
    {
        PopupManager.instance.Popup(w, 28);
        _game.Run(.5);
        Save($"{w}");
        _game.Run(.1);
        Save($"{w}");
        _game.Scene.Terms.Language = "ko";
        PopupManager.instance.Popup(w, 28);
        _game.Run(.1);
        Save($"{w}-ko");
    }

    [Fact]
    public void Look3()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.BasicUpgradePopup);
        _game.Run(.5);
        var w = PopupManager.instance.Find<Tarnwick.Game.Features.Upgrades.BasicUpgradePopup>(GameScenePopupIndex.BasicUpgradePopup);
        w.Pages.Show(2);
        _game.Run(.1);
        Save("seals");
        w.Pages.Show(3);
        _game.Run(.1);
        Save("teams");
        _game.Scene.Terms.Language = "ko";
        _game.Run(.1);
        Save("teams-ko");
        w.Pages.Show(2);
        _game.Run(.1);
        Save("seals-ko");
    }

    static void PlayForMonths()
    {
        for (int i = 0; i < DB_PlayerGameData.characterAllCount; i++)
        {
            if (i % 7 == 5) continue;
            Player.characterUnlockArr[i].Value = 1;
            Player.characterLevelArr[i].Value = 1 + i * 37 % 100;
            Player.characterAwakeningArr[i].Value = i * 5 % 11;
            Player.characterCount[i].Value = i % 12;
            Player.characterFirstRwdArr[i].Value = i % 13 == 2 ? 0 : 1;
        }
        Player.questGuideNumber.Value = 253;
        Player.stageClearIndex.Value = 150;
        Player.warriorSealLev.Value = 24;
        Player.warriorStone.Value = 61;
        Player.nickname.Value = "Amberlyn";
        Player.tPlaySec.Value = 1_937_784;
        Player.essenceLevel[1].Value = 10;
        Player.forestTeamLevel.Value = 123;
        Player.forestCoin.Value = 4200;
        Player.empireTeamLevel.Value = 500;
        Player.southTeamLevel.Value = 12;
        for (int i = 0; i < 40; i++) Player.characterCollectionList[i].Value = i % 4 == 3 ? 11 : i % 5;
        for (int i = 0; i < 20; i++) Player.skillLevel[i].Value = i % 9 + 1;
        for (int i = 0; i < 17; i++) Player.weaponLevel[i].Value = Player.ringLevel[i].Value = 3;
        Player.heroCoin.Value = 920_410_000;
        Player.equippedCharacter.Value = 28;
        int[] supporters = [14, 53, 18, -1];
        for (int i = 0; i < 4; i++) Player.subCharacterEquipArr[i].Value = supporters[i];
        Player.InitData();
    }

    void Save(string name)
    {
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) _game.SavePicture(Path.Combine(folder, name + ".png"));
    }
}
