using Tarnwick.Game.Net;

namespace Tarnwick.Game.Battle;

// What follows a fight that is won. Everything is paid at once; only its showing waits.
public sealed partial class EnemySpawnManager
{
    const int CountedSave = 50, WonSave = 51;
    const float SecondsUntilReward = .5f;

    readonly ExplorationRun _exploration = new();
    TimedTask? _reward;
    int _wonSinceSave, _wonSinceCleaning;

    /// <summary>The last wave has fallen.</summary>
    public void CompleteStage()
    {
        var mode = dungeonType;
        GameManager.instance.isStageChange = true;
        BossTimeManager.instance?.StopTimer();
        if (mode == DungeonType.NORMAL) CompleteNormal();
        else CompleteOther(mode);
        if (++_wonSinceCleaning > ZtGameSetting.Ins.i_gc_coolcount)
        {
            _wonSinceCleaning = 0;
            GControl.GC_Doing();
        }
        if (mode != DungeonType.EXPLORE) GoOnAfter(mode);
    }

    /// <summary>The player has closed the box of an explored stage.</summary>
    public void ExploreComplete()
    {
        if (_exploration.TakeBox() is not { } box) return;
        GoOnAfter(DungeonType.EXPLORE);
        ExplorationRun.GoOnAfter(box);
    }

    void CompleteNormal()
    {
        FateDrop.Draw();
        if (++_wonSinceSave <= ZtGameSetting.Ins.i_stage_clear_cloud_save_cnt) return;
        _wonSinceSave = 0;
        ZtServerAction.Ins.account_cloud_save_doing(CountedSave, false);
    }

    void CompleteOther(DungeonType mode)
    {
        switch (mode)
        {
            case DungeonType.NORMAL_BOSS:
                BossVictory.Take(stageIndex);
                break;
            case DungeonType.SOUL_TOWER:
                ShowLater(SoulTowerRun.Win());
                break;
            case DungeonType.DAILY_DUNGEON:
                ShowLater(DailyDungeonRun.Win(currentDailyIndex));
                break;
            case DungeonType.DICE_DUNGEON:
                SetDungeonType(DungeonType.NORMAL);
                CollectingRun.Of(mode).Pay().Show();
                break;
            case DungeonType.EXPLORE:
                ExploreReward.instance.Show(_exploration.Win());
                break;
        }
        ZtServerAction.Ins.account_cloud_save_doing(WonSave, false);
    }

    /// <summary>The stage that comes next is entered in the mode that is set here.</summary>
    void GoOnAfter(DungeonType mode)
    {
        GameEndManager.instance?.ClearGame();
        if (!mode.IsCampaign()) SoundManager.instance.Play("Sounds/SFX/Dungeon_clear");
        SetDungeonType(mode == DungeonType.NORMAL_BOSS && MeetsNextBoss ? DungeonType.NORMAL_BOSS : DungeonType.NORMAL);
    }

    static bool MeetsNextBoss =>
        GameManager.instance.autoBossBattleToggle && DB_PlayerGameData.Ins.currentStageIndex.Value < ZtGameSetting.Ins.i_stage_max;

    void ShowLater(RunReward reward)
    {
        _reward?.Stop();
        _reward = Run(Show(reward));
    }

    static IEnumerator<Wait> Show(RunReward reward)
    {
        yield return Wait.RealSeconds(SecondsUntilReward);
        reward.Show();
    }
}
