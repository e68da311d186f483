using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Tickets for class gear, which merges into a new rank have brought.</summary>
static class MergeReward
{
    public static void Show(Merged merged)
    {
        if (merged.Tickets > 0) ItemEarnPopup.ShowPopup([new GoodsAmount(GoodsType.ClassEquipTicket, merged.Tickets).AsReward]);
    }
}
