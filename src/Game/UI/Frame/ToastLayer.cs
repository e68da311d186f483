namespace Tarnwick.Game.UI;

/// <summary>Short words at the top of the middle; a new one takes the place of the last.</summary>
public sealed class ToastLayer : Node
{
    const float Seconds = 2, Fade = .25f;

    Panel? _shown;

    public ToastLayer() => Fills = true;

    protected override void OnWake() => UI_Controller.Ins.ToastShown += Show;

    protected override void OnDestroyed() => UI_Controller.Ins.ToastShown -= Show;

    void Show(string text)
    {
        _shown?.Destroy();
        var toast = new Panel(Style.Pill)
        {
            Name = "toast",
            Pin = new(.5f, .26f),
            Pad = new(34, 12),
            Content = [new Label(text, Style.HeadingLight, Align.Center)],
        };
        _shown = Add(toast);
        toast.Alpha = .05f;
        toast.ShiftY = 18;
        toast.FadeTo(1, Fade);
        toast.ShiftTo(0, 0, Fade, Ease.OutBack);
        toast.FadeTo(0, Fade).After(Seconds).Then(toast.Destroy);
    }
}
