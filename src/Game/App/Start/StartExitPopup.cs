using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Asks whether to leave before the game has begun.</summary>
public sealed class StartExitPopup() : PopupObjectParentStartScene(WindowKind.SmallDialog)
{
    protected override Node Build() => new WindowFrame(
        "Frame/Exit",
        new QuestionFrame(
            new Label(Style.HeadingText, Align.Center) { Term = "Title/ExitQuestion", Wraps = true },
            QuestionFrame.Answer("Frame/Stay", Leave, isMain: true),
            QuestionFrame.Answer("TD/GAME_EXIT", ZtServerAction.Ins.Quit)),
        Leave);
}
