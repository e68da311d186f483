using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Shop;

/// <summary>What stands on the pages of the shop. Packs that differ by their size are a group.</summary>
static class Shelves
{
    static readonly ILookup<string, StoreProduct[]> Groups = GameTable.Open("shop-shelves.csv")
        .Read(static row => (Page: row.Text("page"), Products: row.List("products").Select(StoreProduct.Of).ToArray()))
        .ToLookup(static group => group.Page, static group => group.Products);

    /// <summary>A group begins with its largest pack; for who has bought anything, with its smallest.</summary>
    public static IEnumerable<StoreProduct> Of(string page) =>
        Groups[page].SelectMany(static group => DB_PlayerGameData.Ins.vipAcc.Value > 0 ? group.Reverse() : group);
}
