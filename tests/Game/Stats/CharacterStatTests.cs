/*
 * Checks what heroines, supporters, awakenings, teams, seals and collections add to the player's
 * stats. Each test writes levels and equipment into the player's data, has Sheet work out the
 * stats from only the sources it names, and compares the sums, often written as the factors they
 * come from.
 */
namespace Tarnwick.Game.Stats;

public class CharacterStatTests : StatTest
{
    /// <summary>
    /// The two owned heroines give 6 together, and fate level 50 raises that by half to 9.
    /// </summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(50, 9)]
    public void Owned_heroines_give_by_the_effect_that_fate_raises(int fateLevel, double damage)
    {
        Player.characterUnlockArr[37].Value = Player.characterUnlockArr[13].Value = 1;
        Player.fateLevel.Value = fateLevel;
        Assert.Equal(damage, Sheet(new FateStat(), new CharacterOwnStats())[Stat.multiplyDamage], 1e-5);
    }

    [Fact]
    public void Supporters_give_a_part_of_their_attack_and_more_when_they_fit_the_leader()
    {
        // a commander of the Empire with another one, one of the Forest, and a wizard of the Empire
        Set(Player.subCharacterEquipArr, 22, 14, 21, -1);
        // The attacks of the three add up to 298, of which a twentieth, 14.9, is given. The -1
        // leaves the fourth place empty.
        Gives(Sheet(new SupporterStat()),
            (Stat.originalPlusDamage, (90 + 85 + 123) * .05), (Stat.plusEarnItem, .4), (Stat.plusArmorBreak, 200));
    }

    [Theory]
    [InlineData(Warrior, Stat.multiplyStaminaSize, .05)]
    [InlineData(Wizard, Stat.lastMultiplyDamage, .02)]
    public void Each_class_of_leader_takes_something_else_from_supporters_of_her_own(int leader, Stat stat, double amount)
    {
        Player.equippedCharacter.Value = leader;
        // The leader's own number is used for the supporter as well, so the classes are sure to
        // match.
        Player.subCharacterEquipArr[2].Value = leader;
        Assert.Equal(amount, Sheet(new SupporterStat())[stat], 1e-6);
    }

    [Fact]
    public void An_awakened_leader_gives_by_class_and_rank()
    {
        Player.equippedCharacter.Value = 15;
        Player.characterAwakeningArr[15].Value = 7;
        // The last sum is 21 times .03, which makes .63.
        Gives(Sheet(new AwakeningStats()), (Stat.multiplyAttackSpeed, .3), (Stat.lastMultiplyDamage, .1), (Stat.plusCriticalPercent, .15),
            (Stat.multiplyStaminaSize, .1), (Stat.multiplyContinuousAttack, .15), (Stat.multiplyDamage, 21 * .03));
    }

    [Fact]
    public void Awakened_supporters_give_too_and_fate_raises_it_all()
    {
        Player.subCharacterEquipArr[3].Value = 26;
        Player.characterAwakeningArr[26].Value = 10;
        Player.fateLevel.Value = 30;
        var stats = Sheet(new FateStat(), new AwakeningStats());
        // Fate level 30 doesn't raise all by the same factor: skill damage and range grow by a
        // tenth, to 1.43 and .715, while the damage doubles from 1.5 to 3.
        Assert.Equal(1.3 * 1.1, stats[Stat.plusSkillDamage], 1e-5);
        Assert.Equal(.65 * 1.1, stats[Stat.multiplyAttackRange], 1e-5);
        Assert.Equal(50 * .03 * 2, stats[Stat.multiplyDamage], 1e-5);
    }

    [Theory]
    [InlineData(Warrior, 0)]
    [InlineData(Commander, 500)]
    [InlineData(Commander, 510)]
    public void A_team_is_reinforced_fully_up_to_level_500(int leader, int empireLevel)
    {
        Player.equippedCharacter.Value = leader;
        Player.empireTeamLevel.Value = empireLevel;
        // Levels beyond 500 add only .003 of damage each, so 510 gives 5.03, and the critical
        // damage stays at .5. A team at level 0 gives nothing.
        int above = Math.Max(empireLevel - 500, 0);
        (Stat, double)[] expected = empireLevel == 0 ? [] : [(Stat.multiplyDamage, 5 + above * .003), (Stat.plusCriticalDamage, .5)];
        Gives(Sheet(new TeamStats()), expected);
    }

    [Fact]
    public void Only_the_seal_of_the_leaders_class_counts()
    {
        Player.warriorSealLev.Value = 25;
        // The seal has its level, but the leader is not a warrior yet, so nothing is expected.
        Gives(Sheet(new SealStats()));

        Player.equippedCharacter.Value = Warrior;
        Gives(Sheet(new SealStats()), (Stat.originalPlusDamage, 18), (Stat.originalPlusAccuracy, 14), (Stat.plusCriticalPercent, .011),
            (Stat.plusCriticalDamage, .022), (Stat.multiplyAttackSpeed, .011), (Stat.multiplyContinuousAttack, .0105),
            (Stat.multiplystaminaRecoveryTime, .011), (Stat.multiplyMoveSpeed, .021), (Stat.multiplyDamage, .055), (Stat.plusAttackRange, .051));
    }

    /// <summary>
    /// This line opens at level 2 with 10 and gains 2 at level 12. The 14 that the warrior's seal
    /// gives at level 25 above fits the same steps, with the next one at 22.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 10)]
    [InlineData(11, 10)]
    [InlineData(12, 12)]
    public void A_seals_lines_open_one_by_one_and_grow_every_ten_levels(int level, double accuracy)
    {
        Player.commanderSealLev.Value = level;
        Assert.Equal(accuracy, Sheet(new SealStats())[Stat.originalPlusAccuracy]);
    }

    [Fact]
    public void Collections_give_from_their_first_level_on()
    {
        Player.characterCollectionList[5].Value = 5;
        Player.skillCollectionList[5].Value = 3;
        // Level 1 is the lowest that can show that a collection counts from its first level.
        Player.equipmentCollectionList[4].Value = 1;
        Gives(Sheet(new CollectionStat()), (Stat.multiplyAttackSpeed, .36), (Stat.plusMoveSpeed, 1.2), (Stat.lastMultiplyDamage, 1));
    }
}
