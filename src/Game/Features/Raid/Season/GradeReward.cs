using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Each day pays once for the grade that the player had when it began.</summary>
public static class GradeReward
{
    const int Waits = 1, SaveReason = 63;

    /// <summary>The one that pays today; nothing without one.</summary>
    public static RaidGrade? Today => RaidBoss.OfSeason?.GradeOfDay.Value is > 0 and var grade ? RaidGrade.All[grade - 1] : null;

    public static bool IsWaiting => Today != null && Player.worldraidRewardAvail.Value == Waits;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static GoodsAmount[] Of(RaidGrade grade) =>
    [
        new(GoodsType.Diamond, ZtGameSetting.Ins.i_raid_diamond_reward[grade.Number - 1]),
        new(GoodsType.TokenOfCourage, ZtGameSetting.Ins.i_raid_courage_reward[grade.Number - 1]),
    ];

    public static void Claim()
    {
        if (!IsWaiting || Today is not { } grade) return;
        List<ItemEarnDataContainer> given = [];
        DB_Pref.SaveTogether(() =>
        {
            Player.worldraidRewardAvail.Value = 0;
            given.AddRange(Of(grade).Select(static goods => goods.Give()));
        });
        ItemEarnPopup.ShowPopup(given);
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        ZtServerAction.Ins.account_cloud_save_doing(SaveReason, false);
    }
}
