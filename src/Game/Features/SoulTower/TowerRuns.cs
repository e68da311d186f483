using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Sweeps;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>How the player climbs the soul tower: floor by floor, or by sweeping the last one again.</summary>
static class TowerRuns
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static Sweep Sweep => new("Unlock/SoulTower", GoodsType.SoulKey, static () => SoulTowerSweep.Left, static runs => Stones(SoulTowerSweep.Worth(runs)),
        SoulTowerSweep.Settle, Player.soulTowerKey, Player.soulTowerFloor);

    /// <summary>What a floor pays, whatever the classes of its stones; the first one is 1.</summary>
    public static GoodsAmount PayOf(int floor) => Stones(SoulTowerRun.StonesAfter(floor - 1));

    /// <summary>Starts the next floor, if there is a key for it.</summary>
    public static void Fight()
    {
        if (RunStart.IsFree() && Player.soulTowerKey.Value >= 1) RunStart.Enter(DungeonType.SOUL_TOWER, Player.soulTowerFloor.Value);
    }

    static GoodsAmount Stones(int count) => new(GoodsType.ClassStone, count);
}
