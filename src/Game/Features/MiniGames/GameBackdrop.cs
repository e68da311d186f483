using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What never moves behind a game.</summary>
/// <param name="name">Of the place.</param>
/// <param name="first">The colour that fills it until it is painted.</param>
sealed class GameBackdrop(string name, Action<Ink, SKSize> paint, SKColor first) : Scenery
{
    protected override string Subject => name;

    protected override Action<SKCanvas> Painter(SKSize size) => canvas => paint(new Ink(canvas) { Line = 4, Relief = 6 }, size);

    protected override void Sketch(SKCanvas canvas) => canvas.DrawRect(Bounds, Pens.Fill(first));
}
