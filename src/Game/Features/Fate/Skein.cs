namespace Tarnwick.Game.Features.Fate;

/// <summary>Thread of one colour, and how much of it lies in one piece.</summary>
public sealed record Skein(GoodsType Kind, int Worth)
{
    public static readonly IReadOnlyList<Skein> All = [new(GoodsType.Skein1, 1), new(GoodsType.Skein2, 100), new(GoodsType.Skein3, 1000)];

    public long Owned => (long)GoodsKind.Of(Kind).Amount;
}
