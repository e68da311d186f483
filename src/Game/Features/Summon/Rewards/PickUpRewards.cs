using Tarnwick.Game.Data;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>For summons on one pick-up: tickets, and the heroine herself. They begin anew with each pick-up.</summary>
sealed class PickUpRewards : SummonRewards
{
    const int Event = 2;

    static readonly Row[] Table = GameTable.Open("pickup-rewards.csv").Read(static row => new Row(
        row.Text("list"), [.. row.List("pickupSlots").Select(int.Parse)], row.Int("draws"), row.Text("rewardKey"), row.Int("amount", 0)));

    readonly int _slot;
    readonly Row[] _rows;

    public PickUpRewards(int slot)
    {
        _slot = slot;
        string list = slot == Event ? "PickUpNormalPopup" : "PickUpPopup";
        _rows = [.. Table.Where(row => row.List == list && row.Slots.Contains(slot) && row.Key != "")];
    }

    readonly record struct Row(string List, int[] Slots, int Draws, string Key, int Amount)
    {
        public bool IsHerself => Key == "characterUR";
    }

    public override IReadOnlyList<RewardRow> Rows =>
        [.. _rows.Select(row => new RewardRow(row.Draws, new ItemEarnDataContainer(row.Key, row.Amount, row.IsHerself ? PickUp.Heroine : -1)))];

    public override int Count => _rows.Length;

    public override int Reached => PickUp.Draws.Value;

    private protected override DB_PrefInt Claimed => Player.pickupRwdCnt[_slot];

    PickUp PickUp => SummonKind.PickUps[_slot];

    /// <summary>Nothing of a pick-up that is over, or whose heroine hasn't been chosen.</summary>
    public override ClaimState StateOf(int row)
    {
        var state = base.StateOf(row);
        return state == ClaimState.Ready && PickUp.ClosedBy != null ? ClaimState.Counting : state;
    }

    private protected override int GoalOf(int row) => _rows[row].Draws;

    private protected override IEnumerable<ItemEarnDataContainer> Give(int row)
    {
        var reward = _rows[row];
        yield return reward.IsHerself
            ? CharacterGrant.Give(PickUp.Heroine, reward.Amount, startsOffers: true)
            : GoodsAmount.Of(new(reward.Key, reward.Amount))!.Value.Give();
    }
}
