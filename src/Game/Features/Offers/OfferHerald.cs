using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Offers;

/// <summary>Shows a new limited offer once, the newest if there are several, as soon as nothing else wants the player's attention.</summary>
public sealed class OfferHerald : Node
{
    const float SecondsOfCalm = 1;

    float _calm;

    static bool IsCalm => UI_NpcPopUp.Current is null && UnlockEffectManager.instance.Waiting.Count == 0 && UI_PopUp.iPopUpCnt == 0
        && !UI_Controller.Ins.IsWaiting && !PopupManager.instance.IsHeld && PopupManager.instance.popupGoStack.TrueForAll(LetsOthersIn);

    protected override void OnWake()
    {
        GlobalEventModule.AddEvent(DataChanged.OnCollectionChanged, static _ => LimitedOffers.GreetFirstUR(), this);
        GlobalEventModule.AddEvent(Purchases.OnPurchaseItemUIUpdate, static _ => LimitedOffers.Ins.Review(), this);
    }

    protected override void OnFrame()
    {
        // where nobody is there to answer, nobody is asked
        if (LimitedOffers.Ins.Unseen is not { } offer || GameOptions.Current.PlaysByItself) return;
        _calm = IsCalm ? _calm + Scene.Clock.RealDelta : 0;
        if (_calm < SecondsOfCalm) return;
        _calm = 0;
        LimitedOffers.Ins.Seen();
        if (offer.Runs) PopupManager.instance.PopupByItself(GameScenePopupIndex.HotDealPopup, offer.Slot);
    }

    /// <summary>Dialogs, rewards and reveals are to be seen to their end.</summary>
    static bool LetsOthersIn(GameScenePopupIndex index) =>
        PopupManager.instance.Find(index) is { CoversAll: false, Kind: WindowKind.Side or WindowKind.Full };
}
