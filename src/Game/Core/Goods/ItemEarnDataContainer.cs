namespace Tarnwick.Game.Core;

/// <summary>Something the player has received, by its reward key.</summary>
/// <param name="characterIndex">Which heroine, ring, weapon or skill it is; -1 when the key tells all.</param>
public sealed record ItemEarnDataContainer(string item, double itemCount, int characterIndex = -1);
