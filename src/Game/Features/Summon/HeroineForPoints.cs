namespace Tarnwick.Game.Features.Summon;

/// <summary>The points of a shop buy one heroine of the highest rank, whom the player names.</summary>
public sealed class HeroineForPoints
{
    const int SaveReason = 55;

    readonly Func<DB_PlayerGameData, DB_PrefInt?> _bought;

    readonly int _most;

    HeroineForPoints(GoodsType points, int price, Func<DB_PlayerGameData, DB_PrefInt?> bought, int most = int.MaxValue) =>
        (Price, _bought, _most) = (new(points, price), bought, most);

    public static HeroineForPoints OfMileage { get; } = new(GoodsType.Mileage, 15_000, static player => player.mileageBuyCntAcc[0]);
    public static HeroineForPoints OfEvent { get; } = new(GoodsType.PickEvtPoint, 150_000, static player => player.PickEvtBuyCnt()?[0], most: 1);

    public GoodsAmount Price { get; }

    public static IEnumerable<int> Candidates => ChosenPickUp.Candidates;

    public bool IsSoldOut => _bought(DB_PlayerGameData.Ins)?.Value >= _most;

    /// <summary>Tells the player if she has too few.</summary>
    public bool AskWhetherEnough()
    {
        if (Price.IsOwned) return true;
        UI_Controller.Ins.ShowToastForScene("New/Shop_Notenough_Mileage");
        return false;
    }

    public bool Buy(int heroine) => !IsSoldOut && Candidates.Contains(heroine) && HeroinePurchase.Make(() =>
    {
        if (!Price.Take()) return null;
        if (_bought(DB_PlayerGameData.Ins) is { } bought) bought.Value++;
        return heroine;
    }, SaveReason, savesAtOnce: true);
}
