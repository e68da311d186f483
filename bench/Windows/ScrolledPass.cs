using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Passes;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>The longest pass, its road always in motion, while the fight goes on behind the window.</summary>
sealed class ScrolledPass : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 600, Frames = 900, Rounds = 3;
    const float Speed = 14;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly PassRoad _road;
    float _way = Speed;

    ScrolledPass()
    {
        var player = DB_PlayerGameData.Ins;
        player.fSelCha.Value = player.equippedCharacter.Value = 28;
        player.questGuideNumber.Value = 253;
        player.stageClearIndex.Value = 250;
        _game.Scene.View.Fit(Width, Height);
        _game.Load(new MainScene());
        // nobody is there to close the news of all that has opened
        _game.Scene.Root.Find<TalkLayer>().Active = false;
        PopupManager.instance.Popup(GameScenePopupIndex.PassPopup);
        Frame();
        var window = PopupManager.instance.Find(GameScenePopupIndex.PassPopup)!;
        window.Find<PassEntry>("Stage").Click();
        _road = window.Find<PassRoad>();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below. The calmest round counts: what else the machine does isn't ours.</summary>
    public static double Measure()
    {
        using var pass = new ScrolledPass();
        pass.Scroll(WarmUp);
        return Enumerable.Range(0, Rounds).Min(_ => pass.Scroll(Frames).Order().ElementAt((int)(.99 * (Frames - 1))));
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    double[] Scroll(int frames) => [.. Enumerable.Range(0, frames).Select(_ =>
    {
        if (_road.Position + _way < 0 || _road.Position + _way > _road.Most) _way = -_way;
        _road.ScrollTo(_road.Position + _way);
        return Frame();
    })];

    double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }
}
