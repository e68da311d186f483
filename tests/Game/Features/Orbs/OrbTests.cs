/*
 * Tests the rules of orbs without a window: daily stones, the making of an orb, slots, the shop
 * and the default chances. A making runs from Begin, which takes a stone, through Choose and Try
 * to Place, Dismantle or Leave, and its state lives in saved player values. Tests therefore set
 * fields such as orbUpA, orbUpB or orbUpCnt directly to reach a state. Where a result must not
 * depend on luck, they use steps with a chance of 1 or full sides.
 */
namespace Tarnwick.Game.Features.Orbs;

public sealed class OrbTests : CoreTest
{
    /// <summary>
    /// One more than the ten tries of an orb, which leaves room for the one that can be bought.
    /// </summary>
    const int DrawsOfOrb = 11;

    static OrbMaking Making => OrbMaking.Ins;
    static OrbSlot First => OrbSlot.All[0];

    [Theory]
    [InlineData(399, 1)]
    [InlineData(400, 2)]
    [InlineData(1000, 3)]
    public void Stones_come_once_a_day(int level, int stones)
    {
        Data.orbGrowthLev.Value = level;
        Assert.Equal(stones, OrbStones.Claim()?.itemCount);
        Assert.Null(OrbStones.Claim());
        Assert.Equal(stones, Data.orbStone.Value);
    }

    [Fact]
    public void An_orb_left_half_made_is_taken_up_again_and_only_a_better_one_is_placed()
    {
        Data.orbStone.Value = 2;
        Assert.True(Making.Begin());
        // A refused Begin must not take the second stone, because it is needed for the orb made
        // after the restart.
        Assert.False(Making.Begin());
        Assert.False(Making.Place());
        // The second slot is closed while the first holds no good orb.
        Assert.False(Making.Choose(OrbSlot.All[1]));
        Assert.True(Making.Choose(First));
        // The first step of either side in this slot has a chance of 1, so both tries succeed:
        // quality 1 + 1 = 2, and 10 - 2 = 8 tries are left.
        Assert.True(Making.Try(Making.Sun));
        Assert.True(Making.Try(Making.Moon));

        Restart();
        Assert.Equal((First, 8, 2), (Making.Slot, Making.TriesLeft, Making.Quality));
        Assert.True(Making.Place());
        Assert.Equal((2, false), (First.Quality.Value, Making.IsUnderWay));

        Assert.True(Making.Begin());
        Assert.True(Making.Choose(First));
        Assert.True(Making.Try(Making.Moon));
        // Quality 1 does not beat the 2 already placed, so the orb can only be dismantled, here
        // for one piece of dust.
        Assert.False(Making.Place());
        Assert.Equal(1, Making.Dismantle()?.itemCount);
        Assert.Equal((2, 1, 0), (First.Quality.Value, Data.orbDust.Value, Data.orbStone.Value));
        Assert.Null(Making.Dismantle());
    }

    [Fact]
    public void A_slot_with_a_perfect_orb_takes_no_other()
    {
        Data.orbStone.Value = 2;
        First.Quality.Value = OrbSlot.BestQuality;
        Assert.True(Making.Begin());
        Assert.False(Making.Choose(First));
        Assert.True(Making.Choose(OrbSlot.All[1]));
        Making.Dismantle();
        foreach (var slot in OrbSlot.All) slot.Quality.Value = OrbSlot.BestQuality;
        // With no slot left to improve, Begin refuses and keeps the stone: 2 less the one used
        // above is 1.
        Assert.False(Making.Begin());
        Assert.Equal(1, Data.orbStone.Value);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(10, false)]
    [InlineData(10, true)]
    public void However_long_an_orb_was_tried_the_next_one_has_the_same_luck(int tries, bool adds)
    {
        (Data.orbStone.Value, Data.orbDust.Value) = (1, OrbMaking.PriceOfTry);
        Making.Begin();
        Making.Choose(First);
        // A full side refuses tries, so the loop moves on to the moon; otherwise fewer tries would
        // be used than intended.
        for (int i = 0; i < tries; i++) Making.Try(Making.Sun.IsFull ? Making.Moon : Making.Sun);
        Assert.Equal(adds, adds && Making.AddTry());
        Making.Dismantle();
        // Ending an orb brings both counters to the same place however many draws were used, so
        // the luck of the next orb cannot be shifted by trying more or less.
        Assert.Equal((DrawsOfOrb, DrawsOfOrb), (Data.orbASeedCount.Value, Data.orbBSeedCount.Value));
    }

    [Fact]
    public void Each_help_can_be_bought_once_an_orb_and_the_next_one_has_both_again()
    {
        (Data.orbStone.Value, Data.orbDust.Value, Data.orbSlot[0].Value) = (2, 100, 6);
        Making.Begin();
        Assert.False(Making.Double());
        Making.Choose(OrbSlot.All[1]);
        Assert.True(Making.Double());
        Assert.False(Making.Double());
        // The plain chance at this step is .9, and doubling stops at 1.
        Assert.Equal(1, Making.ChanceOf(Making.Sun));
        Making.Try(Making.Sun);
        // Doubling lasts for one try and costs 15 dust, 100 - 15 = 85. The moon is back at .9.
        Assert.Equal((.9f, 85), (Making.ChanceOf(Making.Moon), Data.orbDust.Value));
        Assert.False(Making.CanDouble || Making.AddTry());

        // all tries were in vain
        (Data.orbUpCnt.Value, Data.orbUpA.Value, Data.orbSlot[0].Value, Data.orbSel.Value) = (1, 0, 9, 4);
        while (Making.Try(Making.Sun)) (Data.orbUpCnt.Value, Data.orbUpA.Value) = (1, 0);
        // Try returns whether the step succeeded. The loop above gives the last try back after
        // every success, so it ends with a failure and no tries left, the state in which AddTry is
        // allowed.
        Assert.True(Making.IsUnderWay && Making.AddTry());
        // The added try costs 20 dust, 85 - 20 = 65.
        Assert.Equal((1, 65), (Making.TriesLeft, Data.orbDust.Value));
        while (Making.Try(Making.Sun)) (Data.orbUpCnt.Value, Data.orbUpA.Value) = (1, 0);
        Assert.False(Making.AddTry());
        Making.Leave();
        Assert.False(Making.IsUnderWay);

        Assert.True(Making.Begin());
        Making.Choose(First);
        // the first step of this slot always succeeds
        Assert.False(Making.CanDouble);
        // From the second step the chance is .8, so there is something to double again.
        Data.orbUpA.Value = 1;
        Assert.True(Making.CanDouble);
        Data.orbUpCnt.Value = 0;
        Assert.True(Making.CanAddTry);
    }

    [Fact]
    public void A_full_side_takes_no_try()
    {
        Data.orbStone.Value = 1;
        Making.Begin();
        Making.Choose(First);
        Data.orbUpA.Value = OrbSide.MostSteps;
        Assert.False(Making.Try(Making.Sun));
        // A refused try uses up neither a try nor a draw.
        Assert.Equal((OrbMaking.Tries, 0), (Making.TriesLeft, Data.orbASeedCount.Value));
    }

    [Fact]
    public void Every_slot_has_five_bonuses_and_opens_with_a_good_orb_in_the_one_before()
    {
        Assert.All(OrbSlot.All, static slot => Assert.Equal([2, 4, 6, 8, 10], slot.Bonuses.Select(static bonus => bonus.FromGrade)));
        Data.orbSlot[1].Value = 5;
        Assert.False(OrbSlot.All[2].IsOpen);
        Data.orbSlot[1].Value = 6;
        Assert.True(OrbSlot.All[2].IsOpen);
        // Two grades share a picture, numbered by half the grade rounded down: 9 gives orb_4 and
        // 10 gives orb_5.
        Assert.Equal(["orb_0", "orb_0", "orb_1", "orb_4", "orb_5"], new[] { 0, 1, 3, 9, 10 }.Select(OrbSlot.PictureOf));
    }

    [Theory]
    [InlineData(0, 9, 0)]
    [InlineData(0, 10, 1)]
    [InlineData(2, 29_999, 0)]
    [InlineData(3, 300_000, 100)]
    public void The_shop_takes_its_whole_price_or_sells_nothing(int trade, int owned, int brought)
    {
        var (price, brings) = OrbTrade.All[trade];
        GoodsKind.Of(price.Kind).Add(owned);
        Assert.Equal(brought > 0, OrbTrade.All[trade].Buy() != null);
        // A sale leaves nothing here because each successful row owns exactly the price; a refused
        // one leaves the goods untouched, as with 29,999.
        Assert.Equal((brought, brought > 0 ? 0 : owned), (GoodsKind.Of(brings.Kind).Amount, GoodsKind.Of(price.Kind).Amount));
    }

    [Fact]
    public void The_defaults_of_the_chances_fall_from_step_to_step()
    {
        // The last entry is 0 because a side that already has five steps cannot rise further.
        Assert.Equal([1, .8f, .45f, .35f, .25f, 0], Enumerable.Range(0, 6).Select(First.ChanceAt));
        Assert.Equal([.5f, .4f, .25f, .1f, .05f, 0], Enumerable.Range(0, 6).Select(OrbSlot.All[4].ChanceAt));
    }
}
