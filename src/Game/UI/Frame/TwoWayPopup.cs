namespace Tarnwick.Game.UI;

/// <summary>Asks for a yes or a no. It is opened with the term of its question and an action for each answer.</summary>
public sealed class TwoWayPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    readonly Label contextText = new(Style.HeadingText, Align.Center) { Name = "question", Wraps = true };

    public override bool AsksQuestion => true;

    public static void ShowPopup(string context, Action? confirm = null, Action? decline = null) =>
        PopupManager.instance.Popup(GameScenePopupIndex.TwoWay_Popup, context, confirm: confirm, decline: decline);

    public override void PopupStart()
    {
        base.PopupStart();
        contextText.Term = (string?)myArgs;
    }

    /// <summary>Leaving the question open is a no.</summary>
    public override void Leave() => Answer(declineEvent);

    protected override Node Build() => new WindowFrame(
        "Frame/Question",
        new QuestionFrame(
            contextText,
            QuestionFrame.Answer("TD/POPUP_OK", () => Answer(confirmEvent), isMain: true),
            QuestionFrame.Answer("TD/POPUP_CANCEL", Leave)),
        Leave);

    void Answer(Action? answer)
    {
        SoundManager.instance.Play("Sounds/SFX/Pop");
        PopupManager.instance.HidePopup(Index);
        answer?.Invoke();
    }
}
