namespace Tarnwick.Game.App;

/// <summary>Rewarded ads. On this platform they need no consent, and until they are built there are none.</summary>
public sealed partial class ZtAds
{
    public static ZtAds Ins => RunningGame.Current.Get<ZtAds>();

    public void InitializeAdsConsent() { }
}
