namespace Tarnwick.Engine;

/// <summary>How a slider's groove, its filled part and its knob look.</summary>
public sealed record SliderLook(Surface Groove, Surface Filled, Surface Knob, float Thickness = 12);

/// <summary>Chooses a value between 0 and 1 by click, drag or wheel.</summary>
public sealed class Slider : Control
{
    const float WheelStep = .05f;

    readonly SliderLook _look;

    public Slider(SliderLook look, float value = 0, Action<float>? changed = null)
    {
        _look = look;
        Value = value;
        Solid = true;
        Height = 36;
        if (changed != null) Changed += changed;
    }

    /// <summary>Raised when the player moves it.</summary>
    public event Action<float>? Changed;

    public bool Interactable { get; set; } = true;

    /// <summary>With this many steps between 0 and 1 it stops only there; 0 stops anywhere.</summary>
    public int Steps { get; set; }

    public float Value
    {
        get;
        set => Show(ref field, Steps > 0 ? MathF.Round(Math.Clamp(value, 0, 1) * Steps) / Steps : Math.Clamp(value, 0, 1));
    }

    protected internal override void OnPressed(SKPoint at) => MoveTo(at);

    protected internal override bool Drags(SKPoint way) => Math.Abs(way.X) >= Math.Abs(way.Y);

    protected internal override void OnDragged(SKPoint at, SKPoint way) => MoveTo(at);

    protected internal override bool OnWheel(float notches)
    {
        Choose(Value + notches * (Steps > 0 ? 1f / Steps : WheelStep));
        return true;
    }

    protected override SKRect Painted => _look.Knob.Reach(Bounds);

    protected override void Paint(SKCanvas canvas)
    {
        var groove = SKRect.Create(0, (Size.Height - _look.Thickness) / 2, Size.Width, _look.Thickness);
        _look.Groove.Paint(canvas, groove);
        var knob = SKRect.Create((Size.Width - Size.Height) * Value, 0, Size.Height, Size.Height);
        groove.Right = knob.MidX;
        _look.Filled.Paint(canvas, groove);
        _look.Knob.Paint(canvas, knob);
    }

    void MoveTo(SKPoint at) => Choose((at.X - Size.Height / 2) / (Size.Width - Size.Height));

    void Choose(float value)
    {
        float before = Value;
        if (!Interactable) return;
        Value = value;
        if (Value != before) Changed?.Invoke(Value);
    }
}
