namespace Tarnwick.Game.Stats;

public class EquipmentStatTests : StatTest
{
    [Fact]
    public void Nothing_worn_owned_or_awakened_gives_nothing() => Gives(Sheet(new EquipmentStats()));

    [Fact]
    public void A_worn_weapon_gives_damage_and_magazine_and_counts_as_owned()
    {
        Player.equippedWeapon.Value = 0;
        Player.weaponLevel[0].Value = 1;
        Gives(Sheet(new EquipmentStats()),
            (Stat.originalPlusDamage, 5), (Stat.multiplyDamage, .0303 + .0101), (Stat.plusStaminaSize, 1.005));
    }

    [Fact]
    public void A_worn_ring_gives_speed_and_critical_hits_and_owned_ones_skill_damage_by_their_effect()
    {
        Player.equippedRing.Value = 23;
        Set(Player.ringLevel, 10, 10);
        Player.petRingLev.Value = 500;
        Gives(Sheet(new PetStat(), new EquipmentStats()),
            (Stat.multiplyAttackSpeed, 2), (Stat.plusCriticalPercent, .5), (Stat.plusRingOwn, .5), (Stat.plusSkillDamage, .033 * 1.5));
    }

    [Theory]
    [InlineData(23, 100, 3600, 155.505)]
    [InlineData(1, 50, 10.5, 1.005)]
    public void Levels_raise_what_a_weapon_gives(int weapon, int level, double damage, double magazine)
    {
        Assert.Equal(damage, EquipmentStats.GetDamageBuffByLevel(weapon, level), 1e-3);
        Assert.Equal(magazine, EquipmentStats.GetMagazineBuffByLevel(weapon, level), 1e-3);
    }

    [Fact]
    public void Awakenings_add_up()
    {
        foreach (int weapon in new[] { 0, 4, 8, 16, 23 }) Player.weaponAwakening[weapon].Value = 1;
        foreach (int ring in new[] { 6, 14, 18 }) Player.ringAwakening[ring].Value = 1;
        Player.ringAwakening[0].Value = 2;
        Gives(Sheet(new EquipmentStats()),
            (Stat.multiplyDamage, 3.4), (Stat.multiplyAttackSpeed, 2), (Stat.plusCriticalDamage, .5), (Stat.originalPlusAccuracy, 450));
    }

    [Fact]
    public void Class_equipment_counts_by_its_worse_piece_and_only_for_the_leaders_class()
    {
        Player.equipClassWeapon[0].Value = 5;
        Player.equipClassAccessory[0].Value = 12;
        Gives(Sheet(new ClassEquipStats()));

        Player.equippedCharacter.Value = Warrior;
        Gives(Sheet(new ClassEquipStats()), (Stat.originalPlusDamage, 1000), (Stat.plusCriticalPercent, .1),
            (Stat.plusWarriorDamage, .07), (Stat.plusDecMonsterHp, .05));

        Player.classEquipSlotLevel[0].Value = 100;
        Gives(Sheet(new ClassEquipStats()), (Stat.originalPlusDamage, 1900), (Stat.plusCriticalPercent, .1),
            (Stat.plusWarriorDamage, .14), (Stat.plusDecMonsterHp, .1));
    }

    [Fact]
    public void The_best_class_equipment_gives_all_six_options()
    {
        Player.equippedCharacter.Value = Wizard;
        Player.equipClassWeapon[1].Value = 20;
        Player.equipClassAccessory[1].Value = 23;
        Gives(Sheet(new ClassEquipStats()), (Stat.originalPlusDamage, 1000), (Stat.multiplyAccuracy, .3), (Stat.multiplyArmorBreak, .3),
            (Stat.plusWizardDamage, .2 + 1.2), (Stat.plusSkillDamage, 5), (Stat.plusCharCooldown, -1), (Stat.plusDecMonsterHp, .2));
    }

    [Theory]
    [InlineData(29, 0)]
    [InlineData(59, 300)]
    [InlineData(60, 600)]
    public void Class_places_give_damage_every_thirty_levels_together(int levels, double damage)
    {
        Set(Player.classEquipSlotLevel, 20, 0, levels - 20);
        Assert.Equal(damage, Sheet(new ClassEquipStats())[Stat.originalPlusDamage]);
    }
}
