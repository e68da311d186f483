using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

public sealed class GearWindowTests : IDisposable
{
    const int WeaponPage = 1, ClassGearPage = 6, MergePage = 1;

    readonly HeadlessGame _game = new();

    public GearWindowTests() => _game.EnterQuietly();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_weapon_goes_from_the_first_to_an_ex_one_at_level_210_that_acts_in_the_fight()
    {
        for (int item = 0; item <= HandGear.LastCommon; item++) HandGear.Weapons.Give(item, 4);
        HandGear.Weapons.Give(0, 1);
        Open(WeaponPage);
        Press("merge");
        Press("main", GameScenePopupIndex.AllMergeTwoWayPopup);
        _game.Run(1);
        Assert.Equal(5, Player.weaponCount[HandGear.LastCommon].Value);
        Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
        _game.Run(1);

        Press($"item{HandGear.LastCommon}");
        Press("detail");
        _game.Click(Windows.Find(GameScenePopupIndex.EquipmentDetailPopup)!.Find<Tabs>()[MergePage]);
        Press("merge", GameScenePopupIndex.EquipmentDetailPopup);
        _game.Answer();
        int made = Enumerable.Range(HandGear.FirstEx, HandGear.ExItems).Single(HandGear.Weapons.IsOwned);
        Assert.True(Windows.IsOpen(GameScenePopupIndex.ExFeastPopup));
        // the first click shows its last picture, the second one closes it
        for (int i = 0; i < 2; i++) _game.Click(Windows.Find(GameScenePopupIndex.ExFeastPopup));
        _game.Run(.5);
        Assert.False(Windows.IsOpen(GameScenePopupIndex.ExFeastPopup));

        Player.enchantStone.Value = long.MaxValue / 2;
        while (Player.weaponLevel[made].Value < HandGear.CommonCap - 1) HandGear.Weapons.Enchant(made);
        for (int step = HandGear.LastCommon; step < made; step++) _game.Press(Key.Right);
        Press("enchant", GameScenePopupIndex.EquipmentDetailPopup);
        Press("break through", GameScenePopupIndex.EquipmentDetailPopup);
        _game.Hold(HeadlessGame.ButtonOf("enchant", GameScenePopupIndex.EquipmentDetailPopup), 3);
        Assert.Equal((210, 0), (Player.weaponLevel[made].Value, Player.weaponCount[made].Value));

        var effects = new ShowReader<ShownEffect>(BattleShow.Ins.Effects);
        Press("equip", GameScenePopupIndex.EquipmentDetailPopup);
        _game.Run(20);
        Assert.Contains($"Prefabs/SkillEffect/Weapon_skill_{made}", NamesOf(effects));
    }

    [Fact]
    public void What_is_awakened_in_the_list_stays_in_sight()
    {
        HandGear.Weapons.Give(2, 5);
        HandGear.Weapons.Give(3, 1);
        HandGear.Weapons.Wear(3);
        Open(WeaponPage);
        Press("item2");
        string name = ShownName();
        Press("awaken");
        Assert.Equal((1, name), (Player.weaponAwakening[2].Value, ShownName()));

        static string ShownName() => Windows.Find(GameScenePopupIndex.EquipmentPopup)!.Find<HandGearPanel>().Find<HandGearSheet>().Find<Label>("name").Text;
    }

    [Fact]
    public void A_book_that_is_offered_to_the_leaders_class_makes_her_stronger()
    {
        HandGear.Weapons.Give(20, 1);
        Player.classWeaponList[13].Value = 2;
        var hers = ClassPlace.All.Single(static place => place.Class == CharacterInfoManager.instance.characters[Player.equippedCharacter.Value].characterClass);
        ClassGear.Books.Worn[hers.Number].Value = 3;
        PlayerStatManager.instance.CalcStat();
        double before = PlayerStatManager.statData.GetDamage();
        Open(ClassGearPage);
        Press("item13");
        Press("equip");
        var card = Windows.Find(GameScenePopupIndex.EquipmentPopup).Find<Node>($"{hers.Class}");
        _game.Click(card.Find<Button>("book"));
        _game.Answer();
        Assert.Equal((13, 1), (ClassGear.Books.Worn[hers.Number].Value, Player.classWeaponList[13].Value));
        Assert.True(PlayerStatManager.statData.GetDamage() > before * 1.25);

        // looking for something for the place: what is worn there already is refused
        _game.Click(card.Find<Button>("book"));
        Press("item13");
        Assert.Empty(RunningGame.Current.Get<MessageBoxes>().Open);
        Assert.Equal(1, Player.classWeaponList[13].Value);
    }

    [Fact]
    public void Everything_fits_with_the_longest_names_and_numbers()
    {
        foreach (var gear in new[] { HandGear.Weapons, HandGear.Rings })
            for (int item = 0; item < gear.Count; item++)
            {
                gear.Give(item, 123_456);
                gear.Levels[item].Value = 199;
            }
        foreach (var gear in new[] { ClassGear.Books, ClassGear.Pendants })
            for (int item = 0; item < gear.Count; item++) gear.Copies[item].Value = 123_456;
        foreach (var place in ClassPlace.All) (place.Level.Value, ClassGear.Books.Worn[place.Number].Value, ClassGear.Pendants.Worn[place.Number].Value) = (99, 23, 22);
        foreach (string language in new[] { "en", "ko", "de" })
        {
            _game.Scene.Terms.Language = language;
            foreach (int page in new[] { WeaponPage, WeaponPage + 1, ClassGearPage })
            {
                Open(page);
                for (int item = 1; item < 28; item += 2)
                {
                    if (page == ClassGearPage && item > ClassGear.Best) break;
                    HeadlessGame.ButtonOf($"item{item}", GameScenePopupIndex.EquipmentPopup).Click();
                    Screens.Check(_game, Windows.Find(GameScenePopupIndex.EquipmentPopup), $"gear-{page}-{item}-{language}", 1280, 720);
                }
            }
        }
    }

    void Open(int page)
    {
        _game.Open(GameScenePopupIndex.EquipmentPopup).Find<TabPages>().Show(page);
        _game.Run(.4);
    }

    void Press(string name, GameScenePopupIndex window = GameScenePopupIndex.EquipmentPopup) => _game.Press(name, window);

    static List<string> NamesOf(ShowReader<ShownEffect> effects)
    {
        List<string> names = [];
        while (effects.TryRead(out var effect)) names.Add(effect.Name);
        return names;
    }
}
