using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The three goods that everything costs. What fights bring flies here.</summary>
public sealed class GoodsBar : Row
{
    const float Thick = 52;

    public GoodsBar(Action shop)
    {
        Width = 590;
        Height = Thick;
        Gap = 10;
        foreach (var kind in new[] { GoodsType.Gold, GoodsType.Diamond, GoodsType.EnchantStone })
            Add(new GoodsPill(kind, more: kind == GoodsType.Diamond ? shop : null, height: Thick) { Name = $"{kind}", Grow = 1 });
    }
}
