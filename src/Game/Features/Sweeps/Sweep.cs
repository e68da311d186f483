namespace Tarnwick.Game.Features.Sweeps;

/// <summary>Won runs that can be settled again without a fight, as their dialog offers them.</summary>
/// <param name="Name">The place's; a term.</param>
/// <param name="Key">What each costs; nothing where only tries are counted.</param>
/// <param name="Left">How many the player may settle now.</param>
/// <param name="Worth">What so many bring.</param>
/// <param name="Settle">Pays so many and tells what; nothing where that can't be done.</param>
/// <param name="Changes">What to follow to keep up with all that.</param>
sealed record Sweep(
    string Name, GoodsType? Key, Func<int> Left, Func<int, GoodsAmount> Worth, Func<int, List<ItemEarnDataContainer>?> Settle, params Watched[] Changes)
{
    /// <summary>What else the player should know before she chooses; a sentence.</summary>
    public Func<string> Note { get; init; } = static () => "";

    public int[] Choices { get; init; } = [1, 3, 10];
}
