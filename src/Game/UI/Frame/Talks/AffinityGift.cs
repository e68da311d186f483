namespace Tarnwick.Game.UI;

/// <summary>A gift on the way of a growing friendship.</summary>
/// <param name="Number">Counts from 1 over both gauges.</param>
/// <param name="After">The affinity that must be exceeded.</param>
public sealed record AffinityGift(int Number, int After, string Icon, string EmptyIcon)
{
    const int FirstOfSecondGauge = 3, Tickets = 100;

    static readonly AffinityGift[] First = [new(1, 34, "characterTicket", "characterTicket"), new(2, 69, "characterTicket", "characterTicket")];

    static readonly AffinityGift[] Second =
    [
        .. new[] { 115, 125, 135, 150 }.Select(static (after, i) => new AffinityGift(FirstOfSecondGauge + i, after, "bx_box1", "BX_ui_shop_box_04")),
        new(7, 160, "bx_box4", "BX_ui_shop_box_06"), new(8, 170, "bx_box2", "BX_ui_shop_box_05"), new(9, 180, "bx_box2", "BX_ui_shop_box_05"),
    ];

    static DB_PrefInt Claimed => DB_PlayerGameData.Ins.npcDialogueRewardCnt;

    /// <summary>The second gauge follows when both gifts of the first one have been taken and the story has gone on.</summary>
    public static bool IsSecondGauge => Claimed.Value >= FirstOfSecondGauge;

    public static IReadOnlyList<AffinityGift> OfGauge => IsSecondGauge ? Second : First;

    /// <summary>How full the gauge is, from 0 to 1.</summary>
    public static float FillAt(float affinity) => Math.Clamp((IsSecondGauge ? affinity - 101 : affinity) / 100, 0, 1);

    public bool IsTaken => IsSecondGauge ? Claimed.Value > Number : Claimed.Value >= Number;

    /// <summary>Reached, and still to be taken.</summary>
    public bool IsReady(int affinity) => affinity > After && !IsTaken;

    /// <summary>Gifts of the first gauge are taken here, one after the other; those of the second one have their own window.</summary>
    public void EarnReward(int affinity)
    {
        if (IsSecondGauge || IsTaken) return;
        if (Claimed.Value < Number - 1) UI_Controller.Ins.ShowToastForScene("Talk/GiftBefore");
        else if (!IsReady(affinity)) UI_Controller.Ins.ShowToastForScene("Talk/NotYet");
        else
        {
            Claimed.Value = Number;
            ItemEarnPopup.ShowPopup([new GoodsAmount(GoodsType.CharacterTicket, Tickets).Give()]);
        }
    }
}
