using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>The languages of the game, each by its own name. Choosing one saves the game and ends it.</summary>
public sealed class SelectLanguagePopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly Grid _choices = new() { Columns = 3, Gap = Style.Gap, CellHeight = 150 };

    public override void PopupStart()
    {
        base.PopupStart();
        _choices.DestroyKids();
        foreach (var language in TD.Languages) _choices.Add(Tile(language));
    }

    /// <summary>The texts change at once, also where the server can't be reached and the game goes on.</summary>
    public static void SelectLanguageFnc(GameLanguage language)
    {
        TD.ChangeLanguage(language.Value);
        PopupManager.instance.HidePopup(GameScenePopupIndex.SelectLanguagePopup);
        UI_Controller.Ins.CloudSaveAndQuitJust();
    }

    protected override Node Build() => new WindowFrame("Settings/Language", new Column
    {
        Gap = Style.Gap,
        Content = [_choices, new Node { Grow = 1 }, Words.Term("Settings/LanguageAbout", Style.SoftText, Align.Center)],
    }, Leave);

    static Button Tile(GameLanguage language)
    {
        bool isChosen = language == TD.GetLanguageType();
        string term = $"Language/{language.Name}";
        return Buttons.Make(term, isChosen ? Style.Honey : Style.Sky, () => SelectLanguageFnc(language), style: Style.HeadingLight).Named(term);
    }
}
