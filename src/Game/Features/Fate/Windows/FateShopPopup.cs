using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Four packs of skeins and red threads, each once a day or a week.</summary>
public sealed class FateShopPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int Packs = 4;

    protected override Node Build() => new WindowFrame(
        "Fate/Shop",
        new Grid
        {
            Columns = 2,
            CellHeight = 364,
            Gap = Style.Gap,
            Content = Enumerable.Range(0, Packs).Select(static pack => StoreProduct.Of($"vardolin_thread_{pack}").MakeCard()),
        },
        Leave);
}
