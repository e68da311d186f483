/*
 * Turns a granted day into attendance counts. The grant is used up first, then the server's own
 * count may replace the result. Both events go out even when no day was granted.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>The days on which she has come.</summary>
public static class Attendance
{
    /// <summary>The server grants a day once; where it counts the days itself, its count holds.</summary>
    public static void TakeNewDay()
    {
        var player = DB_PlayerGameData.Ins;
        bool serverCounts = ZtGameSetting.Ins.i_attendance_synk == 1;
        if (player.attendanceAvailable.Value == 1)
        {
            // Back to 0 before counting, so that a second call can't count the same grant again.
            player.attendanceAvailable.Value = 0;
            player.attendanceDay.Value++;
            player.attendanceCount.Value++;
            player.sevenAttendanceCnt.Value++;
            player.sevenBuyDone.Value = 0;
            if (ZtGameSetting.Ins.i_tavrimo_can == 0 && player.HDEvtCntN() is { } days) days.Value++;
        }
        if (serverCounts)
        {
            // With tPlayDay at 12 both become 12, whatever the increments above made of them;
            // sevenAttendanceCnt is only lifted from 0 to 1.
            player.attendanceDay.Value = player.attendanceCount.Value = player.tPlayDay.Value;
            if (player.sevenAttendanceCnt.Value == 0) player.sevenAttendanceCnt.Value = 1;
        }
        if (player.vipAcc.Value > 0 && player.bonusAttDate.Value == 0) player.bonusAttDate.Value = 1;
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
    }
}
