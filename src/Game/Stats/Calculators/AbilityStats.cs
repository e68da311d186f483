using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The rolled abilities, whose values are summed up by kind whenever a preset changes.</summary>
public sealed class AbilityStats : PStatCalculator
{
    static readonly Stat[] StatOfKind = GameTable.Open("ability-effects.csv").Read(static row => row.Enum<Stat>("field"));

    public override void SumStat(PlayerStatData stats)
    {
        float effect = stats.GetAbilityEffect();
        for (int kind = 0; kind < StatOfKind.Length; kind++)
            stats.Add(StatOfKind[kind], Player.abilityEffects[kind].Value * effect);
    }
}
