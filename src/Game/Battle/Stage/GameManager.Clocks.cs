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
        CountKillMinute(passed);
        GiftBoxes.Count(passed);
        if ((_minute += passed) >= Minute)
        {
            _minute = 0;
            CountMinute();
        }
        if ((_second += passed) < 1) return;
        _second--;
        CountSecondOfSevenDays();
        Boost.CountSecond();
        LimitedOffers.Ins.Review();
        PurchaseDays.Review();
    }

    /// <summary>Who kills enough in a minute has the growth board of these stages swept.</summary>
    void CountKillMinute(float passed)
    {
        if (!isStageAvgCheck || (timer += passed) < Minute) return;
        timer = 0;
        isStageAvgCheck = false;
        int stage = Saved.currentStageIndex.Value;
        WorldGrowth.OfStage(stage)?.NotePace(stage, Saved.stageAvgCount.Value);
    }

    void CountMinute()
    {
        const int Claimed = -1, LastNewcomerReward = 5, Days = 7;
        foreach (var (mission, goal) in new[]
        {
            (Saved.dailyEnterTenMinute, 10), (Saved.dailyEnterFiveMinute, 5),
            (Saved.dailyEnterFifteenMinute, 15), (Saved.weeklyEnter120Minute, 120),
        })
            if (mission.Value != Claimed && mission.Value < goal) mission.Value++;

        var attended = Saved.repeatDailyTimer;
        if (Saved.repeatDailyCount.Value < Days && attended.Value is not Claimed and < 60 && Saved.noobDailyRewardCount.Value >= LastNewcomerReward)
        {
            attended.Value++;
            if (attended.Value == 60)
            {
                Saved.repeatDailyCount.Value++;
                GlobalEventModule.EmitEvent(DataChanged.OnNoobDailyRewardChanged);
            }
        }
        Saved.repeatEnterMinnute.Value++;
        NoteFirstDay();
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }

    void CountSecondOfSevenDays()
    {
        var played = Saved.sevenEnterGameTime;
        if (played.Value >= PlayTimeGoal) return;
        played.Value++;
        if (played.Value == PlayTimeGoal) GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }
}
