using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>The boss of a stage has fallen: the next stage is open.</summary>
static class BossVictory
{
    const int LastPetGradeWithMission = 9, OfferWithoutAds = 5;

    static readonly Offer[] Offers = GameTable.Open("stage-offers.csv").Read(static row =>
        new Offer(row.Int("stageClearIndex"), row.Int("valueNumber"), row.Int("offerSlot"), row.Int("seconds")));

    /// <summary>The limited offer that a stage brings.</summary>
    readonly record struct Offer(int Stage, int Number, int Slot, int Seconds);

    public static void Take(int stage)
    {
        var player = DB_PlayerGameData.Ins;
        bool isNew = player.stageClearIndex.Value == stage;
        DB_Pref.SaveTogether(() =>
        {
            if (isNew) player.stageClearIndex.Value++;
            player.currentStageIndex.Value++;
        });
        if (isNew)
        {
            StartOffers(player);
            GameManager.instance.StagesOpened++;
        }
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        if (player.petGrade.Value <= LastPetGradeWithMission) GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
        GameManager.instance.StartBGM();
    }

    static void StartOffers(DB_PlayerGameData player)
    {
        foreach (var offer in Offers)
            if (offer.Stage == player.stageClearIndex.Value && IsFresh(player, offer)) ShopManager.instance.HotDealItemSetTime(offer.Slot, offer.Seconds);
    }

    /// <summary>It never ran, nor was it bought; and who sees no ads needs no way around them.</summary>
    static bool IsFresh(DB_PlayerGameData player, Offer offer) =>
        player.hotDealPackageTimer[offer.Number].Value == 0 && player.hotDealPackageBuyCount[offer.Number].Value == 0
        && (offer.Number != OfferWithoutAds || player.adFree.Value == 0 && player.infinityBuff.Value == 0);
}
