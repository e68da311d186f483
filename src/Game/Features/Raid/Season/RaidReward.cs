using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Gives a reward of the raid that waits, in one save with the note that it is taken.</summary>
static class RaidReward
{
    public const int Waits = 1;

    const int Taken = 0;

    public static void Give(DB_PrefInt waiting, GoodsAmount[] goods, int saveReason)
    {
        List<ItemEarnDataContainer> given = [];
        DB_Pref.SaveTogether(() =>
        {
            waiting.Value = Taken;
            given.AddRange(goods.Select(static amount => amount.Give()));
        });
        ItemEarnPopup.ShowPopup(given);
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        ZtServerAction.Ins.account_cloud_save_doing(saveReason, false);
    }
}
