using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>One heroine for goods: the price and she are saved together, and then the player sees who has come.</summary>
static class HeroinePurchase
{
    /// <param name="pay">Takes the price and names the heroine; nothing where it can't be paid.</param>
    public static bool Make(Func<int?> pay, int saveReason, bool savesAtOnce = false)
    {
        ItemEarnDataContainer? given = null;
        DB_Pref.SaveTogether(() =>
        {
            if (pay() is { } heroine) given = CharacterGrant.Give(heroine, startsOffers: true);
        });
        if (given is null) return false;
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        ItemEarnPopup.ShowPopup([given]);
        ZtServerAction.Ins.account_cloud_save_doing(saveReason, savesAtOnce);
        return true;
    }
}
