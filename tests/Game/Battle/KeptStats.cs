using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>Stats that a test sets by hand. They outlast the recalculations that the fight asks for.</summary>
public sealed class KeptStats
{
    readonly Dictionary<Stat, double> _kept = [];

    public KeptStats() => GlobalEventModule.AddEvent(PlayerStat.OnStatChanged, _ =>
    {
        foreach (var (stat, value) in _kept) PlayerStatManager.statData[stat] = value;
    });

    public double this[Stat stat]
    {
        set => PlayerStatManager.statData[stat] = _kept[stat] = value;
    }
}
