namespace Tarnwick.Engine;

/// <summary>A window over a veil: until it closes, nothing else answers.</summary>
public sealed class ModalLayer : TouchBlocker
{
    const float Seconds = .18f, SmallAtFirst = .92f;

    /// <summary>What can't be seen at all lets clicks through.</summary>
    const float FaintAtFirst = .1f;

    readonly Node _window;

    /// <param name="window">Stands in the middle unless it is pinned elsewhere.</param>
    public ModalLayer(Node window, SKColor veil) : base(veil)
    {
        _window = Add(window);
        window.Pin ??= Engine.Pin.Middle;
        Clicked += TellOutside;
    }

    /// <summary>Raised by a click beside the window.</summary>
    public event Action? ClickedOutside;

    /// <summary>Fades away and is destroyed; clicks pass at once.</summary>
    public void Close()
    {
        if (IsClosing) return;
        IsClosing = true;
        this.FadeTo(0, Seconds, Ease.OutQuad).Then(Destroy);
    }

    public bool IsClosing { get; private set; }

    protected override void OnShown()
    {
        base.OnShown();
        _window.KillTweens();
        _window.Scale = SmallAtFirst;
        _window.ScaleTo(1, Seconds, Ease.OutBack);
        Alpha = FaintAtFirst;
        this.FadeTo(1, Seconds * .7f, Ease.Linear);
    }

    protected override bool Covers(SKPoint point) => !IsClosing && base.Covers(point);

    void TellOutside()
    {
        var at = _window.FromCanvas(Scene.Input.Pointer);
        if (!_window.Bounds.Contains(at.X, at.Y)) ClickedOutside?.Invoke();
    }
}
