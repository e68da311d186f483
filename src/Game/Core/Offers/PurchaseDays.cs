using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>
/// Each day with a purchase counts once. Seven of them within two weeks bring seven rewards, one after another; then, or
/// when the time is over, it begins anew.
/// </summary>
public static class PurchaseDays
{
    const int TwoWeeks = 14 * 24 * 60 * 60, NotYet = -1;

    /// <summary>The last day brings one of the first heroines of the highest rank.</summary>
    const string Drawn = "urSummonTicket";
    const int FirstDrawn = 24, DrawnAmong = 13;

    /// <summary>What the days bring, the first one first.</summary>
    public static IReadOnlyList<ItemEarnDataContainer> Rewards { get; } = GameTable.Open("purchase-day-rewards.csv")
        .Read(static row => new ItemEarnDataContainer(row.Text("reward"), row.Int("count"), row.Int("heroine", -1)));

    public static int Counted => Player.sevenBuyEventCnt.Value;

    public static int Claimed => Player.sevenBuyRwdCnt.Value;

    public static int SecondsLeft => ZtTime.Ins.GetRestOfTimeSec_ToEnd(Player.sevenBuyLimitTime.Value);

    /// <summary>She has begun to collect them.</summary>
    public static bool IsUnderWay => Counted > 0 && SecondsLeft > 0;

    /// <summary>What to follow to keep up with them.</summary>
    public static Watched[] Changes => [Player.sevenBuyEventCnt, Player.sevenBuyRwdCnt, Player.sevenBuyLimitTime];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <param name="day">From 1 on.</param>
    public static bool CanClaim(int day) => day == Claimed + 1 && day <= Counted && SecondsLeft > 0;

    /// <summary>Something was bought in the store.</summary>
    public static void Count()
    {
        if (Player.sevenBuyDone.Value != 0 || Counted >= Rewards.Count) return;
        DB_Pref.SaveTogether(static () =>
        {
            Player.sevenBuyDone.Value = 1;
            Player.sevenBuyEventCnt.Value++;
        });
        GlobalEventModule.EmitEvent(DataChanged.OnSevenBuyChanged);
    }

    /// <summary>Returns what a reward window shows; null where nothing can be claimed.</summary>
    public static ItemEarnDataContainer? Claim(int day)
    {
        if (!CanClaim(day)) return null;
        ItemEarnDataContainer? given = null;
        DB_Pref.SaveTogether(() =>
        {
            Player.sevenBuyRwdCnt.Value = day;
            given = Give(Rewards[day - 1]);
            if (day == Rewards.Count) BeginAnew();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnSevenBuyChanged);
        return given;
    }

    /// <summary>To be called each second: what nobody claimed ends with its two weeks.</summary>
    public static void Review()
    {
        if (SecondsLeft > 0) return;
        bool isFirst = Player.sevenBuyLimitTime.Value == NotYet;
        DB_Pref.SaveTogether(BeginAnew);
        if (!isFirst) GlobalEventModule.EmitEvent(DataChanged.OnSevenBuyChanged);
    }

    static ItemEarnDataContainer Give(ItemEarnDataContainer reward) => reward switch
    {
        { characterIndex: >= 0 } => CharacterGrant.Give(reward.characterIndex, (int)reward.itemCount),
        { item: Drawn } => CharacterGrant.Give(Draw(), startsOffers: true),
        _ => GoodsAmount.Of(reward)!.Value.Give(),
    };

    static int Draw() => FirstDrawn + RandomSeed.RandomIndex(Player.ultrarareSummonSeedValue, Player.ultrarareSummonSeedCount, DrawnAmong);

    static void BeginAnew()
    {
        Player.sevenBuyLimitTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(TwoWeeks);
        Player.sevenBuyEventCnt.Value = Player.sevenBuyRwdCnt.Value = 0;
    }
}
