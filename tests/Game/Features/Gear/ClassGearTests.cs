using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Gear;

public sealed class ClassGearTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static ClassGear Books => ClassGear.Books;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 16)]
    [InlineData(2, 34)]
    [InlineData(5, 198)]
    [InlineData(10, 1010)]
    [InlineData(47, 62_967)]
    public void A_level_of_a_class_costs_this_many_stones(int level, int price)
    {
        var wizards = ClassPlace.All[1];
        wizards.Level.Value = level;
        Player.classEquipReinforce.Value = price + 3;
        Assert.True(wizards.LevelUp());
        Assert.Equal((level + 1, 3), (Player.classEquipSlotLevel[1].Value, Player.classEquipReinforce.Value));
        Assert.False(wizards.LevelUp());
    }

    [Fact]
    public void Merging_all_runs_upwards_and_leaves_the_best()
    {
        (Player.classWeaponList[0].Value, Player.classWeaponList[1].Value) = (27, 3);
        (Player.classWeaponList[22].Value, Player.classWeaponList[23].Value) = (20, 7);
        Assert.Equal(10, Books.MergeAll());
        Assert.Equal([2, 3, 1, 0, 11], new[] { 0, 1, 2, 22, 23 }.Select(static item => Player.classWeaponList[item].Value));
    }

    [Fact]
    public void What_nobody_needs_becomes_stones_but_one_of_the_best_for_each_class_stays()
    {
        (Player.classWeaponList[3].Value, Player.classWeaponList[5].Value, Player.classWeaponList[21].Value, Player.classWeaponList[23].Value) = (9, 2, 1, 2);
        (Player.equipClassWeapon[0].Value, Player.equipClassWeapon[1].Value) = (23, 10);
        Assert.Equal(0, Books.DismantleAll());
        Player.classWeaponList[23].Value = 5;
        Assert.Equal(72_560, Books.DismantleAll());
        Assert.Equal([9, 0, 0, 2], new[] { 3, 5, 21, 23 }.Select(static item => Player.classWeaponList[item].Value));
        Assert.Equal(72_560, Player.classEquipReinforce.Value);
    }

    [Fact]
    public void What_the_leaders_class_wears_changes_her_damage_at_once()
    {
        var kind = CharacterInfoManager.instance.characters[Player.equippedCharacter.Value].characterClass;
        var hers = ClassPlace.All.Single(place => place.Class == kind);
        var others = ClassPlace.All.First(place => place.Class != kind);
        Player.classWeaponList[8].Value = 2;
        Player.classAccessoryList[14].Value = 1;
        PlayerStatManager.instance.CalcStat();
        double bare = PlayerStatManager.statData.GetDamage();

        Assert.True(Books.Wear(others, 8));
        Assert.Equal(bare, PlayerStatManager.statData.GetDamage());
        Assert.True(Books.Wear(hers, 8));
        Assert.Equal(1.15, PlayerStatManager.statData.GetDamage() / bare, 3);
        Assert.False(Books.Wear(hers, 8));

        Assert.Equal(0, hers.Bonuses);
        Assert.True(ClassGear.Pendants.Wear(hers, 14));
        Assert.Equal(3, hers.Bonuses);
    }
}
