using System.Diagnostics;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>How long one thread paints a picture.</summary>
static class Painting
{
    const int Rounds = 8;

    /// <summary>The quickest of several times, in milliseconds: what else the machine does isn't ours.</summary>
    public static double Of(string name, float scale)
    {
        var picture = GamePictures.Books.Select(book => book.Find(name)).First(static found => found != null)!;
        using var surface = SKSurface.Create(new SKImageInfo((int)(picture.Box.Width * scale), (int)(picture.Box.Height * scale)));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-picture.Box.Left, -picture.Box.Top);
        return Enumerable.Range(0, Rounds).Min(_ =>
        {
            long from = Stopwatch.GetTimestamp();
            picture.Paint(surface.Canvas);
            return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
        });
    }
}
