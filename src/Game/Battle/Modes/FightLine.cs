namespace Tarnwick.Game.Battle;

public enum FightMeasure { Waves, Boss, Light, Goods }

/// <summary>What the line below a fight's name measures, and how far it has come.</summary>
/// <param name="Share">Waves that are done, or what the boss or the light has left.</param>
/// <param name="Goods">What the run collects, and how much it has.</param>
public readonly record struct FightLine(FightMeasure Measure, float Share = 0, GoodsType Goods = default, decimal Amount = 0);
