using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boosts;

public sealed class BoostTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly ServerInMemory _server = new();
    readonly HeldAd _ad = new();

    public BoostTests()
    {
        _server.Serve(_game, "guest");
        _game.Heartbeat();
        Player.questGuideNumber.Value = 202;
        _game.Game.Load(new GameScene());
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        ZtAds.Ins.Source = _ad;
        _game.Open(GameScenePopupIndex.BuffPopup);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _server.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void A_look_at_them_is_what_the_quest_asks() => Assert.True(QuestManager.instance.IsDone);

    [Fact]
    public void An_ad_pays_for_half_an_hour_of_play_three_times_a_day()
    {
        for (int ads = 1; ads <= Boost.MostADay; ads++)
        {
            Watch("Gold", isWatched: false);
            Assert.Equal((0, ads - 1), (Player.getGoldBuffTime.Value, Player.goldBuffCount.Value));
            Watch("Gold");
            Assert.Equal((Boost.Length, ads), (Player.getGoldBuffTime.Value, Player.goldBuffCount.Value));
            Assert.False(Start("Gold").Active);
            _game.Run(10);
            Assert.InRange(Player.getGoldBuffTime.Value, Boost.Length - 11, Boost.Length - 9);
            Player.getGoldBuffTime.Value = 1;
            _game.Run(1.1);
        }
        Assert.Equal((0, false), (Player.getGoldBuffTime.Value, Start("Gold").Active));

        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Heartbeat();
        _game.Step();
        Assert.True(Start("Gold").Active);
    }

    [Fact]
    public void A_new_day_during_an_ad_neither_takes_its_boost_nor_counts_it()
    {
        Player.damageBuffCount.Value = 2;
        _game.Click(Start("Damage"));
        _game.Run(.1);
        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Heartbeat();
        _ad.Closed!(true);
        Assert.Equal((Boost.Length, 0), (Player.getDamageBuffTime.Value, Player.damageBuffCount.Value));
    }

    [Fact]
    public void Endless_boosts_leave_no_ad_to_watch_and_no_time_to_pass()
    {
        Player.getItemBuffTime.Value = 600;
        Player.infinityBuff.Value = 2;
        _game.Run(3);
        Assert.DoesNotContain(Boost.All, static boost => !boost.Runs || boost.CanBegin);
        Assert.Equal((600, false), (Player.getItemBuffTime.Value, Start("Exp").Active));
    }

    DeedButton Start(string boost) => _game.Find<BoostCard>(boost).Find<DeedButton>("start");

    void Watch(string boost, bool isWatched = true)
    {
        _game.Click(Start(boost));
        _game.Run(.1);
        _ad.Closed!(isWatched);
        _game.Step();
    }
}
