using Tarnwick.Art.Icons;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The window of the heroines and of all that they wear and know.</summary>
public sealed class EquipmentPopup() : PopupObjectParent(WindowKind.Full)
{
    /// <summary>Tabs whose features are still to come; they say so.</summary>
    static readonly string[] ToCome = ["Party/Weapons", "Party/Rings", "Party/Skills", "Party/Abilities", "Party/Pets", "Party/ClassGear"];

    protected override Node Build()
    {
        var pages = new TabPages(
        [
            new("Menu/Heroines", static () => new HeroinesPanel()),
            .. ToCome.Select(static name => new TabPage(name, static () => new Node(), static () => TD.FUNCTION_DEVELOPING)),
        ], inTitle: true);
        var coins = new GoodsPill(Icon.HeroCoin, static () => DB_PlayerGameData.Ins.heroCoin.Value, static () => ItemInfoPopup.SetItemInfo_Int(GoodsType.HeroCoin)) { Width = 172 };
        return new WindowFrame("Menu/Heroines", pages, Leave, new Row { Gap = 20, Content = [pages.Tabs.Sized(960, 46), coins] });
    }
}
