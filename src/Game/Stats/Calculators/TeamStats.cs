using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The reinforcement of the leader's team.</summary>
public sealed class TeamStats : PStatCalculator
{
    /// <summary>Above it a level gives less damage and nothing else.</summary>
    internal const int FullLevels = 500;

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
        stats.Add(Stat.multiplyDamage, Damage(level));
        stats.Add(PerLevel[team].Stat, OwnBonus(team, level));
    }

    internal static float Damage(int level)
    {
        int full = Math.Min(level, FullLevels);
        return full * .01f + (level - full) * .003f;
    }

    /// <summary>What only this team has beside the damage.</summary>
    internal static float OwnBonus(int team, int level) => Math.Min(level, FullLevels) * PerLevel[team].Amount;
}
