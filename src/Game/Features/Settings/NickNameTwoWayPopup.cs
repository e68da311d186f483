/*
 * Asks the player to confirm the nickname passed in as myArgs. PopupStart fills the labels at each
 * opening and takes from NickNameSet whether the change is free and whether it can be paid. The
 * yes button leads to ChangeNickName, which closes the window and leaves the change itself to
 * NickNameSet.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>Shows the new nickname once more, and what it costs.</summary>
public sealed class NickNameTwoWayPopup : PopupObjectParent
{
    readonly Label changeNickname = new(Style.TitleText, Align.Center) { Name = "new nickname", Plain = true };
    readonly Label yesText = Words.Term("Settings/Free", Style.GainText, Align.Center);
    readonly Label _amount = Words.Plain(Words.Whole(NickNameSet.Price), Style.HeadingText);
    readonly Button yesButton;
    readonly Row costText;

    public NickNameTwoWayPopup() : base(WindowKind.SmallDialog)
    {
        yesButton = QuestionFrame.Answer("TD/POPUP_OK", ChangeNickName, isMain: true);
        costText = new Row { Along = Align.Center, Gap = Style.Tight, Height = 36, Content = [new IconView(Icon.Diamond, 36), _amount] };
    }

    public override bool AsksQuestion => true;

    public override void PopupStart()
    {
        base.PopupStart();
        // Without an argument the label is empty; an argument that is not a string makes the cast
        // throw.
        changeNickname.Text = (string?)myArgs ?? "";
        var price = NickNameSet.Ins;
        // Just one of the two is shown, as both hang on isFree, so Build can list them one after
        // the other.
        yesText.Active = price.isFree;
        costText.Active = !price.isFree;
        yesButton.Interactable = price.CanPay;
        _amount.Style = price.CanPay ? Style.HeadingText : Style.HeadingText with { Color = Style.TextLoss };
    }

    protected override Node Build() => new WindowFrame("Settings/TakeName", new Column
    {
        Gap = Style.Gap,
        Content =
        [
            new Node { Grow = 1 },
            changeNickname,
            yesText,
            costText,
            new Node { Grow = 1 },
            new Row { Along = Align.Center, Gap = Style.Gap, Content = [yesButton, QuestionFrame.Answer("TD/POPUP_CANCEL", Leave)] },
        ],
    }, Leave);

    /// <summary>It closes first, so that no name is paid for twice.</summary>
    void ChangeNickName()
    {
        Leave();
        NickNameSet.Ins.ChangeNickName(changeNickname.Text);
    }
}
