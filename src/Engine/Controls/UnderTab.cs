namespace Tarnwick.Engine;

/// <summary>A drawer that slides up from the bottom of its parent. A click beside it closes it.</summary>
public sealed class UnderTab : Node
{
    const float Seconds = .3f;

    /// <summary>It rises a little too far at first; what that uncovers belongs to the drawer too.</summary>
    const float Below = 60;

    readonly TouchBlocker _backPanel;
    readonly Panel _drawer;

    public UnderTab(Surface surface, SKColor veil, float height, Node content)
    {
        Fills = true;
        Active = false;
        _backPanel = Add(new TouchBlocker(veil));
        _backPanel.Clicked += HideTab;
        _drawer = Add(new Panel(surface) { Solid = true, Height = height + Below, Pad = new(0, 0, 0, Below), Content = [content] });
    }

    public bool IsOpen { get; private set; }

    /// <summary>Heard when it closes.</summary>
    public string? Sound { get; init; }

    public void ShowTab()
    {
        if (IsOpen) return;
        if (!Active) _drawer.ShiftY = _drawer.Height;
        Active = IsOpen = _backPanel.Active = true;
        Slide(0, Ease.OutBack);
    }

    public void HideTab()
    {
        if (!IsOpen) return;
        IsOpen = _backPanel.Active = false;
        Scene.Sound(Sound);
        Slide(_drawer.Height, Ease.OutQuart).Then(() => Active = false);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        _drawer.Arrange(room.Left, room.Bottom + Below - _drawer.Height, room.Width, _drawer.Height);
    }

    Tween Slide(float y, Func<float, float> ease)
    {
        _drawer.TakesClicks = IsOpen;
        _drawer.KillTweens();
        return _drawer.ShiftTo(0, y, Seconds, ease);
    }
}
