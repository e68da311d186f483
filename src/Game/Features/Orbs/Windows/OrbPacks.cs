/*
 * Lays out a night picture with a row of growing orbs and two lines of text, and below it a grid
 * of product cards. Everything is built in the constructor and nothing here refreshes it; each
 * card comes from its StoreProduct.
 */
using Tarnwick.Art.Boards;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The day's free pouch and the packs for orbs; above them stands what their goods are for.</summary>
sealed class OrbPacks : Column
{
    /// <summary>
    /// Offsets count from the right edge: kind 0 stands at -6 * 124 + 96 = -648, kind 5 at -28. The
    /// text keeps 6 * 124 - 48 = 696 free on that side.
    /// </summary>
    const int Kinds = 6, Apart = 124, Edge = 96;

    /// <summary>
    /// The order here is the order of the cards: six ids in three columns make two rows.
    /// </summary>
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
                    new Painting(static (ink, size) => BoardPictures.PaintNight(ink.Canvas, WorldGrowth.Orbs.Name, size)) { Fills = true },
                    .. Orbs(),
                    new Column
                    {
                        Fills = true,
                        Pad = new(28, 0, Kinds * Apart - Edge / 2, 0),
                        Along = Align.Center,
                        Gap = 6,
                        Content = [Words.Term("Orbs/StonesAbout", Style.HeadingLight), Words.Term("Orbs/PiecesAbout", Style.BodyLight)],
                    },
                ],
            },
            new Grid { Columns = 3, CellHeight = ProductCard.CardHeight, Gap = Style.Gap, Content = Products.Select(static id => StoreProduct.Of(id).MakeCard()) },
        ];
    }

    /// <summary>An orb from its poorest look to its best.</summary>
    static IEnumerable<Node> Orbs() => Enumerable.Range(0, Kinds).Select(static kind =>
        new IconView($"orb_{kind}", 77 + kind * 10).Pinned(1, .5f, (kind - Kinds) * Apart + Edge, 22 - kind * 8));
}
