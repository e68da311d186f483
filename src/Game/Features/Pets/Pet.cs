using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The player's pet: an egg that hatches, grows by missions, and once it is grown may leave its place to a friend.</summary>
public static class Pet
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsGrown => Player.petGrade.Value >= PetGrade.Grown;

    public static bool CanEvolve => PetMissions.Ins.AreAllClaimed;

    public static bool Evolve()
    {
        if (!CanEvolve) return false;
        GrowthShop.Ins.Grow(() =>
        {
            foreach (var mark in Player.petMissionList) mark.Value = 0;
            Player.petGrade.Value++;
            if (Player.petGrade.Value == PetGrade.Hatched) Player.petEquip.Value = 0;
        });
        TellChange();
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.PetEvolved, false);
        if (PetGrade.Present?.Offer is { } offer) ShopManager.instance.OfferOnce(offer);
        return true;
    }

    /// <summary>Its missions, its growth or its friends are others now.</summary>
    internal static void TellChange() => GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
}
