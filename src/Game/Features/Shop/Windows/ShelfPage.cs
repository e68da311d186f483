using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

/// <summary>A page of the shop: the keeper's stall, where she has something to show, and cards that scroll.</summary>
sealed class ShelfPage : Row
{
    /// <param name="above">Stays above the cards.</param>
    /// <param name="sheet">The cards, and what belongs between them.</param>
    public ShelfPage(KeeperStall? stall, Node? above, params Node[] sheet)
    {
        Fills = true;
        Items = Align.Stretch;
        Gap = Style.Margin;
        Content =
        [
            stall,
            new Column
            {
                Grow = 1,
                Gap = Style.Gap,
                Content = [above, new ScrollView(new Column { Gap = Style.Gap, Pad = new(0, 6, 20, 10), Content = sheet }) { Name = "cards", Grow = 1, Bar = Style.Track }],
            },
        ];
    }

    /// <param name="free">The product that is given away here.</param>
    public static ShelfPage Of(string page, string free) => new(FreeStall.Of(free), above: null, new ProductShelf(() => Shelves.Of(page)));
}
