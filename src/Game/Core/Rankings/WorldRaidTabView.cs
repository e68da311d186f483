namespace Tarnwick.Game.Core;

/// <summary>The raid's overview. So far it only grades the player's records.</summary>
public sealed partial class WorldRaidTabView
{
    /// <summary>Damage from which each grade above the first begins.</summary>
    static readonly double[] Steps = [1e9, 2e10, 3e11, 4e12, 8e12, 2.8e14, 1.04e16, 5e17, 2.5e18];

    /// <summary>1 to 10 for the boss of this number, or -1 without a record.</summary>
    public static int GetRewardRank(int index)
    {
        long record = DB_PlayerGameData.Ins.worldRaidRecords[index].Value;
        if (record is 0 or -1) return -1;
        double unit = (double)ZtGameSetting.Ins.i_world_raid_min / HardnessOf(index);
        return 1 + Steps.Count(step => record >= step / unit);
    }

    static int HardnessOf(int boss) => boss switch
    {
        1 or 4 => 1,
        3 or 6 => 5,
        _ => 10,
    };
}
