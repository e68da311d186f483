using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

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
    public void A_party_is_formed_by_clicks()
    {
        var window = Open();
        window.Roster.Reveal(6, ride: false);
        _game.Click(window.Roster.TileOf(6)!);
        _game.Click(_game.Find<Button>("equip"));
        _game.Click(_game.Find<Button>("place1"));
        Assert.Equal(6, Player.equippedSubCharacterOne.Value);
        _game.Click(_game.Find<Button>("place2"));
        _game.Click(window.Roster.TileOf(7)!);
        Assert.Equal(7, Player.equippedSubCharacterTwo.Value);
        _game.Click(_game.Find<Button>("place1"));
        Assert.Equal(6, _game.Find<CharacterDetail>().Heroine.index);
        _game.Click(_game.Find<Button>("equip"));
        Assert.Equal(-1, Player.equippedSubCharacterOne.Value);
        _game.Click(_game.Find<Button>("place4"));
        Assert.False(CharacterEquipManager.instance.isCharacterForming);
    }

    [Fact]
    public void Arrows_turn_the_heroines_but_put_nobody_into_a_place()
    {
        var window = Open();
        int first = window.Roster.Heroines.ToList().IndexOf(window.Chosen);
        var popup = PopupManager.instance.Find(GameScenePopupIndex.EquipmentPopup);
        foreach (int way in new[] { 1, 1, -1 }) popup.StepItem(way);
        Assert.Equal(window.Roster.Heroines[first + 1], window.Chosen);
        _game.Click(_game.Find<Button>("place2"));
        popup.StepItem(1);
        Assert.Equal((window.Roster.Heroines[first + 1], CharacterEquipManager.Nobody), (window.Chosen, CharacterEquipManager.At(2)));
    }

    [Fact]
    public void The_heroine_in_a_window_of_her_own_joins_the_party_not_the_one_behind_it()
    {
        Open();
        CharacterDetailPopup.OpenPopup(6);
        _game.Run(.4);
        _game.Click(_game.Find<CharacterDetailPopup>().Find<Button>("equip"));
        _game.Run(.4);
        _game.Click(_game.Find<Button>("place1"));
        Assert.Equal(6, Player.equippedSubCharacterOne.Value);

        CharacterDetailPopup.OpenPopup(6);
        _game.Run(.4);
        _game.Click(_game.Find<CharacterDetailPopup>().Find<Button>("equip"));
        Assert.Equal(-1, Player.equippedSubCharacterOne.Value);
    }

    [Fact]
    public void Holding_the_button_raises_her_until_the_coins_run_out()
    {
        Player.characterLevelArr[28].Value = 1;
        Player.heroCoin.Value = 2187 * 5 + 2 * 16 + 4 + 8;
        Open();
        _game.Hold(_game.Find<HoldableButton>("level up"), 3);
        Assert.Equal((3, 0L), (Player.characterLevelArr[28].Value, Player.heroCoin.Value));
        Assert.False(_game.Find<HoldableButton>("level up").Interactable);
    }

    [Fact]
    public void The_guide_leads_to_a_first_supporter()
    {
        Player.questGuideNumber.Value = QuestManager.instance.Guide.First(static quest => quest.Kind.Type == EQuestType.SetSupporter).Number - 1;
        Player.stageClearIndex.Value = 0;
        Player.characterUnlockArr[0].Value = 1;
        Open();
        while (Player.equippedSubCharacterOne.Value != 0)
        {
            _game.Click(_game.Find<HeroinesPanel>().GuideTarget!);
            Assert.True(_game.Scene.Clock.RealTime < 10);
        }
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void The_words_about_every_heroine_fit(string language)
    {
        _game.Scene.Terms.Language = language;
        var sheet = new HeroineSheet(static () => { }, static () => { }) { Width = 308, Height = 580 };
        _game.Scene.Root.Add(sheet);
        var faults = new List<string>();
        foreach (var she in CharacterInfoManager.instance.characters)
        {
            sheet.Show(she);
            for (int skill = 0; skill < 4; skill++)
            {
                sheet.Find<SkillCard>().ClickTab(skill);
                _game.Scene.Settle();
                var card = sheet.Find<SkillCard>();
                foreach (var label in sheet.Everything().OfType<Label>().Where(static label => label.IsLive && label.Text != ""))
                    if (label.IsCut || label.BoundsOnCanvas.Bottom > card.BoundsOnCanvas.Bottom && card.Everything().Contains(label))
                        faults.Add($"{she.index} {skill}: '{label.Text}' {label.BoundsOnCanvas.Bottom - card.BoundsOnCanvas.Bottom}");
            }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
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
        Player.InitData();
    }

    [Fact]
    public void The_back_key_leaves_her_awakenings_before_the_window()
    {
        Open();
        _game.Find<CharacterDetail>().ChangePanel();
        PopupManager.instance.GoBack();
        Assert.True(_game.Find<HeroineSheet>().Active && PopupManager.instance.IsOpen(GameScenePopupIndex.EquipmentPopup));
        PopupManager.instance.GoBack();
        Assert.False(PopupManager.instance.IsOpen(GameScenePopupIndex.EquipmentPopup));
    }

    HeroinesPanel Open()
    {
        _game.Open(GameScenePopupIndex.EquipmentPopup);
        _game.Picture(1280, 720).Dispose();
        _game.Run(.1);
        return _game.Find<HeroinesPanel>();
    }
}
