namespace Tarnwick.Game.Battle;

/// <summary>The attack range that some places need.</summary>
/// <param name="HintX">Where the player is told so.</param>
/// <param name="Advised">The class that has it, by its number among the hub's.</param>
readonly record struct NeededReach(float Range, float HintX, int Advised);
