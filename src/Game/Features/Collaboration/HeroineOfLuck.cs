using Tarnwick.Game.Features.Summon;

namespace Tarnwick.Game.Features.Collaboration;

/// <summary>Once in each collaboration its points bring a heroine of the highest rank, whom luck chooses.</summary>
static class HeroineOfLuck
{
    public const int Most = 1;

    const int Counter = 1;

    public static GoodsAmount Price { get; } = new(GoodsType.PickEvtPoint, 30_000);

    public static int Left => Most - (Bought?.Value ?? Most);

    static DB_PrefInt? Bought => DB_PlayerGameData.Ins.PickEvtBuyCnt()?[Counter];

    public static bool Buy() => HeroinePurchase.Make(static () =>
    {
        if (Left <= 0 || !Price.Take()) return null;
        Bought!.Value++;
        return URDraw.Of("any").Next();
    }, CloudSaveReason.BoughtForPoints);
}
