using Tarnwick.Game.Features.Gear;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Things that come in ranks, four to each: luck settles first the rank, then the place in it.</summary>
public abstract class ItemSummon : SummonKind
{
    private protected ItemSummon(string name, GameScenePopupIndex window, GoodsType ticket) : base(name, window, ticket)
    {
    }

    private protected override int DrawsEver => Made.ByDiamonds.Value + Made.ByTickets.Value;

    private protected abstract (DB_PrefInt ByDiamonds, DB_PrefInt ByTickets) Made { get; }
    private protected abstract (DB_PrefInt Seed, DB_PrefInt Draws) Luck { get; }
    private protected abstract DB_PrefInt[] Copies { get; }

    public override int RankOf(int index) => GearKind.RankOf(index);

    private protected override int[] Roll(int count)
    {
        using var draws = new DrawRow(Luck.Seed, Luck.Draws);
        var rank = RollRank();
        int[] drawn = new int[count];
        for (int i = 0; i < count; i++) drawn[i] = rank(draws) * GearKind.ItemsPerRank + RollPlace(draws);
        return drawn;
    }

    /// <summary>Asked once for all draws that are paid together.</summary>
    private protected abstract Func<DrawRow, int> RollRank();

    private protected virtual int RollPlace(DrawRow draws) => SummonRoll.Of("equipmentGrade").Next(draws);

    private protected override void Record(int count, bool byDiamonds, IEnumerable<KeyValuePair<int, int>> things)
    {
        (byDiamonds ? Made.ByDiamonds : Made.ByTickets).Value += count;
        foreach (var (index, copies) in things) Copies[index].Amount += copies;
    }
}
