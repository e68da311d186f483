using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

sealed class WeaponGear() : HandGear("Party/Weapons", "weapons.csv", static item => EquipmentStats.Weapons[item].Awakening)
{
    public override DB_PrefInt[] Copies => Player.weaponCount;
    public override DB_PrefInt[] Levels => Player.weaponLevel;
    public override DB_PrefInt[] Awakenings => Player.weaponAwakening;
    public override DB_PrefInt[] Breakthroughs => Player.weaponBreakthrough;
    public override DB_PrefInt Worn => Player.equippedWeapon;
    public override DataChanged Changed => DataChanged.OnWeaponDataChanged;

    private protected override HandGearGoals Goals { get; } = new(EQuestType.UpgradeWeaponLevel, EQuestType.AwakenWeapon, EQuestType.UpgradeWeaponClass);

    private protected override SaveReasons Reasons { get; } = new(Awakened: 12, EnchantedInList: 19, AwakenedInList: 20);

    private protected override (DB_PrefInt Ever, DB_PrefInt OfSevenDays) Merges => (Player.repeatMergeWeapon, Player.sevenWeaponMergeCnt);
    private protected override (DB_PrefInt Seed, DB_PrefInt Draws) ExLuck => (Player.weaponExSeedValue, Player.weaponExSeedCount);
}
