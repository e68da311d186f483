using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Which enemies come, where and when.
public sealed partial class EnemySpawnManager
{
    /// <summary>Where the boss of a last wave and the targets of a collecting run stand.</summary>
    const float BossPlace = 11.5f, TargetDistance = 2.3f;

    /// <summary>How far ahead of her the next wave of a normal stage stands, up to the worlds with a setting of their own.</summary>
    static readonly (int FromStage, float Gap)[] EarlyGaps = [(1800, 30), (1700, 27), (1600, 23), (1500, 20)];

    const float FirstGap = 15;
    const int SettingsFromStage = 3800, FirstOwnGap = 4000, FirstSetting = 40, LastSetting = 78;

    /// <summary>The x from which the present wave was laid out.</summary>
    float _waveStart;

    public void SpawnEnemyWave(int stageIndex, float targetX, bool isRaid)
    {
        leftEnemyCount = CountOfWave(stageIndex, isRaid);
        _waveStart = targetX;
        if (waveIndex >= waveCount)
        {
            waveIndex++;
            return;
        }
        bool isLast = waveIndex == waveCount - 1, isCrowd = dungeonType is DungeonType.MINE or DungeonType.LAND_OF_TRIALS or DungeonType.WORLD_RAID;
        int count = isLast && !isCrowd ? 1 : leftEnemyCount;
        for (int i = 0; i < count; i++) Send(i, isLast);
        GameManager.instance.needRandgeTextGo.Shown = false;
        GlobalEventModule.EmitEvent(InGameStatus.OnWaveChanged);
        waveIndex++;
    }

    /// <summary>An enemy has died: the others close ranks, and after the last one the next wave comes.</summary>
    public void OnEnemyKilled(Enemy target)
    {
        Bury(target);
        if (dungeonType == DungeonType.DICE_DUNGEON && DiceDungeonUI.killCount >= ZtGameSetting.Ins.i_dice_stage_max)
        {
            DiceDungeonUI.killCount = 0;
            EndFight();
            return;
        }
        if (currentWave.Count > 0 || Player.instance is not { } player) return;

        float gap = SetEnemySpawnGap(stageIndex), from = player.x;
        SpawnEnemyWave(stageIndex, from + AheadOf(gap), isRaid: false);
        if (waveIndex > waveCount) EndFight();
        else player.SetTargetX(from + WayToWave(gap));
    }

    public float SetEnemySpawnGap(int stage)
    {
        if (stage >= SettingsFromStage)
        {
            int setting = stage < FirstOwnGap ? FirstSetting : (stage - FirstOwnGap) / 100 + FirstSetting + 1;
            return ZtGameSetting.Ins.i_stage_gap[Math.Min(setting, LastSetting)];
        }
        foreach (var (fromStage, gap) in EarlyGaps)
            if (stage >= fromStage) return gap;
        return FirstGap;
    }

    /// <summary>She walks on without stopping, out of the stage.</summary>
    void EndFight()
    {
        Player.instance?.SetTargetX(float.PositiveInfinity);
        CompleteStage();
    }

    float AheadOf(float gap) => dungeonType switch
    {
        DungeonType.SOUL_TOWER or DungeonType.DAILY_DUNGEON => 15,
        DungeonType.EXPLORE => 40,
        _ => gap,
    };

    float WayToWave(float gap)
    {
        bool isBoss = currentWave.Count == 1;
        return dungeonType switch
        {
            DungeonType.SOUL_TOWER or DungeonType.DAILY_DUNGEON when isBoss => 18,
            DungeonType.EXPLORE => 43,
            DungeonType.NORMAL when isBoss => gap + 3,
            _ => gap,
        };
    }

    /// <summary>Drawn from the stage and the wave, so that a stage always brings the same waves.</summary>
    int CountOfWave(int stageIndex, bool isRaid)
    {
        if (isRaid) return stageIndex;
        return dungeonType switch
        {
            DungeonType.DICE_DUNGEON => 1,
            DungeonType.EXPLORE => CountOfExploration(),
            _ => new Random(unchecked(stageIndex * 1_000_000 + waveIndex)).Next(stageData!.minEnemyWaveCount, stageData.maxEnemyWaveCount),
        };
    }

    static int CountOfExploration()
    {
        int cleared = DB_PlayerGameData.Ins.exploreStageClearData.Value % 10;
        return CurrentFight.Ins.targetPointIndex != 0 ? 100 : cleared switch
        {
            < 2 => 34,
            < 6 => cleared * 10 + 20,
            _ => 100,
        };
    }

    void Send(int place, bool isLast)
    {
        var enemy = TakeBody();
        enemy.PutAt(_waveStart + OffsetOf(place, isLast));
        bool isElite = dungeonType switch
        {
            DungeonType.DICE_DUNGEON => false,
            DungeonType.WORLD_RAID => true,
            _ => isLast || dungeonType.PaysPerHit(),
        };
        enemy.InitEnemy(stageData!, isElite, isOpaque: dungeonType == DungeonType.WORLD_RAID && place > 0);
        currentWave.Add(enemy);
    }

    float OffsetOf(int place, bool isLast) => dungeonType switch
    {
        DungeonType.MINE or DungeonType.LAND_OF_TRIALS when isLast => TargetDistance * place,
        not DungeonType.WORLD_RAID when isLast => BossPlace,
        _ => FirstPlace + Distance * place,
    };
}
