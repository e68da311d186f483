namespace Tarnwick.Game.Features.Raid;

/// <summary>Each day pays once for the grade that the player had when it began.</summary>
public static class GradeReward
{
    /// <summary>The one that pays today; nothing without one.</summary>
    public static RaidGrade? Today => RaidBoss.OfSeason?.GradeOfDay.Value is > 0 and var grade ? RaidGrade.All[grade - 1] : null;

    public static bool IsWaiting => Today != null && Player.worldraidRewardAvail.Value == RaidReward.Waits;

    /// <summary>What a fight today is good for; a term. On the last day no grade pays any more, only the place.</summary>
    public static string Promise => RaidSeason.IsLastDay ? SeasonReward.IsOn ? "Season/PlacePays" : "Season/LastDay"
        : RaidBoss.OfSeason?.Grade is null ? "Season/NoGrade" : "Season/PaysTomorrow";

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static GoodsAmount[] Of(RaidGrade grade) =>
    [
        new(GoodsType.Diamond, ZtGameSetting.Ins.i_raid_diamond_reward[grade.Number - 1]),
        new(GoodsType.TokenOfCourage, ZtGameSetting.Ins.i_raid_courage_reward[grade.Number - 1]),
    ];

    public static void Claim()
    {
        if (!IsWaiting || Today is not { } grade) return;
        RaidReward.Give(Player.worldraidRewardAvail, Of(grade), CloudSaveReason.RaidGradePaid);
    }
}
