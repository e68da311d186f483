using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>How many limited offers run, and how long the next of them still does.</summary>
sealed class OfferMark : RoundMark
{
    readonly Badge _running = new(color: Style.Violet) { Pin = new(1, 0, -6, -6) };
    long _second;

    public OfferMark() : base(Icon.Offer, "Hud/Offers", null, static () => PopupManager.instance.Popup(GameScenePopupIndex.HotDealPopup)) => Add(_running);

    protected override void OnShown() => Write();

    protected override void OnFrame()
    {
        if (ZtTime.Ins.GetEpochTime() != _second) Write();
    }

    void Write()
    {
        _second = ZtTime.Ins.GetEpochTime();
        Below = CountdownLabel.Write(LimitedOffers.Ins.Next?.SecondsLeft ?? 0);
        _running.Text = $"{LimitedOffers.Ins.Count}";
    }
}
