using Tarnwick.Game.Net;

namespace Tarnwick.Game.UI;

/// <summary>Asks whether to leave the game. Yes saves first.</summary>
public sealed class ExitPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    public override bool AsksQuestion => true;

    protected override Node Build() => new WindowFrame(
        "Frame/Exit",
        new QuestionFrame(
            new Label(Style.HeadingText, Align.Center) { Term = "Frame/ExitQuestion", Wraps = true },
            QuestionFrame.Answer("TD/GAME_EXIT", ZtServerAction.Ins.Close, isMain: true),
            QuestionFrame.Answer("Frame/Stay", Leave)),
        Leave);
}
