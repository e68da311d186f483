using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Worlds;

/// <summary>How a world feels to the player as she is now.</summary>
public enum Difficulty { Easy, Fair, Hard, TooHard }

/// <summary>Where the player may go, and how hard it would be there.</summary>
public static class WorldMap
{
    public const int WorldsInRegion = 13, Regions = 7, StagesInRegion = 1300;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsRegionOpen(int region) => Player.stageClearIndex.Value >= StagesInRegion * region;

    public static bool IsStageOpen(int stage) => stage <= Player.stageClearIndex.Value;

    public static int FirstStageOf(int world) => StageManager.instance.GetPrevStageSumCount(world);

    /// <summary>The armour of its enemies against what breaks it.</summary>
    public static Difficulty Armor(int world)
    {
        int armor = ZtGameSetting.Ins.i_max_armor[Key(world)];
        float breaks = PlayerStatManager.statData.GetBaseArmorBreak();
        if (breaks >= armor - 30) return Difficulty.Easy;
        if (breaks >= armor - 200) return Difficulty.Fair;
        return breaks >= armor - 300 ? Difficulty.Hard : Difficulty.TooHard;
    }

    /// <summary>How often her shots would land there.</summary>
    public static Difficulty Evasion(int world)
    {
        int level = Math.Min(Player.playerLevel.Value, world * 100 <= 1999 ? 2000 : 1500);
        float lands = (level + 100) / Math.Max(ZtGameSetting.Ins.i_max_evasion[Key(world)] + 100 - PlayerStatManager.statData.GetBaseAccuracy(), 100);
        if (lands >= .9f) return Difficulty.Easy;
        if (lands >= .7f) return Difficulty.Fair;
        return lands >= .6f ? Difficulty.Hard : Difficulty.TooHard;
    }

    /// <summary>The map rests while the heroines are elsewhere.</summary>
    public static bool CanTravel => EnemySpawnManager.instance?.dungeonType is DungeonType.NORMAL or DungeonType.NORMAL_BOSS;

    public static int FurthestStage => Math.Min(Player.stageClearIndex.Value, ZtGameSetting.Ins.i_stage_max);

    /// <summary>Restarts the fight there; the measuring of the kill rate begins anew.</summary>
    public static bool GoTo(int stage)
    {
        if (!IsStageOpen(stage)) return false;
        Player.currentStageIndex.Value = stage;
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.StageChosen, false);
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.InitStage(stage, true);
        Player.stageAvgStartCutCount.Value = Player.stageAvgCount.Value = 0;
        GameManager.instance.timer = 0;
        GameManager.instance.isStageAvgCheck = false;
        GameManager.instance.StartBGM();
        return true;
    }

    static int Key(int world) => (uint)world < StageManager.Worlds ? world + 1 : StageManager.Worlds;
}
