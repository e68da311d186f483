using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>
/// One kind of fish, and what the player has of it. Its first copy registers it, further ones are spent on its levels. One at
/// the highest level is ground to bait.
/// </summary>
public sealed class Fish(FishBonus bonus)
{
    /// <summary>As it is saved; the player reads one less.</summary>
    public const int MaxLevel = 21;

    const int KindsOfRarity = 4, FirstFurtherWater = 2, LastEarlyLevel = 5;

    public static IReadOnlyList<Fish> All { get; } = [.. FishBonus.All.Select(static bonus => new Fish(bonus))];

    public FishBonus Bonus => bonus;
    public Water Water => Water.All[bonus.Water];

    /// <summary>Its place among the fish of its water, the most common first.</summary>
    public int Index => bonus.Index;

    public FishRarity Rarity => FishRarity.All[Water.IsAnywhere ? Index : Index / KindsOfRarity];

    public string Picture => $"BX_fish_Map_0{bonus.Water}_{Index}";

    /// <summary>A term, as is <see cref="Story"/>.</summary>
    public string Name => $"New/Fishing_Map{bonus.Water}_FishName{Index}";

    public string Story => $"New/Fishing_Map{bonus.Water}_FishInfo{Index}";

    public int Level => SavedLevel.Value;
    public int Copies => SavedCopies.Value;

    /// <summary>Whether it was ever caught.</summary>
    public bool IsFound => IsRegistered || Copies > 0;

    public bool IsRegistered => Level > 0;
    public bool IsFull => Level >= MaxLevel;

    /// <summary>Copies that the next deed takes. Registering only shows the first one.</summary>
    public int Need => IsFull ? Rarity.Batch
        : bonus.Water >= FirstFurtherWater && Level > LastEarlyLevel ? Rarity.LaterCopies
        : Rarity.Copies;

    public bool CanGrow => !IsFull && Copies >= (IsRegistered ? Need : 1);
    public bool CanBeGround => IsFull && Copies >= Need;

    internal DB_PrefInt SavedLevel => DB_PlayerGameData.Ins.FishLevels(bonus.Water)[Index];
    internal DB_PrefInt SavedCopies => DB_PlayerGameData.Ins.FishCopies(bonus.Water)[Index];
}
