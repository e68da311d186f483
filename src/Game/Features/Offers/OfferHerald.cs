using Tarnwick.Game.Features.Away;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Offers;

/// <summary>
/// Shows a new limited offer once, the newest if there are several, as soon as nothing else wants the player's attention.
/// Until then its mark shines.
/// </summary>
public sealed class OfferHerald : Node
{
    /// <summary>Who has beaten a boss often goes on to the next one.</summary>
    const double SecondsAfterFight = 10;

    const double SecondsAfterOffer = 300;

    readonly CalmMoment _calm = new();
    double _rests;

    /// <summary>Something else comes first. In the shop offers have a tab, and a click on one of its prices must not meet another one.</summary>
    static bool MustWait => AwayHerald.HasNews || QuestManager.instance.IsDone || PopupManager.instance.IsOpen(GameScenePopupIndex.ShopPopup);

    protected override void OnWake()
    {
        GlobalEventModule.AddEvent(DataChanged.OnCollectionChanged, static _ => LimitedOffers.GreetFirstUR(), this);
        GlobalEventModule.AddEvent(Purchases.OnPurchaseItemUIUpdate, static _ => LimitedOffers.Ins.Review(), this);
    }

    protected override void OnFrame()
    {
        if (PopupManager.instance.IsOpen(GameScenePopupIndex.HotDealPopup)) RestFor(SecondsAfterOffer);
        if (CurrentFight.Ins.dungeonType != DungeonType.NORMAL) RestFor(SecondsAfterFight);
        // where nobody is there to answer, nobody is asked
        if (LimitedOffers.Ins.Unseen is not { } offer || GameOptions.Current.PlaysByItself) return;
        if (Scene.Clock.RealTime >= _rests && !MustWait && _calm.HasCome(Scene.Clock.RealDelta))
            PopupManager.instance.PopupByItself(GameScenePopupIndex.HotDealPopup, offer.Slot);
    }

    void RestFor(double seconds) => _rests = Math.Max(_rests, Scene.Clock.RealTime + seconds);
}
