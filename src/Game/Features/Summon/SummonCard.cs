namespace Tarnwick.Game.Features.Summon;

/// <summary>What a summon has brought.</summary>
/// <param name="Index">Which heroine or thing of its kind.</param>
/// <param name="IsNew">The player had none before.</param>
/// <param name="Count">More than one only where many were drawn at once.</param>
public sealed record SummonCard(int Index, int Rank, bool IsNew, int Count);
