using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Copies that can be merged. Every summon brings some, and so only the tabs tell of them.</summary>
static class GearBadges
{
    public const string Weapons = "Merge/Weapons", Rings = "Merge/Rings", ClassGear = "Merge/ClassGear";

    public static IEnumerable<RedDotCondition> All =>
    [
        new(Weapons, static () => Lit(HandGear.Weapons.CanMergeAny), HandGear.Weapons.Changes),
        new(Rings, static () => Lit(HandGear.Rings.CanMergeAny), HandGear.Rings.Changes),
        new(ClassGear, static () => Lit(CanMerge(Gear.ClassGear.Books) || CanMerge(Gear.ClassGear.Pendants)), OnClassEquipChanged),
    ];

    static bool CanMerge(ClassGear gear) => gear.IsOpen && gear.CanMergeAny && !gear.CanBeDismantled;
}
