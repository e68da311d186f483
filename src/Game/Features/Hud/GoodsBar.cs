using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The three goods that everything costs. What fights bring flies here.</summary>
public sealed class GoodsBar : Row
{
    public GoodsBar(Action<GoodsType> explain, Action shop)
    {
        Width = 590;
        Height = 52;
        Gap = 10;
        var player = DB_PlayerGameData.Ins;
        Add(new GoodsPill(Icon.Gold, () => player.money.Value, () => explain(GoodsType.Gold)) { Grow = 1, Tip = static () => new GoodsTip(GoodsType.Gold) });
        Add(new GoodsPill(Icon.Diamond, () => player.diamond.Value, () => explain(GoodsType.Diamond), shop) { Grow = 1, Tip = static () => new GoodsTip(GoodsType.Diamond) });
        Add(new GoodsPill(Icon.EnchantStone, () => player.enchantStone.Value, () => explain(GoodsType.EnchantStone)) { Grow = 1, Tip = static () => new GoodsTip(GoodsType.EnchantStone) });
    }
}
