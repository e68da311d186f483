using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>The languages of the game, each by its own name. Choosing one saves the game and ends it.</summary>
public sealed class SelectLanguagePopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly ChoiceGrid<GameLanguage> _languages = new(3, static language => $"Language/{language.Name}", SelectLanguageFnc);

    public override void PopupStart()
    {
        base.PopupStart();
        _languages.Show(TD.Languages, 142, static language => language == TD.SpokenLanguage);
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
        Content = [_languages.Growing(), Words.Term("Settings/LanguageAbout", Style.SoftText, Align.Center)],
    }, Leave);
}
