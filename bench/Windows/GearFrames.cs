using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>One weapon after the other is looked at, in the list or in its own window; other threads paint them.</summary>
sealed class GearFrames : IDisposable
{
    const int Width = 1280, Height = 720, WeaponPage = 1, WarmUp = 200, Frames = 900, FramesALook = 30;

    readonly TarnwickGame _game = new(new GameOptions());
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly double[] _milliseconds = new double[Frames];

    GearFrames(bool inItsWindow)
    {
        for (int item = 0; item < HandGear.Weapons.Count; item++) HandGear.Weapons.Give(item, GearKind.ToMerge);
        _game.Scene.View.Fit(Width, Height);
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        var look = inItsWindow ? OpenDetail() : OpenList();
        for (int i = -WarmUp; i < Frames; i++)
        {
            if (i % FramesALook == 0) look();
            double passed = Frame();
            if (i >= 0) _milliseconds[i] = passed;
        }
        Array.Sort(_milliseconds);
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure(bool inItsWindow)
    {
        using var frames = new GearFrames(inItsWindow);
        return frames._milliseconds[(int)(.99 * (Frames - 1))];
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    static Action OpenDetail()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentDetailPopup, new GearChoice(HandGear.Weapons, 0));
        var window = (EquipmentDetailPopup)PopupManager.instance.Find(GameScenePopupIndex.EquipmentDetailPopup)!;
        return () => window.StepItem(1);
    }

    Action OpenList()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup);
        var window = PopupManager.instance.Find(GameScenePopupIndex.EquipmentPopup)!;
        Frame();
        window.Find<TabPages>().Show(WeaponPage);
        Frame();
        var tiles = window.Everything().OfType<ItemTile>().Where(static tile => tile.IsLive).ToArray();
        int looks = 0;
        return () => tiles[looks++ % tiles.Length].Click();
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
