using Tarnwick.Game.Net;

namespace Tarnwick.Game.UI;

/// <summary>Asks whether to leave the game, which saves first. Who pressed Esc once too often stays.</summary>
public sealed class ExitPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    public override bool AsksQuestion => true;

    protected override Node Build() => new WindowFrame(
        "Frame/Exit",
        new QuestionFrame(
            new Label(Style.HeadingText, Align.Center) { Term = "Frame/ExitQuestion", Wraps = true },
            QuestionFrame.Answer("Frame/Stay", Leave, isMain: true),
            QuestionFrame.Answer("TD/GAME_EXIT", ZtServerAction.Ins.Close)),
        Leave);
}
