namespace Tarnwick.Game.Battle;

/// <summary>Which monster an enemy is: an area's, by number, at a size.</summary>
public readonly record struct EnemyLook(string Area, int Number, float Scale, bool HasAura = false, bool HasBar = true)
{
    const int Kinds = 12;

    /// <summary>Any monster of an area.</summary>
    public static EnemyLook Draw(string area, bool isElite) => new(area, BattleRandom.Ins.Whole(0, Kinds), isElite ? 2 : 1, isElite);
}
