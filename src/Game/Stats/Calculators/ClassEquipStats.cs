using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>Class equipment: only that of the leader's class counts, but the levels of all three places do.</summary>
public sealed class ClassEquipStats : PStatCalculator
{
    const int Nothing = -1, TiersPerOption = 4, LevelsPerStep = 30, DamagePerStep = 300;

    static readonly Tier[] Tiers = GameTable.Open("class-equipment.csv").Read(static row =>
        new Tier(row.Float("weaponBaseStat"), row.Float("accessoryBaseStat")));

    /// <summary>By place; the worse of the two pieces decides how many of them count.</summary>
    static readonly Bonus[][] Options = [.. GameTable.Open("class-equipment-options.csv").Rows
        .GroupBy(static row => row.Int("classSlot"), static row => new Bonus(row))
        .Select(static options => options.ToArray())];

    public override void SumStat(PlayerStatData stats)
    {
        var (place, classDamage) = PlaceOf(Leader.characterClass);
        int weapon = Player.equipClassWeapon[place].Value, accessory = Player.equipClassAccessory[place].Value;
        int level = Player.classEquipSlotLevel[place].Value;

        if (weapon != Nothing && accessory != Nothing)
            for (int option = 0; option <= Math.Min(weapon, accessory) / TiersPerOption; option++) stats.Add(Options[place][option]);
        if (weapon != Nothing) stats.Add(classDamage, Grown(Tiers[weapon].ClassDamage, level));
        if (accessory != Nothing) stats.Add(Stat.plusDecMonsterHp, Grown(Tiers[accessory].LessMonsterHp, level));
        stats.Add(Stat.originalPlusDamage, TotalLevel() / LevelsPerStep * DamagePerStep);
    }

    int TotalLevel()
    {
        int sum = 0;
        foreach (var level in Player.classEquipSlotLevel) sum += level.Value;
        return sum;
    }

    // the places are not in the order of the classes
    static (int Place, Stat ClassDamage) PlaceOf(CharacterClass leader) => leader switch
    {
        CharacterClass.Warrior => (0, Stat.plusWarriorDamage),
        CharacterClass.Wizard => (1, Stat.plusWizardDamage),
        _ => (2, Stat.plusCommanderDamage),
    };

    static float Grown(float percent, int level) => (percent + percent * .01f * level) * .01f;

    readonly record struct Tier(float ClassDamage, float LessMonsterHp);
}
