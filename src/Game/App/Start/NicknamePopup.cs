/*
 * Asks for a name, checks it and has the server decide. The button and Enter in the field both
 * call SetNickname; the answer arrives in ResponseSetNickname and leads to Accept or Refuse.
 * Refuse keeps the window open for another try, while Accept stores the name, saves, closes the
 * window and lets the start queue go on after a pause.
 */
using System.Text.Json;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Asks a newcomer for her name. It stays until the server has taken one.</summary>
public sealed class NicknamePopup() : PopupObjectParentStartScene(WindowKind.SmallDialog)
{
    const int LongestName = 15;
    /// <summary>
    /// A little longer than the .3 seconds in which the window shrinks, so the next step begins
    /// after it is gone.
    /// </summary>
    const double SecondsToGoOn = .35;

    readonly InputField nicknameInputField = new(Looks.Input, LongestName) { Name = "nickname", Height = 60 };
    readonly Label faileDueText = new(Style.LossText, Align.Center) { Name = "refusal", Wraps = true, Height = 30 };
    /// <summary>
    /// The trimmed name as it was last submitted. Accept stores this one, since the field may have
    /// been edited while the request was under way.
    /// </summary>
    string nickname = "";

    public void SetNickname()
    {
        SoundManager.instance.Play("Sounds/SFX/Pop");
        nickname = nicknameInputField.Text.Trim();
        // A name that BadWords objects to is refused at once, without a request; Refuse turns the
        // reason into the term "Title/slang nickname".
        if (BadWords.Ins.Contains(nickname)) Refuse("slang nickname");
        else
            RequestBuilderStarter.New("account/setNickname")
                .SetData(new() { ["uid"] = SignedIn.Ins.UID_GS, ["nickname"] = nickname })
                .ResponseCallback(ResponseSetNickname)
                .OnError(static () => UI_Controller.Ins.ShowToast(TD.MESSAGE_INTERNET_CONNECTION_ERROR))
                .Send();
    }

    public override void PopupStart(object? arguments, Action? confirm, Action? decline)
    {
        base.PopupStart(arguments, confirm, decline);
        Scene.Input.SetFocus(nicknameInputField);
    }

    /// <summary>The question can't be left unanswered.</summary>
    public override void Leave() => faileDueText.Shake(8, .3f);

    protected override Node Build()
    {
        nicknameInputField.Entered += _ => SetNickname();
        // The last argument is null where other windows pass Leave, as this one is not to be
        // closed by hand.
        return new WindowFrame("Title/YourName", new Column
        {
            Gap = Style.Gap,
            Content =
            [
                new Node { Grow = 1 },
                Words.Term("Title/NameQuestion", Style.BodyText, Align.Center),
                nicknameInputField,
                faileDueText,
                new Node { Grow = 1 },
                new Row { Along = Align.Center, Content = [QuestionFrame.Answer("Title/ThatsMe", SetNickname, isMain: true)] },
            ],
        }, null);
    }

    void ResponseSetNickname(JsonElement data)
    {
        // Only a JSON true accepts the name; false, a missing status or the string "true" all lead
        // to Refuse.
        if (data.TryGetProperty("status", out var status) && status.ValueKind == JsonValueKind.True) Accept();
        else Refuse(data.TryGetProperty("msg", out var reason) ? reason.ToString() : "");
    }

    /// <summary>A reason without a text of its own leaves the words that stood there.</summary>
    void Refuse(string reason)
    {
        string term = $"Title/{reason}";
        if (Scene.Terms.Has(term)) faileDueText.Term = term;
        faileDueText.Shake(15, .5f);
        Scene.Input.SetFocus(nicknameInputField);
    }

    void Accept()
    {
        faileDueText.Text = "";
        // Set before the cloud save is started, so that the save can carry the new name.
        DB_PlayerGameData.Ins.nickname.Value = SignedIn.Ins.NICKNAME_IN_GAME = nickname;
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.Named, false);
        // The override only shakes the label, so the window is closed through the base.
        base.Leave();
        // Runs on the scene's tasks because this window is switched off before the wait is over.
        Scene.Tasks.Run(GoOn());
    }

    static IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(SecondsToGoOn);
        ActionQueueManager.OnActionEnd(StartSceneInitializer.Queue);
    }
}
