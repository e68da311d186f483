/*
 * Works out what weapons and rings give, from the two gear tables and the levels that Player
 * holds. SumStat adds the flat damage of the worn weapon and the awakening bonuses, MultiplierStat
 * what is worn and what is owned. The ByLevel methods return percents, mostly through Grown, and
 * their callers divide by 100 before adding to a stat. An item's index in its table is also its
 * index in Player's arrays, so both must keep the same order.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>Weapons and rings: the one that is worn, all that are owned, and those that are awakened.</summary>
public sealed class EquipmentStats : PStatCalculator
{
    const int Nothing = -1, Awakened = 1;

    public static readonly Weapon[] Weapons = GameTable.Open("weapons.csv").Read(static row => new Weapon(row));
    public static readonly Ring[] Rings = GameTable.Open("rings.csv").Read(static row => new Ring(row));

    // Percents, but for the magazine's shots
    public static double GetDamageBuffByLevel(int index, int level) => Grown(Weapons[index].EquipDamage, level);
    public static double GetWeaponOwnByLevel(int index, int level) => Grown(Weapons[index].OwnDamage, level);
    /// <summary>
    /// index / 2 drops the remainder, so two neighbouring weapons grow alike: index 5 at level 10
    /// gives 2 * .005 * 10 + .005 = .105, plus the weapon's own magazine.
    /// </summary>
    public static double GetMagazineBuffByLevel(int index, int level) => index / 2 * .005f * level + .005f + Weapons[index].Magazine;
    public static double GetAttackSpeedBuffByLevel(int index, int level) => Grown(Rings[index].AttackSpeed, level);
    public static double GetCriticalPercentBuffByLevel(int index, int level) => Grown(Rings[index].CriticalPercent, level);
    public static double GetRingOwnByLevel(int index, int level) => Grown(Rings[index].OwnDamage, level);

    public override void SumStat(PlayerStatData stats)
    {
        if (Player.equippedWeapon.Value is var weapon and not Nothing) stats.Add(Stat.originalPlusDamage, Weapons[weapon].Damage);
        // Awakened items count whether they are worn or not.
        for (int i = 0; i < Weapons.Length; i++) Awaken(stats, Player.weaponAwakening[i], Weapons[i].Awakening);
        for (int i = 0; i < Rings.Length; i++) Awaken(stats, Player.ringAwakening[i], Rings[i].Awakening);
    }

    public override void MultiplierStat(PlayerStatData stats)
    {
        if (Player.equippedWeapon.Value is var weapon and not Nothing)
        {
            int level = Player.weaponLevel[weapon].Value;
            stats.Add(Stat.multiplyDamage, GetDamageBuffByLevel(weapon, level) / 100);
            // Not divided by 100 like its neighbours, since this is a number of shots and no
            // percent.
            stats.Add(Stat.plusStaminaSize, GetMagazineBuffByLevel(weapon, level));
        }
        if (Player.equippedRing.Value is var ring and not Nothing)
        {
            int level = Player.ringLevel[ring].Value;
            stats.Add(Stat.multiplyAttackSpeed, GetAttackSpeedBuffByLevel(ring, level) / 100);
            stats.Add(Stat.plusCriticalPercent, GetCriticalPercentBuffByLevel(ring, level) / 100);
        }
        // The worn weapon is owned too, so it counts here once more, with its other percent.
        stats.Add(Stat.multiplyDamage, Owned(Player.weaponLevel, GetWeaponOwnByLevel) * stats.GetWeaponOwn());
        stats.Add(Stat.plusSkillDamage, Owned(Player.ringLevel, GetRingOwnByLevel) * stats.GetRingOwn());
    }

    static void Awaken(PlayerStatData stats, DB_PrefInt awakening, Bonus[] bonuses)
    {
        if (awakening.Value != Awakened) return;
        foreach (var bonus in bonuses) stats.Add(bonus);
    }

    /// <summary>
    /// Levels below 1 must be skipped, since Grown gives the full base percent even at level 0. An
    /// item with 20 percent at level 10 adds (20 + 2) / 100 = .22.
    /// </summary>
    static double Owned(DB_PrefInt[] levels, Func<int, int, double> percentByLevel)
    {
        double sum = 0;
        for (int i = 0; i < levels.Length; i++)
            if (levels[i].Value >= 1) sum += percentByLevel(i, levels[i].Value) / 100;
        return sum;
    }

    /// <summary>Every level adds a hundredth of what the item gives without one.</summary>
    internal static float Grown(float percent, int level) => percent + percent * .01f * level;
}
