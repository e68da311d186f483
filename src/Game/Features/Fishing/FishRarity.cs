using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>N to UR, numbered from 0: how long such a fish fights, and what it teaches.</summary>
/// <param name="Copies">What a level takes; <paramref name="LaterCopies"/> in the further waters, once the fish has grown.</param>
/// <param name="Batch">Copies that make one bait.</param>
public sealed record FishRarity(int Number, float Seconds, int Experience, int Copies, int LaterCopies, int Batch)
{
    const int FirstRare = 3;

    public static IReadOnlyList<FishRarity> All { get; } = GameTable.Open("fishing-rarities.csv").Read(static row =>
        new FishRarity(row.Int("rarity"), row.Float("seconds"), row.Int("experience"), row.Int("copies"), row.Int("laterCopies"), row.Int("batch")));

    public bool IsRare => Number >= FirstRare;

    public string Picture => $"fishRarity_{Number}";
}
