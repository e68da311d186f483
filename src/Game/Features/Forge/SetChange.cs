using Tarnwick.Game.Battle;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Gives a worn item another set by chance, for tickets or, with too few of them, for dust.</summary>
public static class SetChange
{
    /// <summary>Null for an item that has no set.</summary>
    public static GoodsAmount? PriceFor(ForgeItem item)
    {
        if (!item.IsThere || !item.Grade.HasSet) return null;
        var tickets = new GoodsAmount(GoodsType.SetChangeTicket, item.Grade.TicketsForSet);
        return tickets.IsOwned ? tickets : new(GoodsType.EquipDust, item.Grade.DustForSet);
    }

    /// <summary>The draw may bring the same set again.</summary>
    public static bool ChangeSet(ForgeItem item)
    {
        if (PriceFor(item) is not { } price) return false;
        if (!GrowthShop.Ins.Buy(price.Kind, (decimal)price.Count, () => item.Record.Set.Value = BattleRandom.Ins.Whole(0, ForgeSet.All.Count)))
        {
            UI_Controller.Ins.ShowToastForScene("New/Error_Material");
            return false;
        }
        GlobalEventModule.EmitEvent(DataChanged.OnEquipdustChanged);
        RandomEquipManager.instance.Tell(ForgeMoment.SetChanged);
        return true;
    }
}
