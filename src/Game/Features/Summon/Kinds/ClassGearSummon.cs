using Tarnwick.Game.Features.Gear;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Books or pendants of the classes, at odds that never change.</summary>
sealed class ClassGearSummon(ClassGear gear) : ItemSummon(gear.Name, GameScenePopupIndex.SummonPopup, GoodsType.ClassEquipTicket)
{
    static readonly SummonRoll Ranks = SummonRoll.Of("classEquipmentRank");

    public override IEnumerable<int> PageCounts => [1, 10, 30];

    public override string? ClosedBy => gear.IsOpen ? null : Terms[gear.OpensWith];

    public override IReadOnlyList<decimal[]> Odds { get; } = [Ranks.Percents];

    internal override DataChanged[] Tells => [DataChanged.OnClassEquipChanged];

    private protected override (DB_PrefInt ByDiamonds, DB_PrefInt ByTickets) Made => gear == ClassGear.Books
        ? (Player.sumClassWeaponDiamondSummonCount, Player.sumClassWeaponTicketSummonCount)
        : (Player.sumClassAccessoryDiamondSummonCount, Player.sumClassAccessoryTicketSummonCount);

    private protected override (DB_PrefInt Seed, DB_PrefInt Draws) Luck => gear == ClassGear.Books
        ? (Player.classWeaponSeedValue, Player.classWeaponSeedCount)
        : (Player.classAccessorySeedValue, Player.classAccessorySeedCount);

    private protected override DB_PrefInt[] Copies => gear.Copies;

    public override string PictureOf(int index) => gear.PictureOf(index);
    public override string NameOf(int index) => Terms[gear.NameOf(index)];

    /// <summary>Copies are merged away, so that nobody can tell what is new.</summary>
    private protected override bool IsOwned(int index) => true;

    private protected override Func<DrawRow, int> RollRank() => Ranks.Next;
}
