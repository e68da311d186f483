namespace Tarnwick.Game.Features.Summon;

/// <summary>For the summon level of heroines: tickets first, heroines of the highest rank at the end.</summary>
sealed class HeroineRewards : SummonRewards
{
    const int Souls = 100, Sixth = 4, Seventh = 5, Offer = 3;

    /// <summary>After the last one the saved step goes one further.</summary>
    const int AllClaimed = 6;

    static readonly int[] Tickets = [10, 50, 100, 300];

    public override IReadOnlyList<RewardRow> Rows { get; } =
    [
        .. Tickets.Select(static (tickets, i) => new RewardRow(i + 2, new GoodsAmount(GoodsType.CharacterTicket, tickets).AsReward)),
        new(6, new GoodsAmount(GoodsType.URCharacter, 1).AsReward, new GoodsAmount(GoodsType.HeroSoul, Souls).AsReward),
        new(7, new GoodsAmount(GoodsType.URCharacter, 3).AsReward),
    ];

    public override int Reached => SummonLevel.GetSummonLevel();

    private protected override DB_PrefInt Claimed => Player.summonCharacterRewardStep;

    private protected override void Mark(int row) => Claimed.Value = row == Seventh ? AllClaimed : row;

    private protected override IEnumerable<ItemEarnDataContainer> Give(int row)
    {
        if (row < Tickets.Length)
        {
            yield return new GoodsAmount(GoodsType.CharacterTicket, Tickets[row]).Give();
            yield break;
        }
        if (row == Sixth) yield return new GoodsAmount(GoodsType.HeroSoul, Souls).Give();
        for (int i = row == Sixth ? 1 : 3; i > 0; i--)
            yield return CharacterGrant.Give(URDraw.Of(row == Sixth ? "summonLevel6" : "summonLevel7").Next(), startsOffers: true);
        if (row == Sixth) ShopManager.instance.OfferOnce(Offer);
    }
}
