namespace Tarnwick.Game.Features.Summon;

/// <summary>The points of a shop buy one heroine of the highest rank, whom the player names.</summary>
public sealed class HeroineForPoints
{
    readonly Func<DB_PlayerGameData, DB_PrefInt?> _bought;

    readonly int _most;

    HeroineForPoints(GoodsType points, int price, string question, Func<DB_PlayerGameData, DB_PrefInt?> bought, int most = int.MaxValue) =>
        (Price, Question, _bought, _most) = (new(points, price), question, bought, most);

    public static HeroineForPoints OfMileage { get; } = new(GoodsType.Mileage, 15_000, "Shop/AskHeroine", static player => player.mileageBuyCntAcc[0]);
    public static HeroineForPoints OfEvent { get; } = new(GoodsType.PickEvtPoint, 150_000, "Summon/AskForPoints", static player => player.PickEvtBuyCnt()?[0], most: 1);

    public GoodsAmount Price { get; }

    /// <summary>A term with her name and the price.</summary>
    public string Question { get; }

    public static IEnumerable<int> Candidates => ChosenPickUp.Candidates;

    public bool IsSoldOut => _bought(DB_PlayerGameData.Ins)?.Value >= _most;

    public bool Buy(int heroine) => !IsSoldOut && Candidates.Contains(heroine) && HeroinePurchase.Make(() =>
    {
        if (!Price.Take()) return null;
        if (_bought(DB_PlayerGameData.Ins) is { } bought) bought.Value++;
        return heroine;
    }, CloudSaveReason.BoughtForPoints, savesAtOnce: true);
}
