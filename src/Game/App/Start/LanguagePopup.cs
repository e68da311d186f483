/*
 * Shows the languages in three columns; a click hands the language's Value to Start_Local_Select
 * and closes the window. The grid is filled at each opening, so the mark follows the language
 * spoken then.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The languages of the game, each by its own name.</summary>
public sealed class LanguagePopup : PopupObjectParentStartScene
{
    readonly ChoiceGrid<GameLanguage> _languages;

    public LanguagePopup() : base(WindowKind.Dialog) => _languages = new(3, static language => $"Language/{language.Name}", language =>
    {
        Start_Local_Select.Buttonlanguage(language.Value);
        Leave();
    });

    public override void PopupStart(object? arguments, Action? confirm, Action? decline)
    {
        base.PopupStart(arguments, confirm, decline);
        // GameLanguage is a record, so == compares its values and not the objects.
        _languages.Show(TD.Languages, 158, static language => language == TD.SpokenLanguage);
    }

    protected override Node Build() => new WindowFrame("Title/Language", _languages, Leave);
}
