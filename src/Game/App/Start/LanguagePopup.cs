using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The languages of the game, each by its own name.</summary>
public sealed class LanguagePopup() : ChoicePopup<GameLanguage>("Title/Language", WindowKind.Dialog, 3)
{
    protected override float TileHeight => 158;
    protected override IEnumerable<GameLanguage> Choices => TD.Languages;
    protected override bool IsChosen(GameLanguage choice) => choice == TD.SpokenLanguage;
    protected override string Term(GameLanguage choice) => $"Language/{choice.Name}";
    protected override void Choose(GameLanguage choice) => Start_Local_Select.Buttonlanguage(choice.Value);
}
