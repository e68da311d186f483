using Tarnwick.Game.Features.Platform;

namespace Tarnwick.Game.Features.Boosts;

/// <summary>Each boost is begun by watching an ad.</summary>
static class BoostAds
{
    static int Day => DB_PlayerGameData.Ins.tPlayDay.Value;

    /// <summary>The right to it is settled here: the day may be over when the ad is, and its count begun anew.</summary>
    public static void Watch(Boost boost)
    {
        if (!boost.CanBegin) return;
        SoundManager.instance.Play("Sounds/SFX/ad_buff_on");
        int day = Day;
        ZtAds.Ins.Show_RewardedAd(boost.Ad, () => boost.Begin(isOfToday: Day == day));
    }
}
