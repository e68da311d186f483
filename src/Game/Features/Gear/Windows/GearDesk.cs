using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Where a weapon or ring is worked on. The list and the thing's own window ask other prices.</summary>
/// <param name="Wear">Puts it on the leader, now or once the player has agreed.</param>
sealed record GearDesk(Func<HandGear, int, long> Price, Func<HandGear, int, bool> Enchant, Func<HandGear, int, bool> Awaken, Action<HandGear, int> Wear)
{
    public static readonly GearDesk OfWindow = new(
        static (gear, item) => gear.PriceOf(item), static (gear, item) => gear.Enchant(item), static (gear, item) => gear.Awaken(item),
        static (gear, item) => gear.Wear(item));

    public static readonly GearDesk OfList = new(
        static (gear, item) => gear.ListPriceOf(item), static (gear, item) => gear.EnchantInList(item), static (gear, item) => gear.AwakenInList(item),
        WearFromList);

    /// <summary>An EX thing acts by itself, so the stage begins anew with it.</summary>
    static void WearFromList(HandGear gear, int item)
    {
        if (!HandGear.IsEx(item))
        {
            gear.Wear(item);
            return;
        }
        string question = gear == HandGear.Weapons ? "New/Party_Equip_Change_Msg" : "New/Party_Equip_Change_Msg2";
        NormalStage.AskToRestart(question, () => NormalStage.RestartAfter(() => gear.Wear(item)));
    }
}
