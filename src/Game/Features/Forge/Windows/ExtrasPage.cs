using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What else helps the forge, each behind a card of its own.</summary>
sealed class ExtrasPage : Column
{
    public ExtrasPage()
    {
        Fills = true;
        Gap = Style.Gap;
        Add(new Button(Style.Card with { Lip = 5 }, static () => PopupManager.instance.Popup(GameScenePopupIndex.ForgingShopPopup))
        {
            Name = "shop",
            Height = 132,
            Content =
            [
                new Row
                {
                    Fills = true,
                    Pad = new(20, 10),
                    Gap = Style.Margin,
                    Content =
                    [
                        new IconView(Icon.Shop, 92),
                        new Column { Grow = 1, Along = Align.Center, Content = [Words.Term("ForgeShop/Title", Style.TitleText), new Label(Style.SoftText) { Term = "ForgeShop/About", Wraps = true }] },
                        new IconView(Icon.Right, 40),
                    ],
                },
                new BoundBadge("Forge/Extras/Shop") { Pin = new(1, 0, -10, 10) },
            ],
        });
    }
}
