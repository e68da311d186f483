using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Whoever has bought anything gets three rewards, one each day from then on. They wait to be claimed in turn.</summary>
public static class FirstPurchaseBonus
{
    public static IReadOnlyList<IReadOnlyList<GoodsAmount>> Rewards { get; } =
        GameTable.Open("first-purchase-bonus.csv").Read(static row => (GoodsAmount[])[.. row.List("gives").Select(GoodsAmount.Read)]);

    /// <summary>How many of them are hers already.</summary>
    public static int Claimed => Player.bonusGetCnt.Value;

    public static bool CanClaim => Player.vipAcc.Value > 0 && Claimed < Rewards.Count && Player.bonusAttDate.Value > Claimed;

    public static Watched[] Changes => [Player.bonusGetCnt, Player.bonusAttDate, Player.vipAcc];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool Claim()
    {
        if (!CanClaim) return false;
        var reward = Rewards[Claimed];
        DB_Pref.SaveTogether(() =>
        {
            foreach (var goods in reward) goods.Give();
            Player.bonusGetCnt.Value++;
        });
        GlobalEventModule.EmitEvent(Purchases.OnPurchaseItemUIUpdate);
        ItemEarnPopup.ShowPopup([.. reward.Select(static goods => goods.AsReward)]);
        return true;
    }
}
