using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>How many limited offers run, and how long the next of them still does.</summary>
sealed class OfferMark() : RoundMark(Icon.Offer, "Hud/Offers", null, static () => PopupManager.instance.Popup(GameScenePopupIndex.HotDealPopup))
{
    long _second;

    protected override void OnShown() => Write();

    protected override void OnFrame()
    {
        if (ZtTime.Ins.GetEpochTime() != _second) Write();
    }

    void Write()
    {
        _second = ZtTime.Ins.GetEpochTime();
        Below = CountdownLabel.Write(LimitedOffers.Ins.Next?.SecondsLeft ?? 0);
        Count = LimitedOffers.Ins.Count;
    }
}
