using Tarnwick.Art.Backdrops;

namespace Tarnwick.Game.UI;

/// <summary>A land, as far as the screen reaches. It stands still unless it is told to pass by.</summary>
public sealed class LandView : Node
{
    Landscape? _land;
    bool _isWhole;

    public LandView()
    {
        Fills = true;
        Clips = true;
    }

    /// <summary>Which of the lands.</summary>
    public int Index { get; set => Show(ref field, value); }

    /// <summary>Another hour than the land's own.</summary>
    public int? Hour { get; set => Show(ref field, value); }

    /// <summary>How far somebody has walked through it.</summary>
    public float Walked { get; set => Show(ref field, value); }

    public float UnitsASecond { get; init; }

    /// <summary>The size of what stands in it; 1 is that of the fight. Nothing: the whole land fits.</summary>
    public float? Zoom { get; set => Show(ref field, value); }

    /// <summary>How far down the middle of the road lies, as a share of the view. Nothing: where the land has it.</summary>
    public float? Road { get; set => Show(ref field, value); }

    protected override void OnFrame()
    {
        if (UnitsASecond != 0) Walked += UnitsASecond * Scene.Clock.RealDelta;
        else if (!_isWhole) Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        float zoom = Zoom ?? Size.Height / Backdrop.Height, pixels = Density * zoom;
        if (_land is null || _land.Index != Index || _land.Hour != Hour || _land.Density != pixels)
        {
            _land?.Dispose();
            _land = new(Index, pixels, Scene.Pictures.PaintsAtOnce, Hour);
        }
        _isWhole = _land.TakeIn();
        float lower = Road is { } road ? road * Size.Height / zoom - Backdrop.RoadY : 0;
        canvas.Save();
        canvas.Scale(1 / Density);
        PaintAbove(canvas, _land, lower);
        _land.Draw(canvas, Walked, (int)MathF.Ceiling(Size.Width * Density), 0, lower);
        PaintBelow(canvas, _land, lower);
        canvas.Restore();
    }

    protected override void OnHidden()
    {
        _land?.Dispose();
        _land = null;
    }

    void PaintAbove(SKCanvas canvas, Landscape land, float lower)
    {
        float top = lower * land.Density;
        if (top > 0) canvas.DrawRect(0, 0, Size.Width * Density, top + 1, Pens.Fill(land.Land.Above));
    }

    /// <summary>It covers the land's lowest row of pixels, which may be half empty.</summary>
    void PaintBelow(SKCanvas canvas, Landscape land, float lower)
    {
        float end = (lower + Backdrop.Height) * land.Density, foot = Size.Height * Density, top = MathF.Floor(end) - 1;
        if (end < foot) canvas.DrawRect(0, top, Size.Width * Density, foot - top, Pens.Fill(land.Land.Below));
    }

    void Show<T>(ref T place, T value)
    {
        if (EqualityComparer<T>.Default.Equals(place, value)) return;
        place = value;
        Repaint();
    }
}
