using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The forge pays for all the items that were ever made in it.</summary>
public static class Milestones
{
    public static RewardTrack Rewards { get; } =
        new("forgeAccRwdCnt", GameTable.Open("forge-milestones.csv").Read(static row => new TrackRow(row.Long("items"), row.Text("gift"))), static () => Made);

    public static int Made => DB_PlayerGameData.Ins.allCreateCount.Value;

    /// <summary>The next goal, or null after the last one.</summary>
    public static TrackRow? Next => Rewards.Rows.FirstOrDefault(static row => row.Goal > Made);

    public static Watched[] Changes => [Rewards.Changes, DB_PlayerGameData.Ins.allCreateCount.Changes];

    public static void Claim(int row)
    {
        if (Rewards.Claim(row)) ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.MilestoneClaimed, true);
    }
}
