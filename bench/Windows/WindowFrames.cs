using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Offers;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>A game whose frames are measured one by one, at 1280x720 without a GPU.</summary>
abstract class WindowFrames : IDisposable
{
    const int Width = 1280, Height = 720;

    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));

    /// <param name="paintsAtOnce">False where pictures that come from other threads belong to what is measured.</param>
    protected WindowFrames(bool paintsAtOnce)
    {
        Game = new TarnwickGame(new GameOptions { PaintsAtOnce = paintsAtOnce });
        Game.Scene.View.Fit(Width, Height);
    }

    protected TarnwickGame Game { get; }

    public void Dispose()
    {
        _surface.Dispose();
        Game.Dispose();
    }

    /// <summary>Milliseconds that this share of the frames stays below.</summary>
    protected static double Below(double share, IReadOnlyCollection<double> frames) => frames.Order().ElementAt((int)(share * (frames.Count - 1)));

    /// <summary>Windows alone, without a fight behind them.</summary>
    protected void ShowWindows() => Game.Scene.Root.Add(new WindowLayer(PopupManager.instance));

    /// <summary>The fight goes on behind the windows. Nobody is there to close the news and the offers of all that has opened.</summary>
    protected void StartFight()
    {
        // a newcomer would choose her heroine first
        DB_PlayerGameData.Ins.fSelCha.Value = DB_PlayerGameData.Ins.equippedCharacter.Value;
        Game.Load(new MainScene());
        Game.Scene.Root.Find<TalkLayer>().Active = Game.Scene.Root.Find<OfferHerald>().Active = false;
    }

    protected double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        Game.Scene.Pictures.TakeIn();
        Game.Scene.Step();
        Game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }

    /// <param name="before">Gets the number of the frame.</param>
    protected double[] Play(int frames, Action<int> before) => [.. Enumerable.Range(0, frames).Select(i =>
    {
        before(i);
        return Frame();
    })];

    /// <summary>Moves a list to and fro.</summary>
    protected static Action<int> Ride(Scroller list, float speed) => _ =>
    {
        if (list.Position + speed < 0 || list.Position + speed > list.Most) speed = -speed;
        list.ScrollTo(list.Position + speed);
    };
}
