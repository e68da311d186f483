using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Platform;

/// <summary>Shows rewarded ads and pays for those that were watched to their end. An owner of the ad removal is paid at once.</summary>
public sealed class ZtAds
{
    const int Tries = 5, AdOffer = 5;
    const double FirstPause = 1, LongestPause = 300;

    bool _isLoaded, _isLoading, _waitsToLoad;
    double _pause = FirstPause;
    Action? _reward;

    public static ZtAds Ins => RunningGame.Current.Get<ZtAds>();

    public AdSource Source { get; set; } = new();

    /// <summary>What the ad in progress pays for; 0 without one.</summary>
    public int REWARDED_AD_TYPE { get; private set; }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool OwnsAdRemoval => Player.adFree.Value > 1;

    /// <summary>These ads know nothing about the player, so that she needn't be asked.</summary>
    public void InitializeAdsConsent()
    {
        if (!OwnsAdRemoval) Load();
    }

    /// <param name="rewardFunction">Called once, and only when the ad was watched to its end.</param>
    public void Show_RewardedAd(int AD_TYPE, Action rewardFunction)
    {
        // a bouncing mouse asks twice
        if (UI_Controller.Ins.IsAway) return;
        REWARDED_AD_TYPE = AD_TYPE;
        _reward = rewardFunction;
        if (OwnsAdRemoval) ReceiveAdReward();
        else RunningGame.Current.Get<Scene>().Tasks.Run(ShowWhenLoaded(rewardFunction));
    }

    IEnumerator<Wait> ShowWhenLoaded(Action reward)
    {
        Load();
        if (!_isLoaded) UI_Controller.Ins.ShowProgressBar_GameService(Tries);
        // real time, like the wait that the player sees: the fight may stand still meanwhile
        for (int i = 0; i < Tries && !_isLoaded; i++) yield return Wait.RealSeconds(1);
        // another request has taken its place
        if (_reward != reward) yield break;
        UI_Controller.Ins.DismissProgressBar_GameService();
        if (_isLoaded) Show();
        else
        {
            Forget();
            UI_PopUp.MakePopUp_OK(TD.AD_POPUP_1, TD.AD_POPUP_2, false);
        }
    }

    void Show()
    {
        _isLoaded = false;
        Source.Show(wasWatched =>
        {
            if (wasWatched)
            {
                ReceiveAdReward();
                // the first ad brings an offer to be rid of them
                ShopManager.instance.OfferOnce(AdOffer);
            }
            else Forget();
            if (!OwnsAdRemoval) Load();
        });
    }

    void ReceiveAdReward()
    {
        var reward = _reward;
        Forget();
        reward?.Invoke();
        Player.sevenAdsCnt.Value++;
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }

    void Forget()
    {
        REWARDED_AD_TYPE = 0;
        _reward = null;
    }

    void Load()
    {
        if (_isLoaded || _isLoading) return;
        _isLoading = true;
        Source.Load(TakeLoaded);
    }

    void TakeLoaded(bool isLoaded)
    {
        _isLoading = false;
        _isLoaded = isLoaded;
        if (isLoaded) _pause = FirstPause;
        else if (!_waitsToLoad && !OwnsAdRemoval) RunningGame.Current.Get<Scene>().Tasks.Run(LoadLater());
    }

    /// <summary>Each failure in a row doubles the pause, so that a network that is down isn't asked all the time.</summary>
    IEnumerator<Wait> LoadLater()
    {
        _waitsToLoad = true;
        yield return Wait.RealSeconds(_pause);
        _waitsToLoad = false;
        _pause = Math.Min(2 * _pause, LongestPause);
        Load();
    }
}
