using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What the shop has for the forge: the day's free pack beside those for sale, and lasting help.</summary>
public sealed class ForgingShopPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int Columns = 3;
    const float CardHeight = 354;

    static readonly string[] Packs = ["free_forge", "vardolin_weekly_forge", "vardolin_ori_pack3", "vardolin_ori_pack2", "vardolin_ori_pack1", "vardolin_equipset"];
    static readonly string[] Help = ["vardolin_forge_boost", "vardolin_ori_drop", "vardolin_auto_forge"];

    protected override Node Build()
    {
        var pages = new TabPages([new("ForgeShop/Packs", static () => Shelf(Packs), Badge: "Forge/Extras/Shop"), new("ForgeShop/Help", Extras)], inTitle: true);
        return new WindowFrame("ForgeShop/Title", pages, Leave, pages.Tabs.Sized(320, 46));
    }

    static Grid Shelf(string[] products) =>
        new() { Fills = true, Columns = Columns, CellHeight = CardHeight, Gap = Style.Gap, Content = products.Select(static id => StoreProduct.Of(id).MakeCard()) };

    static Row Extras() =>
        new() { Fills = true, Items = Align.Stretch, Gap = Style.Gap, Content = Help.Select(static id => StoreProduct.Of(id).MakeCard(isLarge: true).Growing()) };
}
