using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>Something for orbs that the orb shop gives for other goods, as often as one likes.</summary>
public sealed record OrbTrade(GoodsAmount Price, GoodsAmount Brings)
{
    public static IReadOnlyList<OrbTrade> All { get; } = GameTable.Open("orb-trades.csv").Read(static row =>
        new OrbTrade(GoodsAmount.Read(row.Text("price")), GoodsAmount.Read(row.Text("brings"))));

    /// <summary>Nothing if she can't pay.</summary>
    public ItemEarnDataContainer? Buy()
    {
        if (!Price.IsOwned) return null;
        ItemEarnDataContainer? bought = null;
        DB_Pref.SaveTogether(() =>
        {
            Price.Take();
            bought = Brings.Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return bought;
    }
}
