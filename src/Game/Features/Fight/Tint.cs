namespace Tarnwick.Game.Features.Fight;

static class Tint
{
    /// <summary>Lays a colour over whatever is painted, and over nothing else.</summary>
    public static void Paint(SKCanvas canvas, SKColor tint, Action<SKCanvas> paint)
    {
        using var filter = SKColorFilter.CreateBlendMode(tint, SKBlendMode.SrcATop);
        using var layer = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(layer);
        paint(canvas);
        canvas.Restore();
    }
}
