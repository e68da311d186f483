/*
 * Samples the memory figures twice a second and draws them as three filled lines. OnFrame gathers
 * the samples and asks for a redraw; Paint draws the total first, so that the heap and used heap
 * lie over it.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>What the process took during the last minute.</summary>
sealed class MemoryChart(MemoryUsage usage) : Control
{
    /// <summary>
    /// 120 samples, each half a second apart, make the minute; beyond that the oldest is dropped.
    /// </summary>
    const int Samples = 120;
    const float SecondsASample = .5f, Line = 4, Edge = 14;

    public static readonly SKColor Total = Style.Violet, Heap = Style.Sky, UsedHeap = Style.Mint;

    readonly List<MemoryFigures> _figures = [];
    double _next;

    protected override void OnFrame()
    {
        // Also waits until a first measurement exists, so no empty figures enter the line.
        if (Scene.Clock.RealTime < _next || usage.Latest == default) return;
        _next = Scene.Clock.RealTime + SecondsASample;
        _figures.Add(usage.Latest);
        if (_figures.Count > Samples) _figures.RemoveAt(0);
        Refresh();
    }

    protected override void Paint(SKCanvas canvas)
    {
        Style.Hud.Paint(canvas, Bounds);
        if (_figures.Count < 2) return;
        Draw(canvas, Total, static figures => figures.Total);
        Draw(canvas, Heap, static figures => figures.Heap);
        Draw(canvas, UsedHeap, static figures => figures.UsedHeap);
    }

    void Draw(SKCanvas canvas, SKColor color, Func<MemoryFigures, long> figure)
    {
        var room = SKRect.Inflate(Bounds, -Edge, -Edge);
        // All lines share the scale of the largest total, which reaches 1 / 1.1, about 91%, of the
        // height.
        float step = room.Width / (Samples - 1), full = 1.1f * _figures.Max(static figures => figures.Total);
        SKPoint[] line = [.. _figures.Select((figures, i) => new SKPoint(room.Left + i * step, room.Bottom - room.Height * figure(figures) / full))];
        var area = new SKPathBuilder();
        // Two corners on the floor close the line into an area.
        area.AddPoly([.. line, new(line[^1].X, room.Bottom), new(room.Left, room.Bottom)]);
        using var below = area.Detach();
        canvas.DrawPath(below, Pens.Fill(color.Faded(.22f)));
        canvas.DrawPoints(SKPointMode.Polygon, line, Pens.Stroke(color.Lit(.15f), Line));
    }
}
