using Tarnwick.Game.Features.Platform;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Ten draws for an ad, a few times a day.</summary>
public sealed class AdDraws
{
    public const int Most = 6, Draws = 10;

    static readonly TimeSpan Pause = TimeSpan.FromMinutes(5);

    readonly SummonKind _kind;
    readonly int _ad;
    readonly Func<DB_PlayerGameData, HandGearCounts> _saved;

    internal AdDraws(SummonKind kind, int ad, Func<DB_PlayerGameData, HandGearCounts> saved) => (_kind, _ad, _saved) = (kind, ad, saved);

    /// <summary>Today.</summary>
    public int Left => Math.Max(0, Most - Saved.Ads.Today.Value);

    public bool IsReady => Left > 0 && SecondsToWait == 0;

    public double SecondsToWait
    {
        get
        {
            if (ZtAds.OwnsAdRemoval) return 0;
            var left = new TimeSpan(Saved.NextAd.Value - Now.Ticks);
            // somebody has turned the clock back
            return left > Pause ? 0 : Math.Max(0, left.TotalSeconds);
        }
    }

    HandGearCounts Saved => _saved(DB_PlayerGameData.Ins);

    static DateTime Now => RunningGame.Current.Get<WallClock>().UtcNow.LocalDateTime;

    public void Watch()
    {
        if (IsReady && Summons.IsOpen(_kind)) ZtAds.Ins.Show_RewardedAd(_ad, () => Summons.Ins.SummonFree(_kind, Draws, Count));
    }

    void Count()
    {
        var saved = Saved;
        saved.Ads.Today.Value++;
        saved.Ads.Ever.Value++;
        saved.NextAd.Value = (Now + Pause).Ticks;
    }
}
