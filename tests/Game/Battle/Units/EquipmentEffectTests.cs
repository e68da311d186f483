using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public class EquipmentEffectTests : FightTest
{
    public EquipmentEffectTests()
    {
        (Stats[Stat.attackSpeed], Stats[Stat.staminaMax], Stats[Stat.damage]) = (2, 1_000_000, 0);
        Sheet.SetStamina(1_000_000);
        Fight(DungeonType.EXPLORE);
        foreach (var enemy in Enemies.currentWave) enemy.hp = enemy.maxHp = 1e18m;
    }

    [Fact]
    public void Weapon_24_drives_her_for_five_seconds_in_twenty()
    {
        Data.equippedWeapon.Value = 24;
        Face();
        Run(1);
        Assert.Equal(8, Sheet.GetAttackSpeed());
        Run(5);
        Assert.Equal(2, Sheet.GetAttackSpeed());
        Run(13);
        Assert.Equal(2, Sheet.GetAttackSpeed());
        Run(2.5);
        Assert.Equal(8, Sheet.GetAttackSpeed());

        Enemies.SetDungeonType(DungeonType.MINE);
        Heroine.StopSubAttack();
        Heroine.RemoveAllEquipSkill();
        Assert.Equal(2, Sheet.GetAttackSpeed());
    }

    [Fact]
    public void Weapon_25_eats_armor_six_times()
    {
        Data.equippedWeapon.Value = 25;
        var enemy = Enemies.currentWave[0];
        enemy.armor = enemy.originalArmor = 100;
        Face();
        Run(3);
        Assert.Equal(90, enemy.armor, .01f);
        Run(60);
        Assert.Equal(40, enemy.armor, .01f);
    }

    [Fact]
    public void Weapon_26_takes_a_share_of_what_is_left()
    {
        Data.equippedWeapon.Value = 26;
        var enemy = Enemies.currentWave[0];
        enemy.hp = 1000;
        Run(4.9);
        Assert.Equal(920, enemy.hp);
        Run(.2);
        Assert.Equal(846.4m, enemy.hp);
    }

    [Fact]
    public void Weapon_27_strikes_the_first_five()
    {
        (Stats[Stat.damage], Stats[Stat.skillDamage]) = (1e20, 1);
        Data.equippedWeapon.Value = 27;
        Run(1);
        Assert.Equal(34 - 5, Enemies.currentWave.Count);
    }

    [Fact]
    public void Ring_27_hastens_her_after_a_kill()
    {
        (Data.equippedRing.Value, Stats[Stat.moveSpeed]) = (27, 10);
        Enemies.currentWave[0].Hit(1e20, 1, true, true, false);
        Run(3);
        Enemies.currentWave[0].Hit(1e20, 1, true, true, false);
        Assert.Equal(15, Sheet.GetMoveSpeed());
        Run(2.1);
        Assert.Equal(10, Sheet.GetMoveSpeed());
    }
}
