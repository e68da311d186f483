using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>For the summon level of weapons, or rings: copies. The last one comes again and again for what is summoned at the top.</summary>
sealed class HandGearRewards : SummonRewards
{
    static readonly (int Level, int Item, int Copies)[] Table = GameTable.Open("equipment-summon-rewards.csv")
        .Read(static row => (row.Int("summonLevel"), row.Int("item", -1), row.Int("copies")));

    static readonly int ExpToRepeat = GameTable.Open("equipment-summon-rewards.csv").Rows[^1].Int("experiencePrice");

    readonly HandGear _gear;
    readonly Func<DB_PlayerGameData, HandGearCounts> _saved;
    readonly string _key;

    public HandGearRewards(HandGear gear, Func<DB_PlayerGameData, HandGearCounts> saved)
    {
        (_gear, _saved) = (gear, saved);
        _key = gear == HandGear.Weapons ? "Weapon" : "Accessory";
        Rows = [.. Table.SkipLast(1).Select(row => new RewardRow(row.Level + 1, new ItemEarnDataContainer($"{_key}.{row.Item}", row.Copies))),
            new(ExpToRepeat, new ItemEarnDataContainer(gear == HandGear.Weapons ? "repeatWeaponReward" : "repeatRingReward", 1))];
    }

    /// <summary>Levels count from 1 here. The last row asks for points of the top level instead.</summary>
    public override IReadOnlyList<RewardRow> Rows { get; }

    public override int Reached => Saved.Level.Value + 1;

    private protected override DB_PrefInt Claimed => Saved.Claimed;

    HandGearCounts Saved => _saved(Player);
    int Last => Rows.Count - 1;

    public override ClaimState StateOf(int row)
    {
        if (row != Last) return base.StateOf(row);
        bool isReached = Claimed.Value == Last - 1 && Saved.Level.Value == HandGearSummon.TopLevel && Saved.Exp.Value >= ExpToRepeat;
        return isReached ? ClaimState.Ready : ClaimState.Counting;
    }

    private protected override void Mark(int row)
    {
        if (row == Last) Saved.Exp.Value -= ExpToRepeat;
        else base.Mark(row);
    }

    private protected override IEnumerable<ItemEarnDataContainer> Give(int row)
    {
        int item = row == Last ? Draw() : Table[row].Item;
        _gear.Give(item, Table[row].Copies);
        return [new($"{_key}.{item}", Table[row].Copies)];
    }

    int Draw()
    {
        using var draws = new DrawRow(Saved.RewardLuck.Seed, Saved.RewardLuck.Draws);
        return SummonRoll.Of("summonLevelRepeatItem").Next(draws);
    }
}
