using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Fight;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

public sealed class PetWindowTests : IDisposable
{
    const int PetPage = 5, QuestOfPets = 30;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_egg_hatches_in_its_window_and_strikes_a_second_later()
    {
        Start(PetGrade.Egg);
        Assert.Equal("BX_pet_00", _game.Find<PetView>().Who);
        (Player.stageClearIndex.Value, Player.killCount.Value) = (100, 500);
        Open();
        foreach (int mission in (int[])[0, 1]) _game.Click(Window.Find<GoalRow>($"mission{mission}").Find<Button>("claim"));
        _game.Run(.1);
        _game.Click(Window.Find<Button>("evolve"));
        Assert.Equal((0, 0), (Player.petGrade.Value, Player.petEquip.Value));
        _game.Run(5);
        Assert.Equal(PetMissions.Most, Window.Everything().OfType<GoalRow>().Count());
        Windows.HidePopup(GameScenePopupIndex.EquipmentPopup);
        int before = _game.Find<Player>().petStrikes;
        _game.Run(10);
        Assert.InRange(_game.Find<Player>().petStrikes - before, 1, 10);
    }

    [Fact]
    public void A_friend_who_is_taken_along_changes_places_in_the_fight_at_once()
    {
        Start(PetGrade.Grown);
        Player.petObtainList[3].Value = 1;
        Open();
        _game.Click(Window.Find<Button>("friend4"));
        _game.Run(.1);
        _game.Click(Window.Find<Button>("take"));
        _game.Step();
        Assert.Equal("BX_pet_11_4", _game.Find<PetView>().Who);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void Every_age_of_a_pet_fits_its_page(string language)
    {
        Start(PetGrade.Egg);
        _game.Scene.Terms.Language = language;
        Player.petObtainList[0].Value = Player.petObtainList[3].Value = Player.petObtainList[10].Value = Player.petOwn1Open.Value = Player.petOwn3Open.Value = 1;
        (Player.stageClearIndex.Value, Player.killCount.Value, Player.heroCoin.Value, Player.enchantStone.Value) = (1436, 90_000, 92_000_000_000, 482_700_000_000);
        (Player.petOwnStatList[0].Value, Player.petWeaponLev.Value, Player.petRingLev.Value, Player.petGoldDmg3Open.Value) = (38, 44, PetLevel.Highest, 1);
        (Player.diamond.Value, Player.characterAwakeningArr[58].Value) = (20_000, 5);
        Open();
        for (int grade = PetGrade.Egg; grade <= PetGrade.Grown; grade++)
        {
            Player.petGrade.Value = grade;
            Player.petMissionList[0].Value = 1;
            Pet.TellChange();
            _game.Run(.3);
            Screens.Check(_game, Window, $"pet{grade}-{language}", 1920, 1080);
        }
        foreach (var friend in PetFriend.All)
        {
            _game.Click(Window.Find<Button>($"friend{friend.Number}"));
            _game.Run(.1);
            Screens.Check(_game, Window, $"friend{friend.Number}-{language}", 1920, 1080);
        }
    }

    [Theory]
    [InlineData(PetGrade.Egg)]
    [InlineData(4)]
    [InlineData(9)]
    public void Growing_up_is_a_moment_that_a_click_hurries(int grade)
    {
        Start(grade);
        foreach (var mark in Player.petMissionList) mark.Value = 1;
        Open();
        _game.Click(Window.Find<Button>("evolve"));
        for (int i = 0; i < 10; i++)
        {
            _game.Run(.2);
            Screens.Check(_game, Window, $"evolution{grade}-{i}", 1920, 1080);
        }
        _game.Click(Window.Find<Moment>());
        _game.Run(.4);
        Assert.DoesNotContain(Window.Everything(), static node => node is Moment);
    }

    static PopupObjectParent Window => Windows.Find(GameScenePopupIndex.EquipmentPopup);

    void Start(int grade)
    {
        Player.questGuideNumber.Value = QuestOfPets;
        (Player.petGrade.Value, Player.petEquip.Value) = (grade, 0);
        _game.Game.Load(new MainScene());
        _game.Run(.2);
    }

    void Open()
    {
        _game.Open(GameScenePopupIndex.EquipmentPopup);
        Window.Find<TabPages>().Show(PetPage);
        _game.Run(.3);
    }
}
