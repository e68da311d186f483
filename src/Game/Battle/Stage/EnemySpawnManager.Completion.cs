using Tarnwick.Game.Net;

namespace Tarnwick.Game.Battle;

// What follows a fight that is won. Everything is paid at once; only its showing waits.
public sealed partial class EnemySpawnManager
{
    const float SecondsUntilReward = .5f;

    TimedTask? _reward;
    int _wonSinceSave, _wonSinceCleaning;

    /// <summary>The box of an explored stage, until the player has closed it.</summary>
    internal ExplorationBox? WonBox { get; set; }

    /// <summary>The last wave has fallen.</summary>
    public void CompleteStage()
    {
        var mode = Mode;
        GameManager.instance.isStageChange = true;
        BossTimeManager.instance?.StopTimer();
        mode.Complete(this);
        SaveVictory(mode);
        if (++_wonSinceCleaning > ZtGameSetting.Ins.i_gc_coolcount)
        {
            _wonSinceCleaning = 0;
            GControl.GC_Doing();
        }
        if (mode.GoesOnByItself) GoOnAfter(mode);
    }

    /// <summary>The player has closed the box of an explored stage.</summary>
    public void ExploreComplete()
    {
        if (WonBox is not { } box) return;
        WonBox = null;
        GoOnAfter(BattleMode.Of(DungeonType.EXPLORE));
        ExplorationRun.GoOnAfter(box);
    }

    /// <summary>Normal stages are won all the time: only some of them reach the server at once.</summary>
    void SaveVictory(BattleMode mode)
    {
        if (mode.Type != DungeonType.NORMAL)
        {
            ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.FightWon, false);
            return;
        }
        if (++_wonSinceSave <= ZtGameSetting.Ins.i_stage_clear_cloud_save_cnt) return;
        _wonSinceSave = 0;
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.StagesWon, false);
    }

    /// <summary>The stage that comes next is entered in the mode that is set here.</summary>
    void GoOnAfter(BattleMode mode)
    {
        GameEndManager.instance?.ClearGame();
        if (!mode.Type.IsCampaign()) SoundManager.instance.Play("Sounds/SFX/Dungeon_clear");
        SetDungeonType(mode.Next);
    }

    /// <summary>The player sees first that she has won.</summary>
    internal void ShowLater(RunReward reward)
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
