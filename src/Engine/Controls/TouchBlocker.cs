namespace Tarnwick.Engine;

/// <summary>Covers its parent, so that nothing behind can be clicked or scrolled.</summary>
public class TouchBlocker : Node
{
    public TouchBlocker(SKColor veil = default)
    {
        Veil = veil;
        Solid = true;
        Fills = true;
    }

    /// <summary>Darkens what it covers.</summary>
    public SKColor Veil { get; }

    public event Action? Clicked;

    protected override void OnShown() => Scene.Input.SetFocus(null);

    protected internal override void OnReleased(bool inside)
    {
        if (inside) Clicked?.Invoke();
    }

    protected internal override bool OnWheel(float notches) => true;

    protected override void Draw(SKCanvas canvas)
    {
        if (Veil.Alpha > 0) canvas.DrawRect(Bounds, Pens.Fill(Veil));
    }
}
