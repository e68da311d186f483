/*
 * Tests the wheel's daily limit, its rest and its payout, then how the roulette window shows a
 * spin, and last the soul box. Tests of the rules call Wheel and SoulBox directly on a headless
 * game; those about the window first add a WindowLayer and open the popup. Opening it sets
 * Wheel.Ins.Shows, the callback that receives the drawn spin, and closing it clears that again.
 */
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Features.SoulBoxes;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

public sealed class WheelTests : IDisposable
{
    const int Pause = 300;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static RoulettePopup Window => PopupManager.instance.Find<RoulettePopup>(GameScenePopupIndex.RoulettePopup);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_spins_a_day_are_free_three_cost_an_ad_and_each_is_followed_by_a_rest()
    {
        int ads = 0;
        ZtAds.Ins.Source = new TakenAds(() => ads++);
        for (int spin = 1; spin <= 6; spin++)
        {
            // Three presses in a row must count as one spin, since the first begins the rest that
            // turns the others away.
            for (int press = 0; press < 3; press++) Wheel.Ins.Press();
            _game.Run(.1);
            // Spin 3 expects three used and one ad; spin 6 stays at five used and three ads,
            // because the day's spins are spent.
            Assert.Equal((Math.Min(spin, 5), Math.Clamp(spin - 2, 0, 3)), (Wheel.Used, ads));
            Assert.Equal(Math.Min(spin, 5), Player.rouletteSeedCount.Value);
            _game.Clock.Pass(TimeSpan.FromSeconds(Pause));
        }
    }

    [Fact]
    public void A_clock_that_was_set_back_locks_it_no_longer_than_a_rest()
    {
        // The saved time lies far beyond one rest, as it would after the clock was set back;
        // SecondsLeft must still be capped at Pause.
        Player.rTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(90_000);
        Assert.Equal(Pause, Wheel.SecondsLeft);
        _game.Clock.Pass(TimeSpan.FromSeconds(Pause));
        Assert.True(Wheel.IsReady);
    }

    /// <summary>
    /// The last number is the amount owned afterwards, not the gain. Mail code 777 pays no
    /// diamonds, yet the spin is used up.
    /// </summary>
    [Theory]
    [InlineData(101, 7, "money", 7)]
    [InlineData(102, 1000, "diamond", 1000)]
    [InlineData(205, 2, "diceDungeonKey", 5)]
    [InlineData(777, 9, "diamond", 0)]
    public void A_field_pays_what_the_server_has_put_there(int mail, int count, string field, int owned)
    {
        // All ten fields get the same prize, so the result doesn't depend on which one is drawn.
        for (int i = 0; i < 10; i++) Settings(i, mail, count);
        decimal Owned() => ((ISavedAmount)typeof(DB_PlayerGameData).GetField(field)!.GetValue(Player)!).Amount;
        Wheel.Ins.Press();
        Assert.Equal((owned, 1), (Owned(), Wheel.Used));
    }

    [Fact]
    public void The_light_ends_on_the_prize_which_is_hers_before()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        _game.Open(GameScenePopupIndex.RoulettePopup);
        Spin? spin = null;
        var shows = Wheel.Ins.Shows!;
        // The window's own callback is wrapped to catch the drawn spin and still runs, so the
        // animation goes on as usual.
        Wheel.Ins.Shows = drawn => shows(spin = drawn);
        _game.Click(Window.Find<Button>("main"));
        Assert.NotNull(spin);
        // Going back must not close the window while the light is running.
        PopupManager.instance.GoBack();
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.RoulettePopup));
        // The cap of 600 steps ends the loop even if the popup manager is never released.
        for (int i = 0; i < 600 && PopupManager.instance.IsHeld; i++) _game.Step();
        Assert.Equal(spin.Field, Window.Find<LampWheel>().Lit);
        Assert.Equal(spin.Rewards, ItemEarnPopup.itemEarnDataList);
    }

    [Fact]
    public void However_the_wheel_closes_the_keys_come_back_and_the_prize_is_told()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        _game.Open(GameScenePopupIndex.RoulettePopup);
        _game.Click(Window.Find<Button>("main"));
        Assert.True(PopupManager.instance.IsHeld);
        // Closing in mid-run must release the hold and still leave the popup that tells the prize.
        PopupManager.instance.HidePopupAll();
        _game.Run(1);
        Assert.False(PopupManager.instance.IsHeld);
        Assert.Null(Wheel.Ins.Shows);
        Assert.Equal([GameScenePopupIndex.ItemEarnPopup], PopupManager.instance.popupGoStack);
    }

    [Theory]
    [InlineData(.1, "characterTicket", 100)]
    [InlineData(.2, "diamond", 3000)]
    [InlineData(19.99, "characterTicket", 30)]
    [InlineData(40, "accessoryTicket", 10)]
    [InlineData(100, "characterTicket", 10)]
    public void A_soul_box_holds_what_its_table_says(double drawn, string item, int count) =>
        Assert.Equal(new(item, count), SoulBox.PrizeAt((decimal)drawn).Reward);

    [Fact]
    public void A_soul_box_opens_once_five_floors_have_filled_it()
    {
        // Nine floors fill one box and leave 9 - 5 = 4, so the second press opens the info window
        // instead.
        Player.repeatBoxSoulTowerCnt.Value = 9;
        SoulBox.Press();
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup));
        SoulBox.Press();
        Assert.Equal(4, SoulBox.Counted);
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.SoulBoxInfoPopup));
        Assert.Equal(0, Player.accountAllGetDiamond.Value);
    }

    static void Settings(int field, int mail, int count)
    {
        ZtGameSetting.Ins.i_roulette_mailcode[field] = mail;
        ZtGameSetting.Ins.i_roulette_value[field] = count;
    }

    sealed class TakenAds(Action taken) : AdSource
    {
        /// <summary>
        /// Counts the ad and reports it as watched at once, so the spin it pays for needs no
        /// waiting.
        /// </summary>
        public override void Show(Action<bool> closed)
        {
            taken();
            closed(true);
        }
    }
}
