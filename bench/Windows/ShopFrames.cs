using System.Diagnostics;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>A tab of the shop: how long it takes to open, and its cards always in motion.</summary>
sealed class ShopFrames : WindowFrames
{
    const int WarmUp = 200, Frames = 900, Openings = 5;
    const float Speed = 14;

    readonly Node _window;
    readonly double _opened;

    ShopFrames(int tab) : base(paintsAtOnce: false)
    {
        ShowWindows();
        foreach (var offer in LimitedOffer.All) ShopManager.instance.OfferOnce(offer.Slot);
        PopupManager.instance.Popup(GameScenePopupIndex.ShopPopup, ShopTab.Diamonds);
        for (int i = 0; i < WarmUp; i++) Frame();
        _window = PopupManager.instance.Find(GameScenePopupIndex.ShopPopup);
        long from = Stopwatch.GetTimestamp();
        _window.Find<TabPages>().Show(tab);
        Frame();
        _opened = Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }

    /// <summary>Milliseconds from the click to the first picture, as most openings have it.</summary>
    public static double MeasureOpening(int tab)
    {
        double[] taken = new double[Openings];
        for (int i = 0; i < Openings; i++)
        {
            using var shop = new ShopFrames(tab);
            taken[i] = shop._opened;
        }
        return Below(.5, taken);
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below while it scrolls.</summary>
    public static double MeasureScrolling(int tab)
    {
        using var shop = new ShopFrames(tab);
        var ride = Ride(shop._window.Everything().OfType<Scroller>().First(static node => node is { IsLive: true, Name: "cards" }), Speed);
        shop.Play(WarmUp, ride);
        return Below(.99, shop.Play(Frames, ride));
    }
}
