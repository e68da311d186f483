using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>A heroine whom no summon gives: she comes for courage tokens, once a day.</summary>
/// <param name="Good">Her place among the shop's purchases of the day.</param>
public sealed record RaidHeroine(int Good, int Heroine, int SaveReason)
{
    public const int Limit = 1;

    public static readonly RaidHeroine[] All =
    [
        new(0, 46, CloudSaveReason.RaidHeroineCame),
        new(11, 83, CloudSaveReason.LaterRaidHeroineCame),
        new(12, 85, CloudSaveReason.LaterRaidHeroineCame),
        new(13, 105, CloudSaveReason.LaterRaidHeroineCame),
    ];

    public static readonly GoodsAmount Price = new(GoodsType.TokenOfCourage, 1500);

    public int Left => Math.Max(0, Limit - Bought.Value);

    DB_PrefInt Bought => DB_PlayerGameData.Ins.worldraidBuyLimits[Good];

    public bool Call()
    {
        if (!RaidSeason.IsOpen || Left == 0) return false;
        ItemEarnDataContainer? she = null;
        DB_Pref.SaveTogether(() =>
        {
            if (!Price.Take()) return;
            Bought.Value++;
            she = CharacterGrant.Give(Heroine);
        });
        if (she is null) return false;
        ItemEarnPopup.ShowPopup([she]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        ZtServerAction.Ins.account_cloud_save_doing(SaveReason, true);
        return true;
    }
}
