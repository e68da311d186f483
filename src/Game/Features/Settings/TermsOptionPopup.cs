/*
 * Lists two documents as rows whose buttons call ZtServerAction to go to them; the window keeps no
 * state.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>Where the terms can be read that the player has accepted.</summary>
public sealed class TermsOptionPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    protected override Node Build() => new WindowFrame("Settings/Terms", new Column
    {
        Gap = Style.RowGap,
        Content =
        [
            Document("Settings/TermsOfUse", ZtServerAction.Ins.Goto_CAFE_TermsAndConditions),
            Document("Settings/PersonalData", ZtServerAction.Ins.Goto_CAFE_PersonalInformationProcessingPolicy),
        ],
    }, Leave);

    /// <summary>
    /// The line about a document is found by its term: "Settings/TermsOfUse" takes
    /// "Settings/TermsOfUseAbout", so a new document needs both texts.
    /// </summary>
    static SettingRow Document(string term, Action read) =>
        new(Icon.Scroll, Style.Sky, term, SettingRow.About($"{term}About"), SettingRow.Open("Settings/Read", read));
}
