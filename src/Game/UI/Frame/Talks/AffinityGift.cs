using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.UI;

/// <summary>A gift on the way of a growing friendship. They are taken one after the other.</summary>
/// <param name="Step">How many steps were taken before it.</param>
/// <param name="From">The affinity that it needs.</param>
public sealed record AffinityGift(int Step, int From, string Icon, string EmptyIcon, GoodsAmount[] Goods)
{
    const int Last = 10;

    public static readonly IReadOnlyList<AffinityGift> All = GameTable.Open("friend-gifts.csv").Read(static row => new AffinityGift(
        row.Int("step"), row.Int("affinity"), row.Text("icon"), row.Text("emptyIcon"), [.. row.List("goods").Select(GoodsAmount.Read)]));

    /// <summary>Between the gauges the player chooses a heroine, which is a step, too.</summary>
    const int Choice = 2;

    static readonly AffinityGift[] First = [.. All.Where(static gift => gift.Step < Choice)], Second = [.. All.Where(static gift => gift.Step > Choice)];

    static DB_PrefInt Taken => DB_PlayerGameData.Ins.npcDialogueRewardCnt;

    public static IReadOnlyList<AffinityGift> OfGauge => Affinity.IsSecondGauge ? Second : First;

    public bool IsTaken => Taken.Value > Step;

    public bool IsReached => Affinity.Now >= From;

    /// <summary>Reached, and its turn.</summary>
    public bool IsReady => Taken.Value == Step && IsReached;

    /// <summary>Tells the player what is missing, or pays and shows it.</summary>
    public bool Take()
    {
        if (IsTaken) return false;
        if (!IsReady)
        {
            UI_Controller.Ins.ShowToastForScene(Taken.Value < Step ? "Talk/GiftBefore" : "Talk/NotYet");
            return false;
        }
        DB_Pref.SaveTogether(() =>
        {
            Taken.Value = Step + 1;
            if (Step == Last) DB_PlayerGameData.Ins.npcDialogueCnt.Value++;
            foreach (var goods in Goods) goods.Give();
        });
        ItemEarnPopup.ShowPopup([.. Goods.Select(static goods => goods.AsReward)]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return true;
    }
}
