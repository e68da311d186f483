using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>The heroines' window, its list always in motion, beside a living heroine.</summary>
sealed class ScrolledRoster : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 200, Frames = 900;
    const float Speed = 14;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly double[] _milliseconds = new double[Frames];

    ScrolledRoster()
    {
        var player = DB_PlayerGameData.Ins;
        foreach (var owned in player.characterUnlockArr) owned.Value = 1;
        player.equippedCharacter.Value = 28;
        _game.Scene.View.Fit(Width, Height);
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup);
        Frame();
        var roster = (Scroller)_game.Scene.Root.Everything().First(static node => node.Name == "roster");
        float way = Speed;
        for (int i = -WarmUp; i < Frames; i++)
        {
            if (roster.Position + way < 0 || roster.Position + way > roster.Most) way = -way;
            roster.ScrollTo(roster.Position + way);
            double passed = Frame();
            if (i >= 0) _milliseconds[i] = passed;
        }
        Array.Sort(_milliseconds);
    }

    /// <summary>Milliseconds that this share of the frames stays below.</summary>
    public static double Measure(double share)
    {
        using var roster = new ScrolledRoster();
        return roster._milliseconds[(int)(share * (Frames - 1))];
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }
}
