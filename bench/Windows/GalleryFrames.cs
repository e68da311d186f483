using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The shooting gallery over a running fight, with a hit three times a second.</summary>
sealed class GalleryFrames() : MiniGameFrames(GameScenePopupIndex.MiniEventPlayPopup)
{
    const int BetweenShots = 20;

    protected override void Act(int frame)
    {
        if (frame % BetweenShots != 0 || Window.Round is not GalleryRound round || round.Waits) return;
        if (round.All.FirstOrDefault(static target => target is { CanBeHit: true, IsFriend: false }) is not { } bat) return;
        var at = Window.Find<Node>("field").ToCanvas.MapPoint(bat.At);
        Game.Scene.Input.PointerMoved(at);
        Game.Scene.Input.PointerDown(at);
        Game.Scene.Input.PointerUp(at);
    }
}
