using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Events;

/// <summary>The day's kills pay: each goal once for nothing, and once more for an ad.</summary>
static class KillsOfDay
{
    const int Ad = 15;

    public static RewardTrack Free { get; } = new("dailyKillRewardEarned", Read("free"), static () => Count);

    public static RewardTrack ByAd { get; } = new("dailyKillAdsRewardEarned", Read("byAd"), static () => Count);

    public static int Count => Saved.dailyKillCount.Value;

    /// <summary>What can be claimed without watching anything.</summary>
    public static int Waiting => Free.Waiting + (ZtAds.OwnsAdRemoval ? ByAd.Waiting : 0);

    public static Watched[] Changes => [Free.Changes, ByAd.Changes, Saved.dailyKillCount.Changes, Saved.adFree.Changes];

    static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;

    public static void Claim(int row)
    {
        if (Free.Claim(row)) Save(CloudSaveReason.KillsClaimed);
    }

    /// <summary>What she is paid is settled here: the day may be over when the ad is, and its count begun anew.</summary>
    public static void ClaimByAd(int row)
    {
        if (!ByAd.MayClaim(row)) return;
        int day = Saved.tPlayDay.Value;
        ZtAds.Ins.Show_RewardedAd(Ad, () =>
        {
            ByAd.Pay(row, isCounted: Saved.tPlayDay.Value == day);
            Save(CloudSaveReason.KillsClaimedAfterAd);
        });
    }

    public static void ClaimAll()
    {
        int ads = ZtAds.OwnsAdRemoval ? ByAd.Waiting : 0;
        if (!(ads > 0 ? RewardTrack.ClaimAll(Free, ByAd) : RewardTrack.ClaimAll(Free))) return;
        // she is spared them, yet they count as watched
        for (; ads > 0; ads--) ZtAds.Ins.Show_RewardedAd(Ad, static () => { });
        Save(CloudSaveReason.KillsClaimedAfterAd);
    }

    static void Save(int reason) => ZtServerAction.Ins.account_cloud_save_doing(reason, false);

    static TrackRow[] Read(string gift) => GameTable.Open("kills-of-day.csv").Read(row => new TrackRow(row.Long("kills"), row.Text(gift)));
}
