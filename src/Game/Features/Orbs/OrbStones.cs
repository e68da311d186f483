using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The stones that each day brings, for new orbs.</summary>
public static class OrbStones
{
    /// <summary>From each of these levels on it is one stone more.</summary>
    static readonly int[] LevelsWithMore = [400, 1000];

    public static bool AreWaiting => Player.orbStoneLimit.Value == 0;

    public static int OfDay => 1 + LevelsWithMore.Count(static level => Player.orbGrowthLev.Value >= level);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool GrowAt(int level) => LevelsWithMore.Contains(level);

    /// <summary>Nothing if they were claimed today.</summary>
    public static ItemEarnDataContainer? Claim()
    {
        if (!AreWaiting) return null;
        ItemEarnDataContainer? claimed = null;
        DB_Pref.SaveTogether(() =>
        {
            int stones = OfDay;
            Player.orbStoneLimit.Value = stones;
            claimed = new GoodsAmount(GoodsType.OrbStone, stones).Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnSweepChanged);
        return claimed;
    }
}
