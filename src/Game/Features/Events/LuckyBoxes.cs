using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Events;

/// <summary>Boxes that hold who knows what. Luck is settled by the saved seed, wherever and whenever they are opened.</summary>
static class LuckyBoxes
{
    /// <summary>A draw may reach it. Then the box is empty, as it is from 100 on.</summary>
    const float Highest = 100.01f;

    const int MostOfSevenDays = 5;
    const float Growth = 1.2f;

    static readonly (float Below, GoodsAmount Gift, bool Grows)[] Gifts = GameTable.Open("lucky-box-gifts.csv")
        .Read(static row => (row.Float("below"), GoodsAmount.Read(row.Text("gift")), row.Has("growsWithStage")));

    public static int Owned => Saved.luckyBox.Value;

    /// <summary>All that can be in one, with its chance in percent.</summary>
    public static IEnumerable<(GoodsAmount Gift, float Chance)> Odds => Gifts.Select(static (gift, i) =>
        (Grown(gift.Gift, gift.Grows), gift.Below - (i > 0 ? Gifts[i - 1].Below : 0)));

    static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;

    public static bool Open(int count)
    {
        if (Owned < count) return false;
        List<ItemEarnDataContainer> found = [];
        DB_Pref.SaveTogether(() =>
        {
            new GoodsAmount(GoodsType.LuckyBox, count).Take();
            for (int i = 0; i < count; i++)
                if (In(RandomSeed.RandomSeedValue(Saved.evnetSummonSeedValue, Saved.eventSummonSeedCount, 0, Highest)) is { } gift) found.Add(gift.Give());
            if (Saved.sevenGachaEventCnt.Value < MostOfSevenDays) Saved.sevenGachaEventCnt.Value += count;
        });
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.BoxesOpened, false);
        if (found.Count > 0) ItemEarnPopup.ShowPopup(found);
        else UI_Controller.Ins.ShowToastForScene("Events/EmptyBox");
        return true;
    }

    /// <summary>What a draw finds.</summary>
    public static GoodsAmount? In(float drawn)
    {
        foreach (var (below, gift, grows) in Gifts)
            if (drawn < below) return Grown(gift, grows);
        return null;
    }

    /// <summary>Stones and coins keep their worth as the worlds grow.</summary>
    static GoodsAmount Grown(GoodsAmount gift, bool grows) =>
        grows ? gift with { Count = Math.Truncate(gift.Count * MathF.Pow(Saved.stageClearIndex.Value / StageManager.StagesOfWorld + 1, Growth)) } : gift;
}
