namespace Tarnwick.Engine;

/// <summary>
/// A button that acts when it goes down and again while it is held, faster and faster, in the end with every step of the
/// game. Given nothing to repeat, it is a button like any other.
/// </summary>
public partial class HoldableButton(Surface surface, Action? hold = null) : Button(surface)
{
    /// <summary>Sixtieths of a second don't add up exactly.</summary>
    const double Tolerance = 1e-6;

    Action? _down, _up, _hold = hold;
    bool _isSelected, _isHolding;
    float _holdTime;
    double _next;

    /// <summary>Seconds until it acts for the second time.</summary>
    public float HoldTimeSetting { get; init; } = .3f;

    /// <summary>Each wait is this share of the one before.</summary>
    public float HoldTimeMultiplierSetting { get; init; } = .7f;

    public bool IsHeld => _isHolding;

    public void SetActions(Action? down, Action? up, Action? hold) => (_down, _up, _hold) = (down, up, hold);

    public void PointerDown()
    {
        if (!Interactable) return;
        _isSelected = _isHolding = true;
        _holdTime = HoldTimeSetting;
        Scene.Sound(Sound);
        _down?.Invoke();
        Act();
    }

    public void PointerUp()
    {
        bool wasSelected = _isSelected;
        _isSelected = _isHolding = false;
        if (wasSelected) _up?.Invoke();
    }

    public override void Click()
    {
        if (_hold is null)
        {
            base.Click();
            return;
        }
        PointerDown();
        PointerUp();
    }

    protected internal override void OnPressed(SKPoint at)
    {
        base.OnPressed(at);
        if (_hold != null) PointerDown();
    }

    protected internal override void OnReleased(bool inside)
    {
        if (_hold is null)
        {
            base.OnReleased(inside);
            return;
        }
        PointerUp();
        Rise();
        if (inside) OnClicked();
    }

    protected internal override void OnPressLost()
    {
        PointerUp();
        base.OnPressLost();
    }

    protected internal override void OnFrame()
    {
        if (!_isHolding) return;
        if (!Scene.Input.IsOver(this, Scene.Input.Pointer)) PointerUp();
        else if (Scene.Clock.RealTime >= _next - Tolerance) Act();
    }

    protected override void OnHidden()
    {
        PointerUp();
        base.OnHidden();
    }

    void Act()
    {
        if (!Interactable)
        {
            PointerUp();
            return;
        }
        _hold?.Invoke();
        _next = Scene.Clock.RealTime + _holdTime;
        _holdTime *= HoldTimeMultiplierSetting;
    }
}
