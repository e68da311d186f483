using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// What happens when the player comes back: a new day, saves of older versions, the first word to the server.
public sealed partial class GameManager
{
    const int MostRewardSteps = 10, ThirtyDays = 30 * 24 * 60 * 60, LastStageOfNewcomer = 10;

    /// <summary>The server grants a day once; where it counts the days itself, its count holds.</summary>
    void TakeNewDay()
    {
        bool serverCounts = ZtGameSetting.Ins.i_attendance_synk == 1;
        if (_player.attendanceAvailable.Value == 1)
        {
            _player.attendanceAvailable.Value = 0;
            _player.attendanceDay.Value++;
            _player.attendanceCount.Value++;
            _player.sevenAttendanceCnt.Value++;
            _player.sevenBuyDone.Value = 0;
            if (ZtGameSetting.Ins.i_tavrimo_can == 0 && _player.HDEvtCntN() is { } days) days.Value++;
        }
        if (serverCounts)
        {
            _player.attendanceDay.Value = _player.attendanceCount.Value = _player.tPlayDay.Value;
            if (_player.sevenAttendanceCnt.Value == 0) _player.sevenAttendanceCnt.Value = 1;
        }
        if (_player.vipAcc.Value > 0 && _player.bonusAttDate.Value == 0) _player.bonusAttDate.Value = 1;
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
    }

    void MendOldSaves()
    {
        foreach (var steps in new[] { _player.summonWeaponRewardStep, _player.summonAccessoryRewardStep })
            if (steps.Value > MostRewardSteps) steps.Value = MostRewardSteps;
        if (_player.buyCntDiaBonus.Value == -1) _player.buyCntDiaBonus.Value = _player.buyCntDia150000.Value;
        if (_player.exploreStageClearData.Value == 300 && _player.exploreMapIndex.Value == 2) _player.exploreMapIndex.Value = 3;
        if (_player.stageClearIndex.Value <= 1) _player.stgRewardCnt.Value = 1;
    }

    /// <summary>Its answer settles the day and then starts the badges; without a server they start by themselves.</summary>
    void GreetServer()
    {
        if (ZtServerAction.Ins.bLogined) ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_GAME_MANAGER_FIRST);
        else redDotManager.Init();
    }

    /// <summary>
    /// From when an account counts, as soon as the server has told the time. One that is older than this value counts as a
    /// month old.
    /// </summary>
    void NoteFirstDay()
    {
        if (_player.tStartDay.Value != 0) return;
        long now = ZtTime.Ins.serverEpochTime;
        if (now <= 0) return;
        _player.tStartDay.Value = _player.stageClearIndex.Value <= LastStageOfNewcomer ? now : now - ThirtyDays;
    }
}
