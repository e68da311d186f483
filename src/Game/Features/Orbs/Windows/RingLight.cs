using Tarnwick.Art.Altar;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The light that runs up one side of the ring.</summary>
sealed class RingLight(bool isSun) : Node, IFilled
{
    const float Seconds = .25f;

    int _goal;

    /// <summary>How far it is, in steps.</summary>
    public float Fill
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    public void RunTo(int steps)
    {
        if (steps == _goal) return;
        _goal = steps;
        this.FillTo(steps, Seconds);
    }

    protected override void Draw(SKCanvas canvas) => OrbAltar.PaintLight(canvas, default, isSun, Fill);
}
