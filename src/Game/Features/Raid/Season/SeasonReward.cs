using Tarnwick.Game.Data;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What a season pays after its end, from a place on.</summary>
public sealed record SeasonPrize(int From, GoodsAmount[] Goods);

/// <summary>
/// Each season once pays for the place that the player had when the one before it ended. Only the server knows that place, and
/// only once it has answered after the turn; until then the reward waits.
/// </summary>
public static class SeasonReward
{
    /// <summary>The first place comes first.</summary>
    public static IReadOnlyList<SeasonPrize> Prizes { get; } = GameTable.Open("raid-season-rewards.csv")
        .Read(static row => new SeasonPrize(row.Int("from"), [.. row.List("goods").Select(GoodsAmount.Read)]));

    /// <summary>Whose season was the last one.</summary>
    public static RaidBoss? Boss => RaidBoss.OfSeason?.Before;

    /// <summary>The server may pay for grades only.</summary>
    public static bool IsOn => ZtGameSetting.Ins.i_world_raid_reward_on_off != 0;

    /// <summary>Whether the player fought in it.</summary>
    public static bool WasThere => Boss?.GradeOfDay.Value > 0;

    public static bool IsWaiting => WasThere && Player.worldraidWeekRwdAvail.Value == RaidReward.Waits;

    /// <summary>0 without one; null until the server has told.</summary>
    public static int? Place => Board is { State: StandingsState.Here } board ? board.OwnPlace : null;

    public static RankingBoard? Board => Boss is { } boss ? RankingBoards.Ins[boss.Board] : null;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Whoever has no place gets what the last ones get.</summary>
    public static SeasonPrize PrizeOf(int place) => place < 1 ? Prizes[^1] : Prizes.Last(prize => prize.From <= place);

    public static void Claim()
    {
        if (!IsWaiting || Place is not { } place) return;
        RaidReward.Give(Player.worldraidWeekRwdAvail, PrizeOf(place).Goods, CloudSaveReason.RaidSeasonPaid);
    }
}
