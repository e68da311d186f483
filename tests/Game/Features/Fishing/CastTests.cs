/*
 * Checks the rules of fishing without its window: what a cast costs and draws, how the rod learns,
 * which waters open, how energy rests, how bait is sold, and that saved casts survive a kill. Each
 * test writes the player's values directly, calls the rule and reads the values back. A new
 * headless game for each test keeps them apart.
 */
namespace Tarnwick.Game.Features.Fishing;

public sealed class CastTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static Water Ponds => Water.All[1];
    /// <summary>
    /// How often each of the three random sequences was drawn from. They have to move together, one
    /// step a cast, whether or not a fish bites.
    /// </summary>
    static (int, int, int) Draws => (Player.fishingMissSeedCount.Value, Player.fishingRaritySeedCount.Value, Player.fishingNumSeedCount.Value);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_cast_takes_energy_and_bait_and_what_bites_is_counted_at_once()
    {
        (Player.fishDay.Value, Player.fishFood2.Value) = (900, 400);
        var bait = Bait.All[2];
        var caught = new List<Fish>();
        int misses = 0;
        // Throw returns null once something is lacking. The 400 bait run out before the 900
        // energy, so the loop ends after 400 casts with 500 energy left.
        while (Cast.Throw(Ponds, bait) is { } cast)
            if (cast.Fish is { } fish) caught.Add(fish);
            else misses++;
        Assert.Equal((500, 0, "Fishing/NoBait"), (Player.fishDay.Value, Player.fishFood2.Value, Cast.Lacks(bait)));
        Assert.Equal((400, 400, 400), Draws);
        Assert.InRange(misses, 15, 45);
        Assert.Equal(caught.CountBy(static fish => fish).ToDictionary(), Fish.All.Where(static fish => fish.Copies > 0).ToDictionary(static fish => fish, static fish => fish.Copies));
        // one in five bites everywhere
        Assert.InRange(caught.Count(static fish => fish.Water.IsAnywhere), 50, 105);
        Assert.All(caught, static fish => Assert.True(fish.Water.IsAnywhere || fish.Water == Ponds));
        int learned = caught.Sum(static fish => fish.Rarity.Experience);
        // Each level takes its experience away, so what was learned is the rest plus the cost of
        // the levels passed. The list covers the first seven, and the sum holds only up to there.
        Assert.Equal(learned, Player.fishingExp.Value + new[] { 100, 300, 600, 1000, 1500, 2000, 2500 }.Take(Rod.Level).Sum());
        Player.fishDay.Value = 0;
        Assert.Null(Cast.Throw(Ponds, Bait.Plain));
        // A refused cast must not draw, or the sequences would run ahead of the casts paid for.
        Assert.Equal((400, 400, 400), Draws);
    }

    [Fact]
    public void A_miss_costs_and_draws_the_same_and_teaches_nothing()
    {
        // Above 1, so that whatever is drawn counts as a miss.
        ZtGameSetting.Ins.f_fishing_rate_miss = 1.1f;
        Player.fishBoostPackBuyCnt.Value = 1;
        var cast = Cast.Throw(Ponds, Bait.Plain);
        Assert.Equal((new Cast(Ponds, null, .5f, false), 3), (cast, cast!.Seconds));
        Assert.Equal((99, 0, (1, 1, 1)), (Player.fishDay.Value, Player.fishingExp.Value, Draws));
        Assert.DoesNotContain(Fish.All, static fish => fish.Copies > 0);
    }

    [Theory]
    [InlineData(0, 99, 1, 0, 100)]
    [InlineData(0, 100, 1, 1, 1)]
    [InlineData(0, 90, 1000, 1, 990)]
    [InlineData(18, 23000, 1, 19, 1)]
    [InlineData(19, 1, 100, 19, 1)]
    public void The_rod_gains_a_level_once_it_has_more_than_that_takes(int level, int experience, int learned, int levelAfter, int left)
    {
        (Player.fishingLev.Value, Player.fishingExp.Value) = (level, experience);
        Assert.Equal(levelAfter > level, Rod.Learn(learned));
        Assert.Equal((levelAfter, left), (Rod.Level, Rod.Experience));
    }

    [Theory]
    [InlineData(8, 5000, 1)]
    [InlineData(9, 1499, 2)]
    [InlineData(9, 1500, 3)]
    [InlineData(9, 2000, 4)]
    public void Waters_open_with_the_rod_and_the_stage(int rod, int stage, int open)
    {
        (Player.fishingLev.Value, Player.stageClearIndex.Value) = (rod, stage);
        // Count calls Visit on each place, and the furthest that opened must be the present one
        // afterwards. Its number equals the count because the places open in order.
        Assert.Equal(open, Water.Places.Count(static water => water.Visit()));
        Assert.Equal(open, Water.Present.Number);
    }

    [Theory]
    [InlineData(30_000, 0, 2, 840, 2, 32_160)]
    [InlineData(30_400, 0, 1, 160, 1, 31_480)]
    [InlineData(31_321, 0, 0, 1, 0, 31_321)]
    [InlineData(0, 0, 30, 0, 30, 32_400)]
    [InlineData(10_800, 100, 20, 1080, 20, 32_400)]
    [InlineData(9_720, 100, 21, 1080, 0, 9_720)]
    [InlineData(31_320, 112, 1, 1080, 0, 31_320)]
    [InlineData(40_000, 0, 0, 1080, 0, 40_000)]
    public void Energy_rests_by_the_clock_and_a_claim_keeps_the_time_towards_the_next(int toEnd, int claimedToday, int rested, int toNext, int claimed, int toEndAfter)
    {
        Player.fishDayRec.Value = ZtTime.Ins.GetEpochTimeForDBSave(toEnd);
        Player.fishDayRecCnt.Value = claimedToday;
        Assert.Equal((rested, toNext), (FishingEnergy.Rested, FishingEnergy.SecondsToNext));
        Assert.Equal(claimed > 0, FishingEnergy.Claim());
        Assert.Equal((100 + claimed, claimedToday + claimed), (Player.fishDay.Value, Player.fishDayRecCnt.Value));
        Assert.Equal(toEndAfter, ZtTime.Ins.GetRestOfTimeSec_ToEnd(Player.fishDayRec.Value));
    }

    [Fact]
    public void Bait_is_sold_for_diamonds_so_many_a_day()
    {
        var royal = Bait.All[3];
        Player.diamond.Value = 1_649;
        Assert.True(royal.Buy(9));
        // One piece costs 150: nine leave 299 of the 1,649, one short of two more. Ten bought in
        // all make the 1,500 spent.
        Assert.False(royal.Buy(2));
        Player.diamond.Value = 149;
        Assert.False(royal.Buy(1));
        Player.diamond.Value = 150;
        Assert.True(royal.Buy(1));
        Assert.False(royal.Buy(1));
        Assert.Equal((0, 10, 10, 1_500), (Player.diamond.Value, royal.Stock, Player.fishShopLimit[2].Value, Player.accountAllSpendDiamond.Value));
    }

    [Fact]
    public void A_kill_at_any_moment_leaves_whole_casts()
    {
        string folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;
        // The folder is kept from run to run, so the later runs go on from what the earlier ones
        // saved.
        foreach (int casts in new[] { 700, 1_111, 23 })
        {
            KilledAngler.Run(folder, casts);
            var (saved, replayed) = KilledAngler.Compare(folder);
            Assert.Equal(replayed, saved);
            Assert.False(saved.StartsWith("0 ", StringComparison.Ordinal));
        }
        Directory.Delete(folder, true);
    }
}
