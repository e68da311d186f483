using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The collection book: sets of heroines, skills and gear that give bonuses for good.</summary>
public sealed class CollectionPopup() : PopupObjectParent(WindowKind.Full)
{
    /// <summary>Two sets of five side by side, or one with ten members.</summary>
    const float Half = 860, Whole = 1300;

    TabPages? _pages;

    public override void PopupStart()
    {
        base.PopupStart();
        _pages!.Show(0);
    }

    protected override Node Build()
    {
        _pages = new TabPages(
        [
            new("Menu/Heroines", static () => new CollectionPage(CollectionEntry.Characters, Half), Badge: "Menu/Collection/Heroines"),
            new("Party/Skills", static () => new CollectionPage(CollectionEntry.Skills, Half, isLarge: true), Badge: "Menu/Collection/Skills"),
            new("Collection/Gear", static () => new CollectionPage(CollectionEntry.Equipment, Whole), Badge: "Menu/Collection/Gear"),
        ], inTitle: true);
        return new WindowFrame("Collection/Title", _pages, Leave, _pages.Tabs.Sized(560, 46));
    }
}
