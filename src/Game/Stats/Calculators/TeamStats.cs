using Tarnwick.Game.Core;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The reinforcement of the leader's team.</summary>
public sealed class TeamStats : PStatCalculator
{
    /// <summary>Above it a level gives less damage and nothing else.</summary>
    const int FullLevels = 500;

    static readonly Bonus[] PerLevel = GameTable.Open("teams.csv").Read(static row =>
        new Bonus(row.Enum<Stat>("bonusField"), row.Float("bonusPerLevel")));

    readonly DB_PrefInt[] _levels;

    public TeamStats() => _levels =
    [
        Player.forestTeamLevel, Player.eastTeamLevel, Player.southTeamLevel,
        Player.mercenaryTeamLevel, Player.empireTeamLevel, Player.otherWorldTeamLevel,
    ];

    public override void MultiplierStat(PlayerStatData stats)
    {
        int team = (int)Leader.characterTeam;
        int level = _levels[team].Value;
        int full = Math.Min(level, FullLevels);
        stats.Add(Stat.multiplyDamage, full * .01f + (level - full) * .003f);
        stats.Add(PerLevel[team].Stat, full * PerLevel[team].Amount);
    }
}
