using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Which enemies come, where and when.
public sealed partial class EnemySpawnManager
{
    /// <summary>How far ahead of her the next wave of a normal stage stands, up to the worlds with a setting of their own.</summary>
    static readonly (int FromStage, float Gap)[] EarlyGaps = [(1800, 30), (1700, 27), (1600, 23), (1500, 20)];

    const float FirstGap = 15;
    const int SettingsFromStage = 3800, FirstOwnGap = 4000, FirstSetting = 40, LastSetting = 78;

    /// <summary>The x from which the present wave was laid out.</summary>
    float _waveStart;

    public void SpawnEnemyWave(int stageIndex, float targetX, bool isRaid)
    {
        var mode = Mode;
        leftEnemyCount = isRaid ? stageIndex : mode.CountOfWave(stageIndex, waveIndex, stageData!);
        _waveStart = targetX;
        if (waveIndex >= waveCount)
        {
            waveIndex++;
            return;
        }
        bool isLast = waveIndex == waveCount - 1;
        int count = isLast && !mode.EndsInCrowd ? 1 : leftEnemyCount;
        for (int i = 0; i < count; i++) Send(mode, i, isLast);
        GameManager.instance.needRandgeTextGo.Shown = false;
        GlobalEventModule.EmitEvent(InGameStatus.OnWaveChanged);
        waveIndex++;
    }

    /// <summary>An enemy has died: the others close ranks, and after the last one the next wave comes.</summary>
    public void OnEnemyKilled(Enemy target)
    {
        Bury(target);
        var mode = Mode;
        if (mode.IsWon)
        {
            EndFight();
            return;
        }
        if (currentWave.Count > 0 || Player.instance is not { } player) return;

        float gap = SetEnemySpawnGap(stageIndex), from = player.x;
        SpawnEnemyWave(stageIndex, from + mode.Ahead(gap), isRaid: false);
        if (waveIndex > waveCount) EndFight();
        else player.SetTargetX(from + mode.WayToWave(gap, isBoss: currentWave.Count == 1));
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

    void Send(BattleMode mode, int place, bool isLast)
    {
        var enemy = TakeBody();
        enemy.PutAt(_waveStart + mode.PlaceOf(place, isLast));
        enemy.InitEnemy(stageData!, mode.IsElite(isLast), isOpaque: _current.IsRaid && place > 0);
        currentWave.Add(enemy);
    }
}
