using Tarnwick.Game.Battle;

namespace Tarnwick.Game.UI;

/// <summary>What the fight under way is called: its stage, its floor, its day or its place.</summary>
public static class FightNames
{
    static readonly string[] Days = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"];

    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    public static string Of(DungeonType mode) => mode switch
    {
        DungeonType.SOUL_TOWER => $"{Terms["Unlock/SoulTower"]} {Terms.Format("Hud/Floor", DB_PlayerGameData.Ins.soulTowerFloor.Value + 1)}",
        DungeonType.DAILY_DUNGEON => Terms[$"New/{Days[Math.Clamp(Today.Ins.whatDay, 0, Days.Length - 1)]}"],
        DungeonType.EXPLORE => Explorer.NameOf(Explorer.Target),
        DungeonType.TREASURE_ISLAND => Terms["Unlock/TreasureIsland"],
        DungeonType.MINE => Terms["Unlock/Mine"],
        DungeonType.LAND_OF_TRIALS => Terms["Unlock/Trials"],
        DungeonType.DICE_DUNGEON => Terms["Unlock/DiceDungeon"],
        DungeonType.WORLD_RAID => Terms["Hud/WorldRaid"],
        _ => StageNames.Of(DB_PlayerGameData.Ins.currentStageIndex.Value),
    };
}
