using System.Globalization;

namespace Tarnwick.Game.Core;

/// <summary>So much of a kind of goods: what something costs, or what it brings.</summary>
public readonly record struct GoodsAmount(GoodsType Kind, double Count)
{
    /// <summary>Whether the player has as much.</summary>
    public bool IsOwned => GoodsKind.Of(Kind) is { CanBeOwned: true } kind && kind.Amount >= Numbers.ToDecimal(Count);

    /// <summary>What a reward gives; null for what is no goods.</summary>
    public static GoodsAmount? Of(ItemEarnDataContainer reward) =>
        GoodsKind.OfReward(reward.item) is { } goods ? new(goods.Kind.Type, reward.itemCount * goods.Unit) : null;

    /// <summary>As tables write it: "Diamond:100".</summary>
    public static GoodsAmount Read(string text)
    {
        string[] parts = text.Split(':');
        return new(Enum.Parse<GoodsType>(parts[0]), double.Parse(parts[1], CultureInfo.InvariantCulture));
    }

    /// <summary>What shows the player that she has got it.</summary>
    public ItemEarnDataContainer AsReward => new(GoodsKind.Of(Kind).RewardKey, Count);

    /// <summary>Each kind once, with all that there is of it.</summary>
    public static IEnumerable<GoodsAmount> Sum(IEnumerable<GoodsAmount> amounts) =>
        amounts.GroupBy(static amount => amount.Kind).Select(static kind => new GoodsAmount(kind.Key, kind.Sum(static amount => amount.Count)));

    /// <summary>Makes it the player's.</summary>
    public ItemEarnDataContainer Give()
    {
        GoodsKind.Of(Kind).Add(Numbers.ToDecimal(Count));
        return AsReward;
    }

    /// <summary>Takes all of it from the player, or nothing if she has too little.</summary>
    public bool Take() => GoodsKind.Of(Kind).Take(Numbers.ToDecimal(Count));
}
