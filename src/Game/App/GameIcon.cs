using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>What stands for the game among the windows of the desktop: the friend who leads the way on the title.</summary>
public static class GameIcon
{
    const float Pixels = 256, Size = 200, Edge = 9, Radius = 46;
    const string Face = "1_Sub";

    /// <summary>Her plait would pull the picture to the left.</summary>
    static readonly SKPoint Middle = new(Size / 2 + 9, Size / 2 + 4);

    public static SKImage Paint()
    {
        using var surface = Easel.For(SKRect.Create(Size, Size), Pixels / Size);
        var canvas = surface.Canvas;
        using var frame = new SKRoundRect(SKRect.Create(Edge / 2, Edge / 2, Size - Edge, Size - Edge), Radius);
        canvas.Save();
        canvas.ClipRoundRect(frame, antialias: true);
        canvas.DrawPaint(Pens.Ramp(Style.Honey.Lit(.45f), Style.Coral, 0, Size));
        canvas.Translate(Middle);
        GamePictures.Books.Select(static book => book.Find(Face)).First(static face => face != null)!.Paint(canvas);
        canvas.Restore();
        canvas.DrawRoundRect(frame, Pens.Stroke(Style.White, Edge));
        return surface.Snapshot();
    }
}
