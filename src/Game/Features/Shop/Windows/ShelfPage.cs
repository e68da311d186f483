using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

/// <summary>A page of the shop: the stall with what is free today, where something is, and cards that scroll.</summary>
sealed class ShelfPage : Row
{
    /// <param name="free">The product that is given away here.</param>
    /// <param name="above">Stays above the cards.</param>
    /// <param name="sheet">The cards, and what belongs between them.</param>
    public ShelfPage(string? free, Node? above, params Node[] sheet)
    {
        Fills = true;
        Items = Align.Stretch;
        Gap = Style.Margin;
        Content =
        [
            free is null ? null : new FreeStall(StoreProduct.Of(free)),
            new Column
            {
                Grow = 1,
                Gap = Style.Gap,
                Content = [above, new ScrollView(new Column { Gap = Style.Gap, Pad = new(0, 6, 20, 10), Content = sheet }) { Name = "cards", Grow = 1, Bar = Style.Track }],
            },
        ];
    }

    public static ShelfPage Of(string page, string? free = null, Node? above = null) => new(free, above, new ProductShelf(() => Shelves.Of(page)));
}
