using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>A letter that drops in for a moment whenever a heartbeat has brought new mail.</summary>
public sealed class NewMailNotice : Node
{
    const float Seconds = 2.4f, Fade = .25f, Above = -36;

    readonly Node _letter;

    public NewMailNotice()
    {
        Name = "new mail";
        Fills = true;
        _letter = Add(new Panel(Style.Pill)
        {
            Active = false,
            Pin = new(.5f, .2f),
            Pad = new(26, 10, 32, 10),
            Content =
            [
                new Row
                {
                    Gap = 12,
                    Content = [new IconView(Icon.Mail, 52), Words.Term("Hud/NewMail", Style.HeadingLight)],
                },
            ],
        });
    }

    protected override void OnWake() => ZtServerAction.Ins.NewMailArrived += Drop;

    protected override void OnDestroyed() => ZtServerAction.Ins.NewMailArrived -= Drop;

    void Drop()
    {
        Scene.Tweens.Kill(_letter);
        _letter.Active = true;
        _letter.Alpha = 0;
        _letter.ShiftY = Above;
        _letter.FadeTo(1, Fade, Ease.Linear);
        _letter.ShiftTo(0, 0, Fade, Ease.OutBack);
        _letter.FadeTo(0, Fade, Ease.Linear).After(Seconds).Then(() => _letter.Active = false);
    }
}
