#if DEBUG
using Tarnwick.Game.Features.Forge;

namespace Tarnwick.Game.Features.GameMaster;

// Forged gear without forging.
public static partial class GameMasterTool
{
    /// <summary>Ten new items, a grade above the lowest that is worn.</summary>
    public static void WearBetterForged()
    {
        int lowest = RandomEquipManager.Worn.Min(static item => item.Record.Rare.Value);
        var grade = ForgeGrade.All[Math.Min(lowest + 1, ForgeGrade.Myth)];
        GrowthShop.Ins.Grow(() =>
        {
            foreach (var place in ForgePlace.All) ForgeRoll.Fill(RandomEquipManager.WornAt(place).Record, place, grade);
        });
        RandomEquipManager.instance.Tell(ForgeMoment.Equipped);
    }
}
#endif
