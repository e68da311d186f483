/*
 * Takes a new nickname and hands it on to be confirmed, without changing it here. OK and the
 * Entered event both end in OpenCheckPopup, which opens NickNameTwoWayPopup with the trimmed name.
 * When ZtServerAction raises NicknameChanged, Finish closes this window and shows the profile
 * anew; Build subscribes to that event and OnDestroyed lets it go.
 */
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>The player writes a new nickname.</summary>
public sealed class NickNameSetPopup() : PopupObjectParent(WindowKind.SmallDialog), IGuided
{
    const int Longest = 12;

    readonly InputField inputField = new(Looks.Input, Longest) { Name = "nickname", Height = 60 };
    Button _ok = null!;
    readonly Label _price = new(Style.SoftText, Align.Center) { Name = "price" };

    /// <summary>
    /// Null while no quest asks for a nickname; otherwise the field as long as it holds only
    /// blanks, and then the OK button, which is null until Build has run.
    /// </summary>
    public Node? GuideTarget => !QuestManager.instance.Asks(EQuestType.CreateNickname) ? null : inputField.Text.Trim() == "" ? inputField : _ok;

    public override void PopupStart()
    {
        base.PopupStart();
        inputField.Text = "";
        inputField.Hint = DB_PlayerGameData.Ins.nickname.Value ?? "";
        _price.Values = [Words.Whole(NickNameSet.Price)];
        _price.Term = NickNameSet.Ins.isFree ? "Settings/FirstNameFree" : "Settings/NamePrice";
        Scene.Input.SetFocus(inputField);
    }

    public void OpenCheckPopup()
    {
        // A name of blanks alone is trimmed to nothing and opens no window.
        if (inputField.Text.Trim() is not "" and var name) PopupManager.instance.Popup(GameScenePopupIndex.NickNameTwoWayPopup, name);
    }

    protected override Node Build()
    {
        _ok = QuestionFrame.Answer("TD/OK", OpenCheckPopup, isMain: true);
        inputField.Entered += _ => OpenCheckPopup();
        ZtServerAction.Ins.NicknameChanged += Finish;
        return new WindowFrame("Settings/Nickname", new Column
        {
            Gap = Style.Gap,
            Along = Align.Center,
            Content =
            [
                Words.Term("Settings/NameQuestion", Style.BodyText, Align.Center),
                inputField,
                _price,
                new Node { Grow = 1 },
                new Row { Along = Align.Center, Content = [_ok] },
            ],
        }, Leave);
    }

    protected override void OnDestroyed() => ZtServerAction.Ins.NicknameChanged -= Finish;

    /// <summary>A refused name leaves the window open for another one.</summary>
    void Finish()
    {
        Leave();
        ProfilePopup.ShowAnew();
    }
}
