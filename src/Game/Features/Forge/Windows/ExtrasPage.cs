using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Passes;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What else helps the forge, each behind a card of its own.</summary>
sealed class ExtrasPage : Column
{
    const float Tools = 180;
    const string PackInWindow = "vardolin_ori_pack3";

    readonly AnvilView _tools = new(Tools) { Pin = new(.5f, 0, 6, 12) };

    public ExtrasPage()
    {
        Fills = true;
        Gap = Style.Gap;
        var milestones = new ExtrasCard("Forge/Milestones", "Forge/MilestonesAbout", GameScenePopupIndex.ForgeAccPopup, "Forge/Extras/Milestones",
            new Painting(PaintRoom) { Fills = true }, _tools) { Name = "milestones" };
        var pass = new ExtrasCard("Product/ForgePass", "Passes/Forge/About", GameScenePopupIndex.ForgingPassPopup, "Forge/Extras/Pass",
            new LandView { Index = PassLook.Of(PassBook.Forge).Land, Zoom = .5f, Road = .86f }, new IconView(Icon.Pass, 140).Pinned(.5f, .5f)) { Name = "pass" };
        var pack = new Sprite { Picture = StoreProduct.Of(PackInWindow).Picture, Width = 160, Height = 160, Pin = new(.5f, .5f, 0, 26) };
        var shop = new ExtrasCard("ForgeShop/Title", "ForgeShop/About", GameScenePopupIndex.ForgingShopPopup, "Forge/Extras/Shop",
            new Panel(Style.Patch(Style.Honey)) { Fills = true }, pack,
            new Column { Fills = true, Content = [new Awning(Style.Coral, 60)] }) { Name = "shop" };
        Content = [milestones, pass, shop];
        this.Follows([.. Milestones.Changes, .. PassBook.Forge.Changes, DataChanged.OnLanguageChanged], () =>
        {
            milestones.Show(Milestones.Rewards);
            pass.Show(PassBook.Forge.Free);
        });
    }

    protected override void OnShown() => _tools.Show(Anvil.Picture, Hammer.Picture);

    static void PaintRoom(Ink ink, SKSize size) =>
        ink.At(size.Width / 2 - ForgeRoom.Middle, 0, 0, 1, () => ForgeRoom.Paint(ink, new(ForgeRoom.Middle * 2, size.Height)));
}
