using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>Class equipment: only that of the leader's class counts, but the levels of all three places do.</summary>
public sealed class ClassEquipStats : PStatCalculator
{
    public const int LevelsPerStep = 30, DamagePerStep = 300;

    const int Nothing = -1, TiersPerOption = 4;

    static readonly Tier[] Tiers = GameTable.Open("class-equipment.csv").Read(static row =>
        new Tier(row.Float("weaponBaseStat"), row.Float("accessoryBaseStat")));

    /// <summary>By place; the worse of the two pieces decides how many of them count.</summary>
    public static readonly Bonus[][] Options = [.. GameTable.Open("class-equipment-options.csv").Rows
        .GroupBy(static row => row.Int("classSlot"), static row => new Bonus(row))
        .Select(static options => options.ToArray())];

    public static float GetClassDamagePercent(int weapon, int level) => EquipmentStats.Grown(Tiers[weapon].ClassDamage, level);
    public static float GetMonsterHpPercent(int accessory, int level) => EquipmentStats.Grown(Tiers[accessory].LessMonsterHp, level);

    /// <summary>How many of its options a class has that wears these two.</summary>
    public static int CountOptions(int weapon, int accessory) =>
        weapon == Nothing || accessory == Nothing ? 0 : Math.Min(weapon, accessory) / TiersPerOption + 1;

    public static int PlaceOf(CharacterClass kind) => PlaceAndStat(kind).Place;

    public override void SumStat(PlayerStatData stats)
    {
        var (place, classDamage) = PlaceAndStat(Leader.characterClass);
        int weapon = Player.equipClassWeapon[place].Value, accessory = Player.equipClassAccessory[place].Value;
        int level = Player.classEquipSlotLevel[place].Value;

        for (int option = 0; option < CountOptions(weapon, accessory); option++) stats.Add(Options[place][option]);
        if (weapon != Nothing) stats.Add(classDamage, GetClassDamagePercent(weapon, level) * .01f);
        if (accessory != Nothing) stats.Add(Stat.plusDecMonsterHp, GetMonsterHpPercent(accessory, level) * .01f);
        stats.Add(Stat.originalPlusDamage, TotalLevel() / LevelsPerStep * DamagePerStep);
    }

    int TotalLevel()
    {
        int sum = 0;
        foreach (var level in Player.classEquipSlotLevel) sum += level.Value;
        return sum;
    }

    // the places are not in the order of the classes
    static (int Place, Stat ClassDamage) PlaceAndStat(CharacterClass kind) => kind switch
    {
        CharacterClass.Warrior => (0, Stat.plusWarriorDamage),
        CharacterClass.Wizard => (1, Stat.plusWizardDamage),
        _ => (2, Stat.plusCommanderDamage),
    };

    readonly record struct Tier(float ClassDamage, float LessMonsterHp);
}
