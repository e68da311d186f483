using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

sealed class RingGear() : HandGear("Party/Rings", "rings.csv", static item => EquipmentStats.Rings[item].Awakening)
{
    public override DB_PrefInt[] Copies => Player.ringCount;
    public override DB_PrefInt[] Levels => Player.ringLevel;
    public override DB_PrefInt[] Awakenings => Player.ringAwakening;
    public override DB_PrefInt[] Breakthroughs => Player.ringBreakthrough;
    public override DB_PrefInt Worn => Player.equippedRing;
    public override DataChanged Changed => DataChanged.OnAccessoryDataChanged;

    private protected override EQuestType MergeQuest => EQuestType.UpgradeRingClass;
    private protected override EQuestType AwakenQuest => EQuestType.AwakenRing;

    private protected override SaveReasons Reasons { get; } =
        new(CloudSaveReason.RingAwakened, CloudSaveReason.RingEnchantedInList, CloudSaveReason.RingAwakenedInList);

    private protected override (DB_PrefInt Ever, DB_PrefInt OfSevenDays) Merges => (Player.repeatMergeAccessory, Player.sevenRingMergeCnt);
    private protected override (DB_PrefInt Seed, DB_PrefInt Draws) ExLuck => (Player.ringExSeedValue, Player.ringExSeedCount);

    public override IEnumerable<GearEffect> EffectsWorn(int item) =>
    [
        new(Icon.Bolt, "New/AttSpd_Up", Grow(item, EquipmentStats.GetAttackSpeedBuffByLevel, PercentForm)),
        new(Icon.Target, "New/CriticalPer_Up", Grow(item, EquipmentStats.GetCriticalPercentBuffByLevel, PercentForm)),
    ];

    public override GearEffect EffectOwned(int item) => new(Icon.Meteor, "New/SkillDmg_Up", Grow(item, EquipmentStats.GetRingOwnByLevel, PercentForm));

    protected override object[] SkillNumbers(int number) => ExGear.OfRing(number);
}
