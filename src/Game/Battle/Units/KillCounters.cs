using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>What missions, passes, the guide quest and the sweeps count of each kill.</summary>
sealed class KillCounters(EnemySpawnManager spawner)
{
    const int Claimed = -1, KillsOfGreatOne = 10;

    /// <summary>The first kills of a stage say nothing about its pace.</summary>
    const int WarmUpKills = 100;

    const int KillsOfSevenDays = 14000;

    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;

    /// <summary>A kill counts in every mode.</summary>
    public void Count()
    {
        _player.dailyKillCount.Value++;
        CountUnlessClaimed(_player.dailyMonsterKill);
        CountUnlessClaimed(_player.dailyMonsterKill2);
        CountUnlessClaimed(_player.weeklyMonsterKill);
        _player.repeatMonsterKill.Value++;
        _player.repeatMonsterKill2.Value++;
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        _player.killCount.Value++;
    }

    /// <summary>What counts in the campaign only.</summary>
    public void CountForStage(Enemy enemy)
    {
        if (!spawner.dungeonType.IsCampaign()) return;
        QuestManager.instance.Count(EQuestType.KillMonster, spawner.GetIsBoss() || enemy.isElite ? KillsOfGreatOne : 1);
        if (spawner.GetIsBoss()) return;
        MeasurePace();
        if (_player.sevenMonsterKillCnt.Value < KillsOfSevenDays) _player.sevenMonsterKillCnt.Value++;
    }

    static void CountUnlessClaimed(DB_PrefInt counter)
    {
        if (counter.Value != Claimed) counter.Value++;
    }

    /// <summary>Counts the kills of one minute, which the hub ends.</summary>
    void MeasurePace()
    {
        var hub = GameManager.instance;
        var warmUp = _player.stageAvgStartCutCount;
        if (warmUp.Value < WarmUpKills)
        {
            warmUp.Value++;
            return;
        }
        if (warmUp.Value == WarmUpKills)
        {
            warmUp.Value++;
            hub.isStageAvgCheck = true;
            hub.timer = 0;
            _player.stageAvgCount.Value = 0;
        }
        if (hub.isStageAvgCheck) _player.stageAvgCount.Value++;
    }
}
