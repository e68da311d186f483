using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>A tab of the shop: how long it takes to open, and its cards always in motion.</summary>
sealed class ShopFrames : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 200, Frames = 900, Openings = 5;
    const float Speed = 14;

    readonly TarnwickGame _game = new(new GameOptions());
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly Node _window;
    readonly double _opened;

    ShopFrames(int tab)
    {
        _game.Scene.View.Fit(Width, Height);
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        PopupManager.instance.Popup(GameScenePopupIndex.ShopPopup);
        for (int i = 0; i < WarmUp; i++) Frame();
        _window = PopupManager.instance.Find(GameScenePopupIndex.ShopPopup)!;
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
        Array.Sort(taken);
        return taken[Openings / 2];
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below while it scrolls.</summary>
    public static double MeasureScrolling(int tab)
    {
        using var shop = new ShopFrames(tab);
        return shop.Scroll();
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    double Scroll()
    {
        var cards = _window.Everything().OfType<Scroller>().First(static node => node is { IsLive: true, Name: "cards" });
        double[] milliseconds = new double[Frames];
        float way = Speed;
        for (int i = -WarmUp; i < Frames; i++)
        {
            if (cards.Position + way < 0 || cards.Position + way > cards.Most) way = -way;
            cards.ScrollTo(cards.Position + way);
            double passed = Frame();
            if (i >= 0) milliseconds[i] = passed;
        }
        Array.Sort(milliseconds);
        return milliseconds[(int)(.99 * (Frames - 1))];
    }

    double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Pictures.TakeIn();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }
}
