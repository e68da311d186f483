using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>Settles the last floor that was won again, without a fight.</summary>
static class SoulTowerSweep
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>How many runs the player can sweep now. One under way pays with its key at its end.</summary>
    public static int Left => Player.soulTowerFloor.Value < 1 ? 0
        : Math.Max(0, Player.soulTowerKey.Value - (CurrentFight.Ins.dungeonType == DungeonType.SOUL_TOWER ? 1 : 0));

    /// <summary>Stones that so many runs pay.</summary>
    public static int Worth(int runs) => runs * SoulTowerRun.StonesAfter(Player.soulTowerFloor.Value - 1);

    /// <returns>What it has paid; nothing where it can't be done.</returns>
    public static List<ItemEarnDataContainer>? Settle(int runs)
    {
        if (runs < 1 || runs > Left) return null;
        var paid = SoulTowerRun.Settle(runs, Worth(runs));
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.FloorsSwept, false);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnDungeonChanged);
        return paid;
    }
}
