namespace Tarnwick.Game.Stats;

/// <summary>
/// What one growth system adds to the player's stats. It keeps nothing from one recalculation to the next. What it
/// adds in the second pass may depend on anything that others have added in the first.
/// </summary>
public abstract class PStatCalculator
{
    protected DB_PlayerGameData Player { get; } = DB_PlayerGameData.Ins;

    protected static CharacterInfo Leader => CharacterInfoManager.instance.Leader;

    protected static bool IsWorldRaid => CurrentFight.Ins.IsRaid;

    public virtual void SumStat(PlayerStatData stats)
    {
    }

    public virtual void MultiplierStat(PlayerStatData stats)
    {
    }
}
