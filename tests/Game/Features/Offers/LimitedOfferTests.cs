/*
 * Tests limited offers in a headless game: which slots exist, how a running offer counts down, and
 * what keeps one from being offered. Offers are started through ShopManager.OfferOnce,
 * LimitedOffers.CatchUp or LimitedOffers.GreetFirstUR, and the outcome is read back from the
 * shared LimitedOffers.Ins. Player data is a shared instance too, while _game supplies the clock
 * that the tests move forward.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

public sealed class LimitedOfferTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static LimitedOffers Offers => LimitedOffers.Ins;

    public void Dispose() => _game.Dispose();

    /// <summary>Slots are found by their place in the table, and each has saved values of its own.</summary>
    [Fact]
    public void Each_slot_has_a_product_and_an_end_of_its_own()
    {
        Assert.Equal(Enumerable.Range(0, 152), LimitedOffer.All.Select(static offer => offer.Slot));
        // Two slots with the same key would overwrite each other's saved end, so the 152 names
        // must stay distinct; the same goes for Bought.
        Assert.Equal(152, LimitedOffer.All.Select(static offer => offer.End.GetKeyName()).Distinct().Count());
        Assert.Equal(152, LimitedOffer.All.Select(static offer => offer.Bought.GetKeyName()).Distinct().Count());
        Assert.Equal(("vardolin_hot_7day", "vardolin_hot_char24", "vardolin_hot_char84"),
            (LimitedOffer.Of(46).Product, LimitedOffer.Of(25).Product, LimitedOffer.Of(122).Product));
    }

    [Fact]
    public void It_runs_out_by_the_clock_and_never_comes_back()
    {
        int told = 0;
        Offers.Changes.Listen(_ => told++);
        ShopManager.instance.OfferOnce(14);
        Assert.Equal((86400, 1, 14), (Offers.Next!.SecondsLeft, Offers.Count, Offers.Unseen!.Slot));

        // a machine that slept an hour has an hour less
        _game.Clock.Pass(TimeSpan.FromHours(1));
        // Asking for a full day again must not restart a running offer: 86400 - 3600 leaves 82800.
        ShopManager.instance.HotDealItemSetTime(14, 86400);
        Assert.Equal(82800, Offers.Next!.SecondsLeft);

        // With the hour above this makes 24, the whole life of the offer.
        _game.Clock.Pass(TimeSpan.FromHours(23));
        Offers.Review();
        // Two notices cover the whole run, so the repeated request for slot 14 added none beyond
        // them.
        Assert.Equal(2, told);
        ShopManager.instance.OfferOnce(14);
        Assert.Empty(Offers.Running);
    }

    [Fact]
    public void Its_window_closes_where_the_last_one_has_just_ended()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        _game.Open(GameScenePopupIndex.HotDealPopup);
        Assert.Equal(0, PopupManager.instance.PopupActiveCount());
    }

    [Fact]
    public void What_was_bought_is_not_offered_again()
    {
        LimitedOffer.Of(14).Bought.Value = 1;
        Player.adFree.Value = 1;
        ShopManager.instance.OfferOnce(14);
        // Slot 5 was not bought here; adFree = 1 is what rules it out.
        ShopManager.instance.OfferOnce(5);
        Assert.Empty(Offers.Running);
    }

    [Theory]
    [InlineData("stageClearIndex", 2000, "40 41 42 43 59 60 61 62 63")]
    [InlineData("sevenGoalRewardCnt", 6, "46")]
    [InlineData("puriGrowthLev", 299, "53")]
    [InlineData("puriGrowthLev", 300, "")]
    [InlineData("treeGrowthLev", 400, "72 73")]
    public void Growth_that_has_earned_an_offer_brings_it_at_the_start(string field, int value, string slots)
    {
        ((DB_PrefInt)typeof(DB_PlayerGameData).GetField(field)!.GetValue(Player)!).Value = value;
        // The rows at 299 and 300 show that growth can also end an offer's chance: slot 53 comes
        // at 299 and no longer at 300.
        LimitedOffers.CatchUp();
        Assert.Equal(slots, string.Join(' ', Offers.Running.Select(static offer => offer.Slot)));
    }

    [Fact]
    public void The_first_heroine_of_the_highest_rank_brings_one_that_is_not_counted()
    {
        CharacterGrant.Give(24);
        LimitedOffers.GreetFirstUR();
        Assert.Equal((0, 0), (Offers.Next!.Slot, Offers.Count));

        // Ending the greeting by hand shows that a second heroine, 25, does not bring it back.
        LimitedOffer.Of(0).End.Value = 0;
        CharacterGrant.Give(25);
        LimitedOffers.GreetFirstUR();
        Assert.Empty(Offers.Running);
    }
}
