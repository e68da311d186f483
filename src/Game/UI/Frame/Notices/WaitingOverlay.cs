namespace Tarnwick.Game.UI;

/// <summary>Shows that something is awaited. What is quick only blocks clicks and never darkens the screen.</summary>
public sealed class WaitingOverlay : TouchBlocker
{
    const double RevealedAfter = .4;

    readonly UI_Progressbar _wait;
    readonly Panel _sign;

    public WaitingOverlay(UI_Progressbar wait)
    {
        _wait = wait;
        Active = false;
        _sign = Add(new Panel(Style.Hud)
        {
            Name = "waiting",
            Pin = new(.5f, .5f),
            Pad = new(36, 26),
            Content =
            [
                new Column
                {
                    Gap = Style.Margin,
                    Items = Align.Center,
                    Content =
                    [
                        new Spinner { Width = 72, Height = 72 },
                        Words.Term(wait.Term, Style.HeadingLight, Align.Center),
                        wait.CanBeCancelled ? Cancel() : null,
                    ],
                },
            ],
        });
    }

    /// <summary>Called each frame by who holds it, since it takes no part in frames while it is hidden.</summary>
    public void Follow()
    {
        Active = _wait.Runs;
        if (!Active) return;
        _sign.Active = _wait.Age >= RevealedAfter;
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_sign.Active) canvas.DrawRect(Bounds, Pens.Fill(Style.Dusk));
    }

    Button Cancel() => Buttons.Make("TD/CANCEL", Style.Sky, _wait.Dismiss).Named("cancel").Sized(220, Buttons.Height);
}
