namespace Tarnwick.Game.UI;

/// <summary>One kind of goods that the player has received.</summary>
/// <param name="characterIndex">Which heroine, weapon, ring or skill; -1 where the kind says all.</param>
public sealed record ItemEarnDataContainer(string item, double itemCount, int characterIndex = -1);
