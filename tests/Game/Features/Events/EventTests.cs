using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

public sealed class EventTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly ServerInMemory _server = new();

    public EventTests()
    {
        _server.Serve(_game, "guest");
        _game.Heartbeat();
        Player.questGuideNumber.Value = 253;
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _server.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void A_new_day_during_an_ad_neither_takes_its_reward_nor_counts_it()
    {
        Player.dailyKillCount.Value = 350;
        Player.dailyKillAdsRewardEarned.Value = 1;
        var ad = new HeldAd();
        ZtAds.Ins.Source = ad;
        Open(EventTab.Kills);
        _game.Click(_game.Find<GiftTag>("ad 1").Find<DeedButton>("again"));
        _game.Run(.1);

        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Heartbeat();
        Player.dailyKillCount.Value = 120;
        Assert.Equal(0, Player.diamond.Value);
        ad.Closed!(true);
        Assert.Equal((100, 0), (Player.diamond.Value, Player.dailyKillAdsRewardEarned.Value));
        Assert.Equal(ClaimState.Ready, KillsOfDay.ByAd.StateOf(0));
    }

    [Fact]
    public void At_midnight_the_open_window_shows_the_new_day()
    {
        Player.dailyKillCount.Value = 350;
        Player.attendanceCount.Value = 1;
        Open(EventTab.Kills);
        Assert.Equal("350", _game.Find<KillsPage>().Find<Label>("now").Text);
        _game.Click(_game.Find<GiftTag>("free 0").Find<DeedButton>("claim"));
        Assert.Equal((1, 1), (Player.luckyBox.Value, Player.dailyKillRewardEarned.Value));
        _game.Close(GameScenePopupIndex.ItemEarnPopup);

        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Heartbeat();
        _game.Run(.1);
        Assert.Equal("0", _game.Find<KillsPage>().Find<Label>("now").Text);
        Assert.False(_game.Find<Lantern>().IsLit);

        Open(EventTab.Gifts);
        Assert.Equal("2 / 7", _game.Find<GiftsPage>().Find<Label>("now").Text);
    }

    /// <summary>Thirty days with an hour of play each: first the newcomer's gifts, then rounds of seven.</summary>
    [Fact]
    public void Every_day_has_one_gift_and_none_is_paid_twice()
    {
        (Player.attendanceCount.Value, Player.diamond.Value) = (1, 0);
        int copies = Player.characterCount[15].Value;
        for (int day = 1; day <= 7; day++)
        {
            Assert.Equal(1, DayGifts.Newcomer.Waiting);
            DayGifts.Claim(day - 1);
            DayGifts.ClaimAll();
            Assert.Equal(day, Player.noobDailyRewardCount.Value);
            Player.attendanceCount.Value++;
        }
        Assert.Equal((13_000, copies + 1, 3300, 300), (Player.diamond.Value, Player.characterCount[15].Value, Player.characterSummonTicket.Value, Player.skillSummonTicket.Value));

        (Player.repeatDailyCount.Value, Player.repeatDailyTimer.Value) = (2, 60);
        DayGifts.Claim(1);
        Assert.Equal((0, 60), (Player.repeatDailyRwdCount.Value, Player.repeatDailyTimer.Value));
        DayGifts.Claim(0);
        DayGifts.Claim(1);
        DayGifts.Claim(2);
        Assert.Equal((2, -1, 60), (Player.repeatDailyRwdCount.Value, Player.repeatDailyTimer.Value, DayGifts.Played));
    }

    [Fact]
    public void Without_ads_all_gifts_of_the_kills_come_at_once()
    {
        (Player.dailyKillCount.Value, Player.adFree.Value, Player.sevenAdsCnt.Value) = (600, 2, 0);
        KillsOfDay.ClaimAll();
        Assert.Equal((3, 3, 3), (Player.dailyKillRewardEarned.Value, Player.dailyKillAdsRewardEarned.Value, Player.sevenAdsCnt.Value));
        Assert.Equal((2, 300, 10), (Player.luckyBox.Value, Player.diamond.Value, Player.weaponSummonTicket.Value));
        KillsOfDay.ClaimAll();
        Assert.Equal(300, Player.diamond.Value);
    }

    [Theory]
    [InlineData(0f, 0, "Diamond 100000")]
    [InlineData(.1f, 0, "CharacterTicket 100")]
    [InlineData(9.1f, 99, "EnchantStone 300000")]
    [InlineData(9.1f, 100, "EnchantStone 689219")]
    [InlineData(86.1f, 0, "LuckyBox 1")]
    [InlineData(100f, 0, "nothing")]
    [InlineData(100.01f, 0, "nothing")]
    public void A_draw_finds_what_its_band_holds(float drawn, int stage, string finds)
    {
        Player.stageClearIndex.Value = stage;
        Assert.Equal(finds, LuckyBoxes.In(drawn) is { } gift ? $"{gift.Kind} {gift.Count}" : "nothing");
    }

    [Fact]
    public void Boxes_are_opened_only_if_there_are_enough()
    {
        (Player.luckyBox.Value, Player.sevenGachaEventCnt.Value) = (9, 3);
        Assert.False(LuckyBoxes.Open(10));
        Assert.Equal((9, 0), (Player.luckyBox.Value, Player.eventSummonSeedCount.Value));
        Player.luckyBox.Value = 10;
        Assert.True(LuckyBoxes.Open(10));
        Assert.Equal((13, 10), (Player.sevenGachaEventCnt.Value, Player.eventSummonSeedCount.Value));
        Assert.Equal(ItemEarnPopup.itemEarnDataList.Where(static found => found.item == "luckyBox").Sum(static found => found.itemCount), Player.luckyBox.Value);
    }

    [Fact]
    public void The_exchange_calls_the_heroines_of_these_weeks_up_to_their_limit()
    {
        Today.Ins.rotationEvtWeek = Player.currentEventRotationNum.Value = 2;
        Player.rotationEventGoods.Value = 2999;
        Assert.False(FeaturedHeroine.UR.Call());
        Player.rotationEventGoods.Value = 4800;
        Assert.Equal([true, false], [FeaturedHeroine.UR.Call(), FeaturedHeroine.UR.Call()]);
        Assert.Equal(5, Enumerable.Range(0, 9).Count(static _ => FeaturedHeroine.SR.Call()));
        Assert.Equal((300, 1, 5), (Player.rotationEventGoods.Value, Player.characterCount[24].Value, Player.characterCount[21].Value));

        (ZtGameSetting.Ins.i_event_rotation_no, ZtGameSetting.Ins.i_rot_idx_sr) = (20, -1);
        (Player.currentEventRotationNum.Value, Player.rota2BuyCount.Value) = (20, 0);
        Assert.False(FeaturedHeroine.SR.Call());
        Assert.Equal(300, Player.rotationEventGoods.Value);
    }

    void Open(int tab) => _game.Open(GameScenePopupIndex.EventPopup, tab);
}
