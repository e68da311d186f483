namespace Tarnwick.Engine;

/// <summary>How a switch looks when it is off and on, and its knob.</summary>
public sealed record ToggleLook(Surface Off, Surface On, Surface Knob);

/// <summary>A switch with two places.</summary>
public sealed class Toggle : Control
{
    const float Seconds = .16f, KnobGap = 3;

    readonly ToggleLook _look;
    Tween? _moving;
    float _place;

    public Toggle(ToggleLook look, bool isOn = false, Action<bool>? changed = null)
    {
        _look = look;
        _place = isOn ? 1 : 0;
        IsOn = isOn;
        Solid = true;
        Width = 54;
        Height = 30;
        if (changed != null) Changed += changed;
    }

    /// <summary>Raised when the player switches it.</summary>
    public event Action<bool>? Changed;

    public bool Interactable { get; set; } = true;
    public string? Sound { get; set; } = "click";

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Slide();
        }
    }

    protected internal override void OnReleased(bool inside)
    {
        if (inside) Turn();
    }

    /// <summary>Does what a click does.</summary>
    public void Turn()
    {
        if (!IsLive || !Interactable) return;
        IsOn = !IsOn;
        Scene.Sound(Sound);
        Changed?.Invoke(IsOn);
    }

    protected override void Paint(SKCanvas canvas)
    {
        if (_place < 1) _look.Off.Paint(canvas, Bounds);
        if (_place > 0)
        {
            canvas.Save();
            canvas.ClipRect(new(0, 0, _place < 1 ? KnobAt(_place).MidX : Size.Width, Size.Height));
            _look.On.Paint(canvas, Bounds);
            canvas.Restore();
        }
        _look.Knob.Paint(canvas, KnobAt(_place));
    }

    SKRect KnobAt(float place)
    {
        float size = Size.Height - 2 * KnobGap;
        return SKRect.Create(KnobGap + (Size.Width - size - 2 * KnobGap) * place, KnobGap, size, size);
    }

    void Slide()
    {
        float from = _place, to = IsOn ? 1 : 0;
        _moving?.Kill();
        if (!IsLive)
        {
            _place = to;
            return;
        }
        _moving = this.Change(Seconds, Ease.OutCubic, () => t =>
        {
            _place = from + (to - from) * t;
            Refresh();
        });
    }
}
