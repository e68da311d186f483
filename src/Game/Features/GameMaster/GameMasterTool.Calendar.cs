#if DEBUG
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.GameMaster;

// Days that pass without waiting for them.
public static partial class GameMasterTool
{
    public static void TestNextOneDay()
    {
        PeriodResets.UpdateDailyQuest(Player, Today.Ins.whatDay);
        EndPurchaseDaysEarlier(1);
        Player.monthSupplyPackTimer.Value -= Day;
        Player.monthSummonPackTimer.Value -= Day;
    }

    public static void TestNextOneWeekly()
    {
        Player.attendanceDay.Value += 7;
        PeriodResets.UpdateWeeklyQuest_1(Player);
        EndPurchaseDaysEarlier(7);
    }

    public static void TestNextTwoWeekly()
    {
        Player.attendanceDay.Value += 14;
        PeriodResets.UpdateWeeklyQuest_2(Player);
        EndPurchaseDaysEarlier(14);
    }

    public static void TestNextOneMonth()
    {
        Player.attendanceDay.Value += 28;
        PeriodResets.UpdateMonthlyQuest(Player);
    }

    static void EndPurchaseDaysEarlier(int days)
    {
        var time = ZtTime.Ins;
        int left = time.GetRestOfTimeSec_ToEnd(Player.sevenBuyLimitTime.Value);
        Player.sevenBuyLimitTime.Value = time.GetEpochTimeForDBSave(left - days * Day);
    }
}
#endif
