using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Rewards for going on with a summon, claimed one after the other. Buttons and badges ask the same rule.</summary>
public abstract class SummonRewards
{
    public static SummonRewards OfHeroines { get; } = new HeroineRewards();

    /// <summary>As they show now: some bring the heroine of the day.</summary>
    public abstract IReadOnlyList<RewardRow> Rows { get; }

    public virtual int Count => Rows.Count;

    public abstract int Reached { get; }

    /// <summary>The row that was claimed last, -1 before the first.</summary>
    private protected abstract DB_PrefInt Claimed { get; }

    private protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public virtual ClaimState StateOf(int row) =>
        row <= Claimed.Value ? ClaimState.Taken
        : row == Claimed.Value + 1 && Reached >= GoalOf(row) ? ClaimState.Ready
        : ClaimState.Counting;

    /// <summary>Pays a row and shows what came; false if it doesn't wait.</summary>
    public bool Claim(int row)
    {
        if (row < 0 || row >= Count || StateOf(row) != ClaimState.Ready) return false;
        ItemEarnDataContainer[] given = [];
        DB_Pref.SaveTogether(() =>
        {
            Mark(row);
            given = [.. Give(row)];
        });
        foreach (var changed in new[] { DataChanged.OnDiamondChanged, DataChanged.OnGoodsChanged, DataChanged.OnSummonRewardChanged }) GlobalEventModule.EmitEvent(changed);
        SoundManager.instance.Play("Sounds/SFX/buff2");
        ItemEarnPopup.ShowPopup([.. given]);
        return true;
    }

    private protected virtual int GoalOf(int row) => Rows[row].Goal;

    private protected virtual void Mark(int row) => Claimed.Value = row;

    private protected abstract IEnumerable<ItemEarnDataContainer> Give(int row);
}
