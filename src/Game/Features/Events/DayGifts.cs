using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Events;

/// <summary>One gift a day: for a newcomer's first seven days, from then on for an hour of play.</summary>
static class DayGifts
{
    public const int MinutesADay = 60;

    const int AllClaimed = -1;

    public static RewardTrack Newcomer { get; } = new("noobDailyRewardCount", Read("newcomer-gifts.csv"), static () => Saved.attendanceCount.Value);

    public static RewardTrack PlayTime { get; } = new("repeatDailyRwdCount", Read("play-time-gifts.csv"), static () => Saved.repeatDailyCount.Value);

    /// <summary>The one that she is at.</summary>
    public static RewardTrack Now => IsNewcomer ? Newcomer : PlayTime;

    public static bool IsNewcomer => Newcomer.Claimed < Newcomer.Rows.Count;

    /// <summary>How much of today's hour was played, in minutes.</summary>
    public static int Played => Saved.repeatDailyTimer.Value == AllClaimed ? MinutesADay : Saved.repeatDailyTimer.Value;

    public static Watched[] Changes => [Newcomer.Changes, PlayTime.Changes, Saved.attendanceCount.Changes, Saved.repeatDailyCount.Changes, Saved.repeatDailyTimer.Changes];

    static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;

    public static void Claim(int row)
    {
        var track = Now;
        if (track.Claim(row)) Finish(track);
    }

    public static void ClaimAll()
    {
        var track = Now;
        if (RewardTrack.ClaimAll(track)) Finish(track);
    }

    static void Finish(RewardTrack track)
    {
        if (track == Newcomer) ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.NewcomerGiftClaimed, false);
        else if (track.Waiting == 0 && Saved.repeatDailyTimer.Value >= MinutesADay) Saved.repeatDailyTimer.Value = AllClaimed;
    }

    static TrackRow[] Read(string table) => GameTable.Open(table).Read(static row => new TrackRow(row.Long("day"), row.Text("gift")));
}
