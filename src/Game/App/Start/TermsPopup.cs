using Tarnwick.Game.Features.Settings;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A newcomer accepts the terms and the use of her data, and says whether she wants reminders.</summary>
public sealed class TermsPopup() : PopupObjectParentStartScene(WindowKind.Dialog)
{
    readonly Toggle termsToggle = Switch(), personalToggle = Switch(), noticeToggle = Switch(), nightToggle = Switch(), allToggle = Switch();
    Panel[] _choices = [];
    Button yesButton = null!;

    /// <summary>The one that the arrows have led to.</summary>
    int _at = -1;

    /// <summary>Not to accept leads back to the choice of a sign-in.</summary>
    public void NoTermsButton()
    {
        ZtAuth.Ins.ChooseAgain();
        base.Leave();
        ZtAppServices.Ins.LogEvent("terms_disagree");
    }

    public void YesTermsButton()
    {
        var player = DB_PlayerGameData.Ins;
        (player.startIsNotice, player.startIsNight) = (noticeToggle.IsOn, noticeToggle.IsOn && nightToggle.IsOn);
        ZtAppServices.Ins.IsAllowed = personalToggle.IsOn;
        ZtAppServices.Ins.LogEvent("terms_agree");
        base.Leave();
        ZtAuth.Ins.TakeTerms();
        UI_Controller.Ins.ShowProgressBar_Server();
        ZtServerAction.Ins.game_start_check_doing();
        LogRegistration();
    }

    public override void Leave() => NoTermsButton();

    /// <summary>The arrows lead from one switch to the next, and Space turns it.</summary>
    public override void TakeKey(Key key)
    {
        if (key == Key.Space && _at >= 0) _choices[_at].Find<Toggle>().Turn();
        else if (key is Key.Up or Key.Down or Key.Space) Mark(Math.Clamp(_at + (key == Key.Up ? -1 : 1), 0, _choices.Length - 1));
    }

    protected override Node Build()
    {
        termsToggle.Changed += _ => CheckYesButton();
        personalToggle.Changed += _ => CheckYesButton();
        noticeToggle.Changed += SetNotice;
        nightToggle.Changed += SetNight;
        allToggle.Changed += SetAll;
        Toggle[] each = [termsToggle, personalToggle, noticeToggle, nightToggle];
        foreach (var toggle in each) toggle.Changed += _ => allToggle.IsOn = Array.TrueForAll(each, static one => one.IsOn);
        yesButton = QuestionFrame.Answer("Title/Agree", YesTermsButton, isMain: true).LeadingOn();
        CheckYesButton();
        _choices =
        [
            Choice(termsToggle, "Title/TermsOfUse", "URL_TERMS_AND_CONDITIONS", ZtServerAction.Ins.Goto_CAFE_TermsAndConditions),
            Choice(personalToggle, "Title/PersonalData", "URL_PERSONAL_INFORMATION_PROCESSING_POLICY", ZtServerAction.Ins.Goto_CAFE_PersonalInformationProcessingPolicy),
            Choice(noticeToggle, "Title/Notices"),
            Choice(nightToggle, "Title/NightNotices"),
            Choice(allToggle, "Title/All"),
        ];
        return new WindowFrame("Title/Terms", new Column
        {
            Gap = Style.RowGap,
            Content =
            [
                .. _choices[..^1],
                new Node { Grow = 1 },
                _choices[^1],
                new Row { Along = Align.Center, Gap = Style.Gap, Content = [yesButton, QuestionFrame.Answer("Title/Decline", NoTermsButton)] },
            ],
        }, NoTermsButton);
    }

    static void LogRegistration()
    {
        if (!ZtGameSetting.Ins.TellsAttribution) return;
        var services = ZtAppServices.Ins;
        services.StartAttribution();
        services.SendAttribution("af_complete_registration", ("af_registration_method", "Guest"));
    }

    static Toggle Switch() => new(Looks.Toggle);

    /// <summary>The document opens in the browser where the server names one.</summary>
    static Panel Choice(Toggle toggle, string term, string link = "", Action? read = null) => new(Style.Card)
    {
        Height = 74,
        Content =
        [
            new SwitchLine
            {
                Fills = true,
                Pad = new(20, 0, 14, 0),
                Gap = Style.Gap,
                Content =
                [
                    toggle,
                    Words.Term(term, Style.BodyText).Growing(),
                    ZtServerAction.Ins.Links[$"{link}_ENG"] == "" ? null : Buttons.Make("Title/Read", Style.Sky, read!).Sized(120, 44),
                ],
            },
        ],
    };

    void Mark(int choice)
    {
        _at = choice;
        for (int i = 0; i < _choices.Length; i++) _choices[i].Surface = i == choice ? Style.ChosenCard : Style.Card;
    }

    void CheckYesButton() => yesButton.Interactable = termsToggle.IsOn && personalToggle.IsOn;

    void SetNotice(bool wanted)
    {
        if (!wanted) nightToggle.IsOn = false;
        else if (ZtGameSetting.Ins.i_agree_alram != 1) AlramOptionPopup.Allow();
        else if (!AlramOptionPopup.IsAllowed)
            UI_PopUp.MakePopUp_OK_CANCEL(TD.ALARM, TD.Text("Title/MayNotify"), AlramOptionPopup.Allow, DisagreeAlarm);
    }

    void SetNight(bool wanted)
    {
        if (!wanted || noticeToggle.IsOn) return;
        noticeToggle.IsOn = true;
        SetNotice(true);
    }

    /// <summary>Reminders that she has chosen already stay as they are.</summary>
    void SetAll(bool on)
    {
        bool hadNotices = noticeToggle.IsOn;
        termsToggle.IsOn = personalToggle.IsOn = on;
        if (!on || !hadNotices) noticeToggle.IsOn = nightToggle.IsOn = on;
        if (on && !hadNotices) SetNotice(true);
        CheckYesButton();
    }

    void DisagreeAlarm() => noticeToggle.IsOn = nightToggle.IsOn = allToggle.IsOn = false;
}
