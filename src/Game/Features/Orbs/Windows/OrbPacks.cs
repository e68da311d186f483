using Tarnwick.Art.Altar;
using Tarnwick.Art.Hand;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The day's free pouch and the packs for orbs; above them stands what their goods are for.</summary>
sealed class OrbPacks : Column
{
    const int Kinds = 6;

    static readonly string[] Products = ["free_orbs", "vardolin_orb_01", "vardolin_orb_02", "vardolin_orb_03", "vardolin_orb_04", "vardolin_orb_05"];

    public OrbPacks()
    {
        Gap = Style.Gap;
        Content =
        [
            new RoundedView(18)
            {
                Grow = 1,
                Content =
                [
                    new Painting(PaintSky) { Fills = true },
                    new Column { Fills = true, Pad = new(28, 0), Along = Align.Center, Gap = 6, Content = [Words.Term("Orbs/StonesAbout", Style.HeadingLight), Words.Term("Orbs/PiecesAbout", Style.BodyLight)] },
                ],
            },
            new Grid { Columns = 3, CellHeight = ProductCard.CardHeight, Gap = Style.Gap, Content = Products.Select(static id => MakeCard(StoreProduct.Of(id))) },
        ];
    }

    static ProductCard MakeCard(StoreProduct product)
    {
        var card = new ProductCard(product.Buy) { Name = product.Id };
        card.Follows([.. product.Changes, DataChanged.OnLanguageChanged], () => card.Show(product));
        return card;
    }

    /// <summary>An orb from its poorest look to its best.</summary>
    static void PaintSky(Ink ink, SKSize size)
    {
        OrbRing.PaintSky(ink.Canvas, size);
        for (int kind = 0; kind < Kinds; kind++)
            ink.At(size.Width - 90 - (Kinds - 1 - kind) * 112, size.Height / 2 + 22 - kind * 8, 0, 1.2f + kind * .16f, () => OrbRing.PaintOrb(ink, kind));
    }
}
