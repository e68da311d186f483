namespace Tarnwick.Game.Core;

/// <summary>The goods that a reward gives.</summary>
/// <param name="Unit">How many each of its counts means.</param>
public sealed record RewardGoods(string Key, GoodsKind Kind, double Unit);
