/*
 * Tests the rewards for days with a purchase: how days are counted, claimed in order and started
 * over after seven or after two weeks. The Buy helper feeds PurchaseDays.Count, Claim pays a day's
 * reward into the player data, and Review closes a round whose time is up. The last test does the
 * same through the panel.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

public sealed class PurchaseDayTests : IDisposable
{
    readonly HeadlessGame _game = new();

    /// <summary>
    /// The _game field is created before this body runs, so Review already finds a game and opens a
    /// round for each test.
    /// </summary>
    public PurchaseDayTests() => PurchaseDays.Review();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_day_counts_once_and_pays_in_order()
    {
        Buy(days: 3);
        // Buy cleared sevenBuyDone before each of its counts. Without that, another purchase on
        // the same day adds nothing and the count stays at 3.
        PurchaseDays.Count();
        Assert.Equal(3, PurchaseDays.Counted);

        // Day 2 is reached but day 1 is not yet claimed, so nothing is paid.
        Assert.Null(PurchaseDays.Claim(2));
        Assert.Equal(new("diamond", 1000), PurchaseDays.Claim(1));
        Assert.Equal(1000, Player.diamond.Value);
        Assert.Equal(new("characterSR", 5, 22), PurchaseDays.Claim(2));
        Assert.Equal((1, 1, 5), (Player.characterUnlockArr[22].Value, Player.characterLevelArr[22].Value, Player.characterCount[22].Value));
        Assert.Null(PurchaseDays.Claim(2));
        Assert.NotNull(PurchaseDays.Claim(3));
        Assert.Null(PurchaseDays.Claim(4));
    }

    [Fact]
    public void The_seventh_brings_a_heroine_and_the_next_seven()
    {
        Buy(days: 8);
        _game.Clock.Pass(TimeSpan.FromDays(9));
        for (int day = 1; day < 7; day++) PurchaseDays.Claim(day);
        int draws = Player.ultrarareSummonSeedCount.Value;
        Assert.InRange(PurchaseDays.Claim(7)!.characterIndex, 24, 36);
        Assert.Equal(draws + 1, Player.ultrarareSummonSeedCount.Value);
        // The seventh claim starts a new round at once: the eighth counted day is not carried
        // over, and the time left is a full 14 days although nine had passed.
        Assert.Equal((0, 0, 14 * 86400), (PurchaseDays.Counted, PurchaseDays.Claimed, PurchaseDays.SecondsLeft));
    }

    [Fact]
    public void What_nobody_claimed_ends_with_its_two_weeks()
    {
        Buy(days: 2);
        _game.Clock.Pass(TimeSpan.FromDays(14));
        // Claim refuses by the clock itself, before Review has cleared the old round.
        Assert.Null(PurchaseDays.Claim(1));
        PurchaseDays.Review();
        Assert.Equal((0, 14 * 86400), (PurchaseDays.Counted, PurchaseDays.SecondsLeft));
        Assert.Equal(0, Player.diamond.Value);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void The_panel_claims_what_is_due(string language)
    {
        _game.Scene.Terms.Language = language;
        Buy(days: 3);
        PurchaseDays.Claim(1);
        var panel = _game.Scene.Root.Add(new PurchaseDaysPanel { X = 40, Y = 40, Width = 1420 });
        _game.Run(.2);
        _game.Click(panel.Find<RewardTile>("day 2").Find<DeedButton>("claim"));
        _game.Run(.2);
        Assert.Equal((2, 5), (PurchaseDays.Claimed, Player.characterCount[22].Value));
        Screens.Check(_game, panel, $"purchase-days-{language}", 1920, 1080);
    }

    /// <summary>
    /// Clearing sevenBuyDone makes the next count pass as a new day without moving the clock, so
    /// tests control the two weeks separately.
    /// </summary>
    static void Buy(int days)
    {
        for (int day = 0; day < days; day++)
        {
            Player.sevenBuyDone.Value = 0;
            PurchaseDays.Count();
        }
    }
}
