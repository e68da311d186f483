namespace Tarnwick.Game.Features.Summon;

/// <summary>A reward, and what has to be reached for it.</summary>
public sealed record RewardRow(int Goal, params ItemEarnDataContainer[] Reward);
