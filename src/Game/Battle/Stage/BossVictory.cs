using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>The boss of a stage has fallen: the next stage is open.</summary>
static class BossVictory
{
    /// <summary>The limited offers that stages bring.</summary>
    static readonly (int Stage, int Slot)[] Offers =
        GameTable.Open("stage-offers.csv").Read(static row => (row.Int("stageClearIndex"), row.Int("offerSlot")));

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
            foreach (var offer in Offers.Where(offer => offer.Stage == player.stageClearIndex.Value)) ShopManager.instance.OfferOnce(offer.Slot);
            GameManager.instance.StagesOpened++;
        }
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        PetGrade.TellMissions();
        GameManager.instance.StartBGM();
    }
}
