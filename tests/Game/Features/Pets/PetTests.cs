/*
 * Tests pets from the first egg to the friends who join a grown one. Missions allow Pet.Evolve,
 * the pet then strikes by itself during a fight, and a grown pet unlocks class levels, gates and
 * friends. The fight, its clock and the player data come from the FightTest base. Most tests write
 * the pet's grade and place into the data directly instead of earning them.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Pets;

public sealed class PetTests : FightTest
{
    [Fact]
    public void An_egg_hatches_after_two_missions_and_strikes_a_second_later_in_any_mode()
    {
        Hub.CheckPetContents();
        Fight(DungeonType.MINE);
        Assert.False(Pet.Evolve());
        Data.stageClearIndex.Value = 100;
        // One kill short of the second goal: the first mission pays and the second refuses. At 500
        // it is the other way round, as the first was already claimed.
        Data.killCount.Value = 499;
        Assert.Equal([true, false], PetMissions.Ins.Present.Select(static mission => mission.Claim()));
        Data.killCount.Value = 500;
        Assert.Equal([false, true], PetMissions.Ins.Present.Select(static mission => mission.Claim()));
        // what was done once counts
        Data.stageClearIndex.Value = 0;
        Run(3);
        // Without a pet no strikes fall, even though both missions are done.
        Assert.Equal(0, Heroine.petStrikes);

        Assert.True(Pet.Evolve());
        // Evolving uses the missions up: the second is unclaimed again for the next grade.
        Assert.Equal((0, 0, false), (Data.petGrade.Value, Data.petEquip.Value, PetMissions.Ins.Present[1].IsClaimed));
        Run(.98);
        Assert.Equal(0, Heroine.petStrikes);
        // Strikes fall once a second from the moment it hatches: none after .98 seconds, four
        // after .98 + 3.04 = 4.02.
        Run(3.04);
        Assert.Equal(4, Heroine.petStrikes);
    }

    [Fact]
    public void A_pet_that_has_lost_its_place_keeps_all_that_it_is()
    {
        (Data.petGrade.Value, Data.petEquip.Value, Data.petMissionList[1].Value, Data.petGoldDmg3Open.Value) = (4, -1, 1, 1);
        Hub.CheckPetContents();
        // Only the lost place, -1, is mended to 0; grade, mission progress and opened gate stay as
        // they were.
        Assert.Equal((4, 0, 1, 1), (Data.petGrade.Value, Data.petEquip.Value, Data.petMissionList[1].Value, Data.petGoldDmg3Open.Value));
    }

    [Theory]
    [InlineData(0, .5)]
    [InlineData(8, 3)]
    [InlineData(10, 5)]
    public void A_strike_takes_its_share_of_her_damage_from_the_front_enemy_alone(int grade, double share)
    {
        (Data.petGrade.Value, Data.petEquip.Value) = (grade, 0);
        Fight(DungeonType.NORMAL);
        Stats[Stat.damage] = 1000;
        Stats[Stat.skillDamage] = 2;
        // Without armor or evasion the loss is exactly the strike: 1000 x 2 x .5 = 1000 at grade
        // 0, and 10,000 at grade 10.
        foreach (var enemy in Enemies.currentWave) (enemy.hp, enemy.maxHp, enemy.armor, enemy.evasion) = (1_000_000, 1_000_000, 0, 0);
        // Her own attacks would blur the count. The 1.5 seconds that follow hold just one strike
        // of the pet.
        Heroine.StopAttack();
        Run(1.5);
        Assert.Equal([1_000_000 - (decimal)(2000 * share), 1_000_000, 1_000_000], Enemies.currentWave.Select(static enemy => enemy.hp));
    }

    /// <summary>
    /// From 19 to 20 the price grows about 3.1 times instead of 1.1, and from 20 to 21 by a tenth
    /// again. The prices are rounded: ten steps of a tenth give 259,374,246, but 259,374,300 is
    /// expected, so a more exact calculation would fail here.
    /// </summary>
    [Theory]
    [InlineData(0, 100_000_000)]
    [InlineData(10, 259_374_300)]
    [InlineData(19, 611_591_200)]
    [InlineData(20, 1_902_825_000)]
    [InlineData(21, 2_093_108_000)]
    [InlineData(100, 20_253_330_000_000)]
    public void A_level_costs_a_tenth_more_each_time_and_leaps_every_twenty(int level, long price) => Assert.Equal(price, PetLevel.PriceAt(level));

    [Fact]
    public void Growth_for_one_class_is_sold_once_it_is_opened_and_ends_at_its_highest_level()
    {
        var warriors = PetLevel.All[0];
        (Data.heroCoin.Value, Data.abilityDice.Value) = (long.MaxValue, PetLevel.Dice);
        // The dice are there but the pet is not grown, so nothing opens and the dice are kept for
        // the attempt below.
        Assert.False(warriors.Open());
        (Data.petGrade.Value, Data.petEquip.Value) = (PetGrade.Grown, 0);
        Assert.False(warriors.Buy());
        Assert.True(warriors.Open());
        Assert.False(warriors.Open());
        Assert.Equal(0, Data.abilityDice.Value);
        // Starting one below the top leaves room for a single sale; the next is refused although
        // coins remain.
        warriors.Level.Value = PetLevel.Highest - 1;
        Assert.True(warriors.Buy());
        Assert.False(warriors.Buy());
        Assert.Equal(PetLevel.Highest, Data.petOwnStatList[0].Value);
    }

    [Fact]
    public void What_the_pet_opens_elsewhere_is_paid_once()
    {
        (Data.petGrade.Value, Data.petEquip.Value) = (PetGrade.Grown, 0);
        (Data.money.Value, Data.enchantStone.Value, Data.heroCoin.Value) = (10_000_000_000_000_000, 100_000_000_000, 99_999_999_999);
        // The third gate refuses with 99,999,999,999 hero coins, one below a round hundred
        // billion, while the other two use up the money and the stones completely.
        Assert.Equal([true, true, false], PetGate.All.Select(static gate => gate.Open()));
        Assert.Equal([false, false, false], PetGate.All.Select(static gate => gate.Open()));
        Assert.Equal((1, 1, 0, 0, 0), (Data.petGoldDmg3Open.Value, Data.petStatMaxOpen.Value, Data.petTeamMaxOpen.Value, Data.money.Value, Data.enchantStone.Value));
    }

    [Fact]
    public void Friends_join_a_grown_pet_for_diamonds_or_with_their_heroine_but_never_for_nothing()
    {
        (Data.diamond.Value, Data.characterAwakeningArr[70].Value, Data.characterAwakeningArr[58].Value) = (15_000, 5, 4);
        Assert.DoesNotContain(PetFriend.All, static friend => friend.Join());
        (Data.petGrade.Value, Data.petEquip.Value) = (PetGrade.Grown, 0);
        // One friend takes the 15,000 diamonds and the other comes through an awakened heroine.
        // Join acts while the list is being filtered, so the friends are asked in the order of the
        // table.
        Assert.Equal([1, 7], PetFriend.All.Where(static friend => friend.Join()).Select(static friend => friend.Number));
        Assert.Equal((0, 15_000), (Data.diamond.Value, Data.accountAllSpendDiamond.Value));
        Assert.Equal([1, 7], PetFriend.All.Where(static friend => friend.TakeAlong()).Select(static friend => friend.Number));
        // Only friends who joined can be taken along, and the place holds one, so 7 has replaced
        // 1.
        Assert.Equal(7, Data.petEquip.Value);
    }
}
