/*
 * Adds what the player's pets give to the stats in the first pass. Grade, unlocked and levelled
 * bonuses go in one by one, then the saved list of obtained pets is matched by position against
 * the sorted table.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>
/// A pet's place in Obtained is its rank after sorting, not its petObtainIndex, so a gap in the
/// index shifts all later pets against petObtainList.
/// </summary>
public sealed class PetStat : PStatCalculator
{
    /// <summary>What each pet gives that was ever obtained, in the order of the saved list.</summary>
    static readonly Bonus[] Obtained = [.. GameTable.Open("pets.csv").Rows
        .Where(static row => row.Has("petObtainIndex"))
        .OrderBy(static row => row.Int("petObtainIndex"))
        .Select(static row => new Bonus(row))];

    public override void SumStat(PlayerStatData stats)
    {
        if (PetGrade.Present is { } grade)
        {
            stats.Add(Stat.multiplyDamage, grade.Damage);
            stats.Add(Stat.lastMultiplyDamage, grade.LastDamage);
        }
        AddTenths(stats, Stat.plusWarriorDamage, Player.petOwn1Open.Value == 1 ? Player.petOwnStatList[0].Value : 0);
        AddTenths(stats, Stat.plusCommanderDamage, Player.petOwn2Open.Value == 1 ? Player.petOwnStatList[1].Value : 0);
        AddTenths(stats, Stat.plusWizardDamage, Player.petOwn3Open.Value == 1 ? Player.petOwnStatList[2].Value : 0);
        // Weapon and ring levels raise the shares that GetWeaponOwn and GetRingOwn return.
        AddTenths(stats, Stat.plusWeaponOwn, Player.petWeaponLev.Value);
        AddTenths(stats, Stat.plusRingOwn, Player.petRingLev.Value);
        for (int pet = 0; pet < Obtained.Length; pet++)
            if (Player.petObtainList[pet].Value == 1) stats.Add(Obtained[pet]);
    }

    /// <summary>Tenths of a percent.</summary>
    static void AddTenths(PlayerStatData stats, Stat stat, int tenths)
    {
        // 25 tenths become .025; zero or less adds nothing.
        if (tenths > 0) stats.Add(stat, tenths * .1f / 100);
    }
}
