using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Tickets for class gear, which merges into a new rank have brought. The merge itself is seen first.</summary>
static class MergeReward
{
    const float AfterMerge = 1.1f;

    public static void Show(Merged merged)
    {
        if (merged.Tickets > 0) RunningGame.Current.Get<Scene>().Tasks.Run(ShowLater(merged.Tickets));
    }

    static IEnumerator<Wait> ShowLater(int tickets)
    {
        yield return Wait.RealSeconds(AfterMerge);
        ItemEarnPopup.ShowPopup([new GoodsAmount(GoodsType.ClassEquipTicket, tickets).AsReward]);
    }
}
