using static Tarnwick.Game.Core.CharacterRank;

namespace Tarnwick.Game.Features.Summon;

public sealed class SummonKindTests : SummonTest
{
    const float Whole = 100.01f;

    /// <summary>Luck is saved as a row of numbers, so each draw has to take its own, on every device.</summary>
    [Fact]
    public void Things_take_two_numbers_each_first_for_the_rank()
    {
        Player.questGuideNumber.Value = 250;
        (Player.weaponSummonTicket.Value, Player.skillSummonTicket.Value, Player.weaponSummonLevel.Value) = (20, 20, 2);
        int[] weapons = Expect(Player.weaponSummonSeedValue, Player.weaponSummonSeedCount,
            static drawn => drawn < 45 ? 0 : drawn < 96.49f ? 1 : drawn < 99.99f ? 2 : drawn < 100 ? 3 : 0,
            static (seed, count) => Draw(seed, count, Whole) switch { < 40 => 0, < 70 => 1, < 90 => 2, _ => 3 });
        int[] skills = Expect(Player.skillSummonSeedValue, Player.skillSummonSeedCount,
            static drawn => drawn <= 60 ? 0 : drawn <= 90 ? 1 : drawn <= 95.8 ? 2 : drawn <= 99.4 ? 3 : drawn <= 99.9 ? 4 : 5,
            static (seed, count) => (int)Draw(seed, count, 4));
        Assert.Equal(weapons, Summon(SummonKind.Weapons, 20));
        Assert.Equal(skills, Summon(SummonKind.Skills, 20));
        Assert.Equal((40, 40), (Player.weaponSummonSeedCount.Value, Player.skillSummonSeedCount.Value));
    }

    [Fact]
    public void Heroines_take_one_number_for_the_rank_and_then_as_many_as_it_needs()
    {
        Player.characterSummonTicket.Value = 30;
        var (seed, count) = (Player.characterSummonSeedValue, Player.characterSummonSeedCount);
        int[] expected = [.. Enumerable.Range(0, 30).Select(_ =>
        {
            var rank = Draw(seed, count, Whole) < 80 ? C : R;
            int index;
            do index = (int)Draw(seed, count, 116);
            while (index > 115 || RankOf(index) != rank);
            return index;
        })];
        count.Value = 0;
        Assert.Equal(expected, Summon(SummonKind.Heroines, 30));
    }

    [Theory]
    [InlineData(0, C, R)]
    [InlineData(300, C, R, SR)]
    [InlineData(16_800, C, R, SR, UR)]
    public void Better_heroines_come_with_the_summon_level(int summons, params CharacterRank[] ranks)
    {
        var drawn = new HashSet<int>();
        for (int i = 0; i < 50; i++)
        {
            Veteran(summons);
            Player.characterSummonTicket.Value = 300;
            drawn.UnionWith(Summon(SummonKind.Heroines, 300));
        }
        Assert.Equal(ranks, drawn.Select(RankOf).Distinct().Order());
    }

    [Fact]
    public void The_heroine_of_a_pick_up_is_half_of_the_highest_rank()
    {
        Veteran(100_000);
        Settings.i_max_ur_no = 116;
        (Settings.i_pickup_idx[1], Settings.i_pickup_idx[2], Settings.i_pickup_idx[3]) = (60, 61, 62);
        foreach (var pickUp in new[] { SummonKind.PickUp1, SummonKind.EventPickUp })
        {
            Player.characterCount.ToList().ForEach(static copies => copies.Value = 0);
            for (int i = 0; i < 200; i++)
            {
                Player.characterPickUpTicket.Value = 300;
                Summon(pickUp, 300);
            }
            // 60,000 draws bring about 96 of the highest rank
            int all = Player.characterCount.Skip(24).Sum(static copies => copies.Value), her = Player.characterCount[pickUp.Heroine].Value;
            Assert.InRange(all, 60, 140);
            Assert.InRange((double)her / all, .35, .65);
        }
        Assert.Equal((0, 0), (Player.characterCount[60].Value, Player.characterCount[61].Value));
        Assert.Equal((15_000, 12_000, 0), (Player.pickupBuyCnt[0].Value, Player.pickupBuyCnt[2].Value, Player.sumPickUpTicketSummonCount.Value));
    }

    [Fact]
    public void Weapons_use_the_odds_of_before_and_rise_afterwards()
    {
        Player.questGuideNumber.Value = 250;
        (Player.weaponSummonTicket.Value, Player.vipAcc.Value) = (600, 3000);
        Assert.All(Summon(SummonKind.Weapons, 300), static index => Assert.InRange(index, 0, 7));
        Assert.Equal(new(3, 0, 400), SummonKind.Weapons.Progress);
        Assert.Equal((300, 300, 30), (Player.sumWeaponTicketSummonCount.Value, Player.repeatSummonWeapon.Value, Player.sevenWeaponSumCnt.Value));
        (Player.weaponSummonLevel.Value, Player.weaponSummonExp.Value) = (10, 14_999);
        Summon(SummonKind.Weapons, 10);
        Assert.Equal(new(12, 9, 5000), SummonKind.Weapons.Progress);
        Assert.Equal([1, 10, 30, 300], SummonKind.Weapons.AgainCounts);
    }

    [Theory]
    [InlineData("Heroines", "80 20 0 0|77.9 22 0.1 0|65 34 1 0|62 36 2 0|58 38.95 3 0.05|52 42.4 5.5 0.1|40 51.85 8 0.15")]
    [InlineData("Skills", "60 30 5.8 3.6 0.5 0.1")]
    [InlineData("ClassWeapons", "40 30 18 8 3.9 0.1")]
    public void Odds_are_told_as_they_are(string kind, string odds)
    {
        var told = (SummonKind)typeof(SummonKind).GetProperty(kind)!.GetValue(null)!;
        Assert.Equal(odds, string.Join('|', told.Odds.Select(static row => string.Join(' ', row.Select(Written)))));
        Assert.All(SummonKind.All.SelectMany(static all => all.Odds), static row => Assert.Equal(100, row.Sum()));

        static string Written(decimal share) => share.ToString("0.###", System.Globalization.CultureInfo.InvariantCulture);
    }

    [Fact]
    public void A_pick_up_that_has_no_readable_end_still_runs()
    {
        Settings.i_pickup_idx[1] = 30;
        Settings.s_pickup_endtime[1] = "2026.12.22 13:00";
        Assert.Equal(3600, SummonKind.PickUp1.SecondsLeft);
        Settings.s_pickup_endtime[1] = "soon";
        Assert.Equal((null, true), (SummonKind.PickUp1.SecondsLeft, SummonKind.PickUp1.Runs));
    }

    static int[] Summon(SummonKind kind, int count)
    {
        Assert.True(Summons.Summon(kind, count));
        Summons.OpenAll();
        return [.. Summons.Batch!.Cards.Select(static card => card.Index)];
    }

    static int[] Expect(DB_PrefInt seed, DB_PrefInt count, Func<float, int> rank, Func<DB_PrefInt, DB_PrefInt, int> place)
    {
        int[] expected = [.. Enumerable.Range(0, 20).Select(_ => rank(Draw(seed, count, Whole)) * 4 + place(seed, count))];
        count.Value = 0;
        return expected;
    }

    static float Draw(DB_PrefInt seed, DB_PrefInt count, float bound) => RandomSeed.RandomSeedValue(seed, count, 0, bound);

    static CharacterRank RankOf(int heroine) => CharacterInfoManager.instance.characters[heroine].characterRank;
}
