using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// What the hub counts while the game runs, in game time.
public sealed partial class GameManager
{
    const float Minute = 60;
    const int PlayTimeGoal = 3600;

    float _minute, _second;

    /// <summary>Seconds since the player last saved by hand.</summary>
    public float settingCloudTime { get; set; }

    void CountTime(float passed)
    {
        settingCloudTime += passed;
        restDayTime = Math.Max(0, restDayTime - passed);
        restTwoWeekTime = Math.Max(0, restTwoWeekTime - passed);
        restMonthTime = Math.Max(0, restMonthTime - passed);
        if (_player.fishMonthPackBuyCnt.Value > 0) fishMonthTime = Math.Max(0, fishMonthTime - passed);
        CountKillMinute(passed);
        if ((_minute += passed) >= Minute)
        {
            _minute = 0;
            CountMinute();
        }
        if ((_second += passed) < 1) return;
        _second--;
        CountSecondOfSevenDays();
    }

    /// <summary>Who kills enough in a minute has the growth board of these stages swept.</summary>
    void CountKillMinute(float passed)
    {
        if (!isStageAvgCheck || (timer += passed) < Minute) return;
        timer = 0;
        isStageAvgCheck = false;
        var settings = ZtGameSetting.Ins;
        var (sweep, goal) = (_player.currentStageIndex.Value / 100) switch
        {
            7 => (_player.treeChapterSweep, settings.i_tree_avg_kill),
            9 => (_player.puriChapterSweep, settings.i_puri_avg_kill),
            11 => (_player.fightChapterSweep, settings.i_fight_avg_kill),
            13 => (_player.slateChapterSweep, settings.i_slate_avg_kill),
            14 => (_player.orbChapterSweep, settings.i_orb_avg_kill),
            _ => (null, 0),
        };
        if (sweep != null && _player.stageAvgCount.Value >= goal) sweep.Value = 1;
    }

    void CountMinute()
    {
        const int Claimed = -1, LastNewcomerReward = 5, Days = 7;
        foreach (var (mission, goal) in new[]
        {
            (_player.dailyEnterTenMinute, 10), (_player.dailyEnterFiveMinute, 5),
            (_player.dailyEnterFifteenMinute, 15), (_player.weeklyEnter120Minute, 120),
        })
            if (mission.Value != Claimed && mission.Value < goal) mission.Value++;

        var attended = _player.repeatDailyTimer;
        if (_player.repeatDailyCount.Value < Days && attended.Value is not Claimed and < 60 && _player.noobDailyRewardCount.Value >= LastNewcomerReward)
        {
            attended.Value++;
            if (attended.Value == 60)
            {
                _player.repeatDailyCount.Value++;
                GlobalEventModule.EmitEvent(DataChanged.OnNoobDailyRewardChanged);
            }
        }
        _player.repeatEnterMinnute.Value++;
        NoteFirstDay();
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }

    void CountSecondOfSevenDays()
    {
        var played = _player.sevenEnterGameTime;
        if (played.Value >= PlayTimeGoal) return;
        played.Value++;
        if (played.Value == PlayTimeGoal) GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }
}
