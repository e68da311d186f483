namespace Tarnwick.Game.Features.Platform;

public sealed class AdTests : IDisposable
{
    readonly HeadlessGame _game = new();
    int _paid;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Only_who_stays_to_the_end_is_paid_and_once(bool leaves, int paid)
    {
        Ask();
        _game.Run(3);
        if (leaves) _game.Click(_game.Find<Button>("leave"));
        _game.Run(10);
        Assert.Equal((paid, paid, 0), (_paid, Player.sevenAdsCnt.Value, ZtAds.Ins.REWARDED_AD_TYPE));
        Assert.False(UI_Controller.Ins.IsWaiting);
        Assert.DoesNotContain(_game.Scene.Root.Kids, static node => node.Name == "break");
    }

    [Fact]
    public void Who_owns_the_ad_removal_is_paid_at_once()
    {
        Player.adFree.Value = 2;
        Ask();
        Assert.Equal((1, 1), (_paid, Player.sevenAdsCnt.Value));
    }

    [Fact]
    public void Without_a_network_she_is_told_and_loading_calms_down()
    {
        var source = new DeadSource();
        ZtAds.Ins.Source = source;
        Ask();
        _game.Run(5.1);
        Assert.Equal(TD.Text("TD/AD_POPUP_2"), Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open).Message);
        _game.Run(600);
        Assert.InRange(source.Loads, 5, 12);
        Assert.Equal(0, _paid);
    }

    public void Dispose() => _game.Dispose();

    void Ask()
    {
        ZtAds.Ins.Show_RewardedAd(4, () => _paid++);
        _game.Step();
    }

    sealed class DeadSource : AdSource
    {
        public int Loads;

        public override void Load(Action<bool> done)
        {
            Loads++;
            done(false);
        }
    }
}
