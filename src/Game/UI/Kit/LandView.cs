using Tarnwick.Art.Backdrops;

namespace Tarnwick.Game.UI;

/// <summary>A land that passes by, as far as the screen reaches.</summary>
public sealed class LandView : Node
{
    Landscape? _land;
    float _walked;

    public LandView()
    {
        Fills = true;
        Clips = true;
    }

    /// <summary>Which of the lands.</summary>
    public int Index { get; set; }

    public float UnitsASecond { get; init; } = 160;

    protected override void OnFrame()
    {
        _walked += UnitsASecond * Scene.Clock.RealDelta;
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        float pixels = Density * Size.Height / Backdrop.Height;
        if (_land?.Index != Index || _land.Density != pixels)
        {
            _land?.Dispose();
            _land = new(Index, pixels, Scene.Pictures.PaintsAtOnce);
        }
        _land.TakeIn();
        canvas.Save();
        canvas.Scale(1 / Density);
        _land.Draw(canvas, _walked, (int)MathF.Ceiling(Size.Width * Density), 0, 0);
        canvas.Restore();
    }

    protected override void OnHidden()
    {
        _land?.Dispose();
        _land = null;
    }
}
