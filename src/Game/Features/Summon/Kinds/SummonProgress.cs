namespace Tarnwick.Game.Features.Summon;

/// <summary>How far something has risen by summons.</summary>
/// <param name="Level">Counts from 1.</param>
/// <param name="Needed">For the next level; 0 when there is none.</param>
public readonly record struct SummonProgress(int Level, int Reached, int Needed);
