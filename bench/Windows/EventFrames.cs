using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Events;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>The events' window over a running fight: kills light lanterns, then the boards of the exchange scroll.</summary>
sealed class EventFrames : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 300, Frames = 900, Leader = 28;
    const float Speed = 3;

    readonly TarnwickGame _game = new(new GameOptions());
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly double[] _milliseconds = new double[Frames];

    EventFrames(int tab)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.equippedCharacter.Value, player.dailyKillCount.Value) = (253, Leader, 4000);
        _game.Load(new MainScene());
        _game.Scene.View.Fit(Width, Height);
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.EventPopup, tab);
        Frame();
        var scroller = PopupManager.instance.Find(GameScenePopupIndex.EventPopup)!.Everything().OfType<Scroller>().FirstOrDefault(static one => one.IsLive);
        float way = Speed;
        for (int i = -WarmUp; i < Frames; i++)
        {
            if (scroller != null)
            {
                if (scroller.Position + way < 0 || scroller.Position + way > scroller.Most) way = -way;
                scroller.ScrollTo(scroller.Position + way);
            }
            double passed = Frame();
            if (i >= 0) _milliseconds[i] = passed;
        }
        Array.Sort(_milliseconds);
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure(int tab)
    {
        using var frames = new EventFrames(tab);
        return frames._milliseconds[(int)(.99 * (Frames - 1))];
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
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
