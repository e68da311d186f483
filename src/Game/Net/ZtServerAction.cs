using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>
/// The game server's client, one for the whole run. Each action has a method that sends it, with a name that ends
/// in _doing, and one of the action's own name that takes the reply.
/// </summary>
public sealed partial class ZtServerAction
{
    ServerConnection? _connection;
    IServerLine? _line;
    CS_Crypto _crypto = new();
    float _sincePlayTime;
    bool _enableSaveFocusPause = true;
    bool _hasTurned;

    public ZtServerAction()
    {
        GrowthShop.Ins.CloudSaveDue += reason => account_cloud_save_doing(reason, false);
        UI_Controller.Ins.SavesAndQuits += () => account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_AND_QUIT, true);
    }

    public static ZtServerAction Ins => RunningGame.Current.Get<ZtServerAction>();

    /// <summary>Seconds since the last heartbeat, the last cloud save, the last touch and the last clean-up.</summary>
    public float fDelayGameMainCheckAll, fDelayCloudSave, fDelayNonTouchTime, fDelayGC;

    /// <summary>Seconds since the local notifications were registered; it starts so high that the first chance is taken.</summary>
    public float fLocalNotification_DO_Schedule = 100_000_000;

    static SignedIn She => SignedIn.Ins;
    static Scene Scene => RunningGame.Current.Get<Scene>();
    static GameLog Log => GameLog.Current;
    static ZtGameSetting Setting => ZtGameSetting.Ins;

    /// <summary>Takes up the connection and asks at once for the first setting.</summary>
    public void Connect(ServerConnection connection, IServerLine line)
    {
        (_connection, _line) = (connection, line);
        _crypto = connection.Keys.Cipher();
        Scene.Root.Add(new ServerPulse(this));
        game_first_setting_version();
    }

    public bool IsLogined() => She.bLogined;

    public void EndServerConnection() => UI_Controller.Ins.DismissProgressBar_Server();

    /// <summary>Counts a frame's game time, so that nothing becomes due while the game is paused.</summary>
    internal void Frame(float passed)
    {
        if (!She.bLogined) return;
        fDelayGameMainCheckAll += passed;
        fDelayCloudSave += passed;
        fDelayNonTouchTime += passed;
        fDelayGC += passed;
        fLocalNotification_DO_Schedule += passed;
        CheckHeartbeat();
        CleanUpMemory();
        CountPlayTime(passed);
    }

    /// <summary>A trip to the background sends one cloud save, the return one heartbeat.</summary>
    public void OnApplicationFocus(bool gained)
    {
        if (!She.bLogined) return;
        if (gained)
        {
            _enableSaveFocusPause = true;
            game_main_check_all_doing(ZtGameSetting.CLOUD_SAVE_FOCUS_FALSE);
        }
        else SaveOnLeaving(ZtGameSetting.CLOUD_SAVE_FOCUS_FALSE);
    }

    /// <summary>The machine has slept: the server tells at once what the time was worth.</summary>
    void ComeBack(double seconds)
    {
        if (seconds >= ShortestTimeAway) game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
    }

    void SaveOnLeaving(int callType)
    {
        if (!_enableSaveFocusPause) return;
        _enableSaveFocusPause = false;
        DB_Pref.Store.Flush();
        account_cloud_save_doing(callType, true);
    }

    /// <summary>A new day is asked for at once: what it brings may be on the screen.</summary>
    void CheckHeartbeat()
    {
        bool hadTurned = _hasTurned;
        _hasTurned = Today.Ins.HasTurned;
        bool idle = fDelayNonTouchTime >= Setting.i_delay_non_touch_check_time;
        int period = idle ? Setting.i_delay_game_main_check_all_non_touch : Setting.i_delay_game_main_check_all;
        if (fDelayGameMainCheckAll > period || _hasTurned && !hadTurned)
            game_main_check_all_doing(idle ? ZtGameSetting.GMCK_NON_TOUCH : ZtGameSetting.GMCK_DO_TOUCH);
    }

    void CleanUpMemory()
    {
        if (fDelayGC <= GControl.GC_Cooltime) return;
        fDelayGC = 0;
        GControl.GC_Doing();
    }

    /// <summary>At most one second a frame; a longer frame is caught up by the next ones.</summary>
    void CountPlayTime(float passed)
    {
        _sincePlayTime += passed;
        if (_sincePlayTime <= 1) return;
        _sincePlayTime--;
        DB_PlayerGameData.Ins.tPlaySec.Value++;
    }

    /// <summary>Lives beside the scenes and hands the client each frame, and each sign that the player is there.</summary>
    sealed class ServerPulse(ZtServerAction client) : Node
    {
        protected override void OnWake()
        {
            Scene.Input.Used += () => client.fDelayNonTouchTime = 0;
            Scene.WasAway += client.ComeBack;
        }

        protected override void OnFrame() => client.Frame(Scene.Clock.Delta);
    }
}
