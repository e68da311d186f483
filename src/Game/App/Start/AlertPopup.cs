/*
 * Shows its argument as a message with one button. Button and frame both lead to Leave, which runs
 * the confirm callback and then hides the window.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>One message and one button.</summary>
public sealed class AlertPopup() : PopupObjectParentStartScene(WindowKind.SmallDialog)
{
    readonly Label context = new(Style.HeadingText, Align.Center) { Wraps = true };

    public override void PopupStart(object? arguments, Action? confirm, Action? decline)
    {
        base.PopupStart(arguments, confirm, decline);
        context.Text = $"{arguments}";
    }

    /// <summary>There is only one answer, however it is given.</summary>
    public override void Leave()
    {
        // Has to come before base.Leave, which hides the window and thereby clears confirmEvent.
        confirmEvent?.Invoke();
        SoundManager.instance.Play("Sounds/SFX/ButtonClick");
        base.Leave();
    }

    protected override Node Build() =>
        new WindowFrame("TD/APP_NAME", new QuestionFrame(context, QuestionFrame.Answer("TD/OK", Leave, isMain: true)), Leave);
}
