using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Collaboration;

/// <summary>Once in each collaboration its points bring a heroine of the highest rank, whom luck chooses.</summary>
static class HeroineOfLuck
{
    public const int Most = 1;

    const int Counter = 1, SaveReason = 55;

    public static GoodsAmount Price { get; } = new(GoodsType.PickEvtPoint, 30_000);

    public static int Left => Most - (Bought?.Value ?? Most);

    static DB_PrefInt? Bought => DB_PlayerGameData.Ins.PickEvtBuyCnt()?[Counter];

    public static bool Buy()
    {
        ItemEarnDataContainer? given = null;
        DB_Pref.SaveTogether(() =>
        {
            if (Left <= 0 || !Price.Take()) return;
            Bought!.Value++;
            given = CharacterGrant.Give(URDraw.Of("any").Next(), startsOffers: true);
        });
        if (given is null) return false;
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        ItemEarnPopup.ShowPopup([given]);
        ZtServerAction.Ins.account_cloud_save_doing(SaveReason, false);
        return true;
    }
}
